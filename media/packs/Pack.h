// Draws, renders and writes packs, on all cores.
#pragma once

#include "client/parameters/Assets.h"

#include <filesystem>
#include <string>
#include <string_view>
#include <vector>

// Both return the names of what nobody has drawn or rendered; the pack holds a glaring stand-in for each.
using Missing = std::vector<std::string>;

Missing writeFolder(const std::vector<Asset>&, std::string_view language, const std::filesystem::path& folder);
Missing writeArchive(const std::vector<Asset>&, std::string_view language, const std::filesystem::path& archive);
