// Finds the file of the free typeface that is used for a font's name.
#pragma once

#include <filesystem>
#include <string_view>

std::filesystem::path fontFile(std::string_view name);
