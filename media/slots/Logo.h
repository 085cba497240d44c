// A game's name as a logo: golden letters in a contour that follows them, higher towards both ends.
#pragma once

#include "media/slots/SlotLook.h"

namespace art {

// As large as the room allows, in one row or two, and beside the game's hero where that is high.
void logo(cairo_t* c, const SlotLook& look, const std::string& name, const Area& room);

double logoSize(const SlotLook& look, const std::string& name, const Area& room);  // how large its letters get there

void heroOf(cairo_t* c, const SlotLook& look, const Area& room);  // the game's hero, as on its tile in the lobby

}  // namespace art
