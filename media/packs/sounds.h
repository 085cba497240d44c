// Sounds are the same in every language and brand, so each is rendered once and kept.
#pragma once

#include <filesystem>
#include <string>

// None: nobody renders it. May be called from several threads.
std::filesystem::path soundFile(const std::string& game, const std::string& name, const std::filesystem::path& folder);
