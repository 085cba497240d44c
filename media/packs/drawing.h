// Draws the pictures and fonts of a pack, on all processor cores.
#pragma once

#include "media/packs/galleries.h"
#include "media/packs/Sheet.h"
#include "records/Assets.h"

#include <filesystem>
#include <string>
#include <vector>

// One picture, or one frame of a clip.
struct Still {
    std::string name;
    Extent size;
    const art::Gallery::Artwork* artwork;  // null: no code draws this picture, so a pink one takes its place
    int frame = 0;

    Sheet draw(std::string_view language) const;
};

std::vector<Still> stillsOf(const Asset&, const art::Gallery&);  // empty for a sound or a font

// Returns the names of the assets that no code draws.
std::vector<std::string> drawInto(const std::filesystem::path& folder, const std::vector<Asset>&, const Edition&);
