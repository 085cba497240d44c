// The game's tile in the lobby: a small dragon, curled around a lantern.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Eaves.h"
#include "media/parts/Eyes.h"
#include "media/parts/Scales.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

// The order of the layers makes the curl: the tail is painted first, the lamp at {94, 68} covers
// part of it, and the body strand added afterwards passes in front of the lamp. Moving the lamp to
// either end of this list would put it wholly before or wholly behind the dragon.
static void tilePicture(Figure& figure) {
    figure.view({-3, -10}, 188);
    const Tones jade{0xb0ffd8, 0x2fc890, 0x0c6c54};
    // The clamp holds the shade at its end colours for plates above y 0 or below 130; at y 65 the
    // two greens mix half and half.
    const auto plates = scales({20, 0}, {160, 130}, 8, 1, [](Point at) { return mix(0x74f0bc, 0x128060, std::clamp(at.y / 130, 0., 1.)); });
    // The tail runs round behind the lantern.
    figure.add(matter::hide, strand("146,88 160,64 150,42 164,28", 21, 3), down(24, 100, jade), plates);
    paperLamp(figure, {94, 68}, 35, 0xf0442c, false);
    // The spines go in before the body, which then hides their roots. Just the root at y 104
    // passes the test, so its tip points 9 down while the other three point 7 up.
    for (const Point root : Line{"40,104 22,84 20,60 36,40"}) figure.add(matter::horn, leaf(root, root + Point{-11, root.y > 90 ? 9. : -7}, 6), 0xff9a30);
    figure.add(matter::hide, strand("147,86 122,107 80,112 40,96 30,66 62,38", 20, 27), down(20, 116, jade), plates);
    for (const Line& horn : {Line{"66,20 60,8 48,2"}, Line{"86,16 88,4 82,-5"}}) figure.add(matter::horn, strand(horn, 7, 2), 0xffd45c);
    figure.add(matter::hide, blob("54,34 66,16 90,14 108,28 128,36 126,50 104,56 76,58 58,50"), down(12, 58, jade));
    figure.add(matter::hide, oval({114, 42}, 16, 11), 0x9cf4cc);
    roundEye(figure, {.centre = {86, 31}, .radius = 9, .bright = 0xffe050, .dark = 0xe07008, .lid = 0x1c9870});
    figure.mark(oval({122, 36}, 2, 2.6), 0x0a4434);
    figure.mark(drawn(curve("98,51 112,52 126,46"), 0x0a4434, 2.2));
    figure.add(matter::cast(metal::gold), strand("116,50 134,56 146,46", 3, 1));
    figure.view();
}

TileLook tile() { return {"cslot_tarquessel", "Dragon Yard Nine", 0x143a6e, 0x2fc890, metal::gold, tilePicture, typeface::myth, "龙庭九宫"}; }

}  // namespace art::cslot_tarquessel
