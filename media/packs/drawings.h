// Every picture that a pack may ask for, by its name.
#pragma once

#include "client/parameters/skins/Picture.h"
#include "media/paint/Gallery.h"

#include <string>
#include <string_view>
#include <vector>

// Whom a pack is drawn for.
struct Edition {
    std::string language;
    std::string brand;      // of the lobby's and the default media
    std::string game = {};  // empty: those two
};

// What draws it on a transparent sheet of that size in units, sharp at whatever scale the sheet has, on any thread.
// Empty: nobody can.
art::Drawing drawingOf(std::string_view key, Extent size, const Edition&);

// The pictures of a clip, whose names begin with the prefix.
std::vector<art::Drawing> framesOf(std::string_view prefix, Extent size, const Edition&);

// None: the font is a file.
const art::PaintedFont* paintedFont(std::string_view name, const Edition&);
