// Finds the drawing functions (the "gallery") for each pack.
#pragma once

#include "media/paint/Gallery.h"

#include <string>

struct BonusSkin;

// The version of a pack to draw: for a brand, a game or a promotion, in one language.
struct Edition {
    std::string language;
    std::string brand;                 // the brand whose lobby or default media these are
    std::string game = {};             // empty: the pack is a lobby's or the default media
    const BonusSkin* bonus = nullptr;  // set if the pack is a promotion's
};

Edition tileEdition(std::string language);  // the edition of games' tiles, which are the same for all brands

const art::Gallery& galleryOf(const Edition&);  // empty for a game without pictures
