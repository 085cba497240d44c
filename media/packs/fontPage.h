// A painted font as a picture of its letters and a description of where each stands.
#pragma once

#include "media/paint/Gallery.h"

#include <string>

struct FontPage {
    std::string webp, description;
};

FontPage fontPage(const std::string& name, const art::PaintedFont&, double scale);
