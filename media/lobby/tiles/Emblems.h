// Emblems for games without a hero: their kind, in gold on a medallion of the game's colour. Each is drawn on a field
// of 180 x 130.
#pragma once

#include "media/paint/Figure.h"

namespace art {

struct TileColours {
    Colour base, accent;

    Colour on(Colour ground) const;  // the one that stands out more
    Colour onGold() const { return on(0xf0b84a); }
    Colour onWhite() const { return on(white); }
};

void medallion(Figure& p, Colour base);

namespace emblem {
using Draw = void(Figure& p, const TileColours& colours);
Draw slotMachine, wheel, cards, dice, coins, top, dominoes, flags, lamps, balls;
}  // namespace emblem

}  // namespace art
