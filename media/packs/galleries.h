// Who draws a pack's pictures.
#pragma once

#include "media/paint/Gallery.h"

#include <string>

struct BonusSkin;

// Whom a pack is drawn for.
struct Edition {
    std::string language;
    std::string brand;                 // of the lobby's and the default media
    std::string game = {};             // empty: the lobby's or the default media
    const BonusSkin* bonus = nullptr;  // where that "game" is a promotion
};

Edition tileEdition(std::string language);  // a game's tile is the same for all brands

const art::Gallery& galleryOf(const Edition&);  // empty for a game without art
