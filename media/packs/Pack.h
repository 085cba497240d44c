// Draws, renders and writes packs, on all cores.
#pragma once

#include "media/packs/galleries.h"
#include "records/Assets.h"

#include <filesystem>
#include <string>
#include <vector>

// Both return the names of what nobody has drawn or rendered; the pack holds a glaring stand-in for each.
using Missing = std::vector<std::string>;

// Rendered sounds are kept in the folder `sounds`.
Missing writeFolder(const std::vector<Asset>&, const Edition&, const std::filesystem::path& sounds,
                    const std::filesystem::path& folder);
Missing writeArchive(const std::vector<Asset>&, const Edition&, const std::filesystem::path& sounds,
                     const std::filesystem::path& archive);
