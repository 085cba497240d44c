// Finds the file of the free typeface that replaces a font of this name.
#pragma once

#include <filesystem>
#include <string_view>

std::filesystem::path fontFile(std::string_view name);
