// The pictures that all games against the banker need. Each folder in games/ defines `tile` (the game's tile in the
// lobby) and `look`, and adds pictures that only its game has.
#pragma once

#include "media/paint/Texts.h"
#include "media/tables/TableArt.h"
#include "records/banker/BankerSpec.h"

namespace art {

Gallery bankerGallery(const banker::BankerSpec&);

std::string wordOf(banker::ButtonAct, std::string_view language);  // the word on the button for this action
const Hue& hueOf(banker::ButtonAct);

extern const Texts wonWord, lostWord, pushWord;  // the result of a hand

}  // namespace art
