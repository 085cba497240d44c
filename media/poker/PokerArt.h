// What the packs of video poker hold. Each folder in games/ has a `tile`, a `look`, and adds the rest.
#pragma once

#include "media/tables/TableArt.h"
#include "records/poker/PokerSpec.h"

namespace art {

struct PokerLook {
    Hue    back;    // of the cards
    Hue    row;     // of the pay table's row, when it wins
    Colour accent;  // light of what wins
    Drawing emblem;  // on the cards' back, from -1 to 1
};

Gallery pokerGallery(const poker::PokerSpec&);

}  // namespace art
