// Which free type face stands behind a font's name.
#pragma once

#include <filesystem>
#include <string_view>

std::filesystem::path fontFile(std::string_view name);
