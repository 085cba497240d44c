// Reads and writes whole files. Throws if a file can't be written.
#pragma once

#include <filesystem>
#include <string>
#include <string_view>
#include <vector>

std::string contentOf(const std::filesystem::path&);
void writeFile(const std::filesystem::path&, std::string_view bytes);
// Writes a zip archive of the files, without their folders. A file with the same content as an earlier one becomes a
// link to that one.
void writeArchive(const std::filesystem::path&, const std::vector<std::filesystem::path>& files);
