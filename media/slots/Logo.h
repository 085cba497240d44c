// A game's name as a logo: golden letters in a contour that follows them, higher towards both ends.
#pragma once

#include "media/slots/SlotLook.h"

namespace art {

// Draws the name as large as the room allows, in one row or two. If the room is high and wide enough, the game's hero
// stands beside the name.
void logo(cairo_t* c, const SlotLook& look, const std::string& name, const Area& room);

// The size of the name's letters in that room.
double logoSize(const SlotLook& look, const std::string& name, const Area& room);

void heroOf(cairo_t* c, const SlotLook& look, const Area& room);  // the game's hero, as on its tile in the lobby

}  // namespace art
