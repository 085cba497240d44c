// A painted font in a pack: one picture with all letters, and a text file that says where each letter stands in the
// picture.
#pragma once

#include "media/paint/Gallery.h"

#include <string>

struct FontPage {
    std::string webp, description;
};

FontPage fontPage(const std::string& name, const art::PaintedFont&, double scale);
