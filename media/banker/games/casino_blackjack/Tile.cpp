#include "media/lobby/tiles/GameTile.h"
#include "media/tables/Cards.h"

namespace art::casino_blackjack {

// Ace and jack of spades, side by side in a spotlight.
static void hero(Figure& figure) {
    figure.stamp([](cairo_t* c) { card(c, {117, 70}, 68, {jack, Suit::spade}, .24); });
    figure.stamp([](cairo_t* c) { card(c, {64, 70}, 68, {ace, Suit::spade}, -.24); });
    figure.shine({90, 10}, 70, {0xfff0c0, .2});
    figure.halo({90, 56}, 92, {{0, {0xfffbe0, .95}}, {.55, {0xffe080, .5}}, {1, {0xffe080, 0}}});
}

TileLook tile() { return {"casino_blackjack", "Blackjack", 0x14683c, 0xf4c84a, metal::gold, hero, typeface::romance, "二十一点", "Xì Dách", {}, "แบล็กแจ็ก"}; }

}  // namespace art::casino_blackjack
