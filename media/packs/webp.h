// Pictures as WebP files. What is clear stays out: the file is then a film whose frames are pieces of the picture, and
// every viewer ends with all of them.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

std::string webpOf(const std::vector<std::uint32_t>& argb, int columns);  // colours not multiplied by alpha
