// Writes pictures as WebP files. To leave out transparent parts, the file is an animation whose frames are the pieces
// of the picture. The animation plays once, and then every viewer shows the whole picture.
#pragma once

#include <cstdint>
#include <string>
#include <vector>

std::string webpOf(const std::vector<std::uint32_t>& argb, int columns);  // the colours aren't multiplied by alpha
