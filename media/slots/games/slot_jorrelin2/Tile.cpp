// The game's tile in the lobby: a laughing smuggler in a glowing cave.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Busts.h"
#include "media/parts/Cheering.h"
#include "media/parts/Rock.h"
#include "media/slots/games/slot_jorrelin2/Symbols.h"

namespace art::slot_jorrelin2 {

static void tilePicture(Figure& figure) {
    figure.mark(oval({90, 74}, 62, 54), around({90, 84}, 66, {0xfff4b0, 0xffa838, 0x6a3858}));
    // The cave's mouth: one mass of wet rock, gold from the chest on its inner edge.
    const Shape mouth = blob("38,128 | 30,96 38,60 54,34 88,20 122,32 144,60 150,96 142,128 |");
    const Shape rock{[=](cairo_t* c) {
        blob("6,130 | 4,96 12,62 22,40 44,14 70,4 98,2 130,12 156,36 170,64 176,98 174,130 |")(c);
        mouth(c);
        cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
    }};
    figure.add(matter::stone, rock, around({90, 90}, 92, {{0, 0xffc060}, {.62, 0xd89058}, {.76, 0x5c6cb0}, {1, 0x2c3c78}}),
               brokenRock({0, 0, 180, 132}, 26, .8, 5));
    seaweed(figure, "46,30 40,46 46,60", 4);
    seaweed(figure, "128,26 138,44 132,58", 4);
    pasted(figure, {150, 110}, {90, 66}, 1.2, [](Figure& bust) {
        pasted(bust, {300, 340}, {112, 78}, .63, smugglerCheers);
        endBelow(bust, 107);
    });
}

TileLook tile() { return {"slot_jorrelin2", "Jorrelin's Night Cove", 0x1c2656, 0xffc25a, metal::seaSilver, tilePicture, typeface::myth, "海盗夜湾"}; }

}  // namespace art::slot_jorrelin2
