// Kept files are made anew when what draws or renders them has changed.
#pragma once

#include <filesystem>

bool upToDate(const std::filesystem::path& file, const std::filesystem::path& maker);
