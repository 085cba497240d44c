// Pictures as WebP files. Transparent parts are left out: the file is then an animation whose frames are pieces of the
// picture. It plays once, and every viewer ends with the whole picture.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

std::string webpOf(const std::vector<std::uint32_t>& argb, int columns);  // colours not multiplied by alpha
