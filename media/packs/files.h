// Whole files. What can't be written is thrown.
#pragma once

#include <filesystem>
#include <string>
#include <string_view>
#include <vector>

std::string contentOf(const std::filesystem::path&);
void writeFile(const std::filesystem::path&, std::string_view bytes);
// Writes a zip archive of the files, without their folders. Files equal to an earlier one become links to that.
void writeArchive(const std::filesystem::path&, const std::vector<std::filesystem::path>& files);
