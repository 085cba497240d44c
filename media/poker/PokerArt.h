// The pictures of video poker. Each folder in games/ defines `tile` (the game's tile in the lobby) and `look`, and adds
// the pictures that only its game has.
#pragma once

#include "media/tables/TableArt.h"
#include "records/poker/PokerSpec.h"

namespace art {

struct PokerLook {
    Hue     back;    // colours of the cards' backs
    Hue     row;     // colours of a row of the pay table when it wins
    Colour  accent;  // colour of the light on winning things
    Drawing emblem;  // sign on the cards' backs, drawn from -1 to 1
};

Gallery pokerGallery(const poker::PokerSpec&);

}  // namespace art
