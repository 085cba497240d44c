// Whole files. What can't be written is thrown.
#pragma once

#include <filesystem>
#include <string>
#include <string_view>
#include <vector>

std::string contentOf(const std::filesystem::path&);
void writeFile(const std::filesystem::path&, std::string_view bytes);
// Files stand in it by their names. Of equal files all but the first are links to the first.
void writeArchive(const std::filesystem::path&, const std::vector<std::filesystem::path>& files);
