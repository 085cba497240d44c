// Pictures as WebP files. Clear borders stay out: the file is then a film whose only frame lies within a larger field,
// which every viewer shows at its place.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

std::string webpOf(const std::vector<std::uint32_t>& argb, int columns);  // colours not multiplied by alpha
