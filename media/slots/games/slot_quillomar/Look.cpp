/*
 * Fills in a SlotLook with this slot's colours, symbol painters, scene and reel frame. The static
 * functions above dress draw the frame's ornaments: waves along it, shells at the corners and a
 * moon with a manta as its crest. dress passes them on as functions, so each must keep the
 * signature that its field expects.
 */
#include "media/parts/Gems.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static Shape runningWaves(double length, int) { return moved(waveScroll(length, 11), {0, 5}); }

// Takes only the direction of inward, since atan2 drops its length. The corals sit 1.5 radians to
// either side of that direction, and the scallop and pearl sit opposite to it: an inward of {1, 1}
// moves the scallop 12 units towards {-1, -1}.
static void shellCorner(Figure& figure, Point place, Point inward) {
    const double turn = std::atan2(inward.y, inward.x);
    coral(figure, polar(place, turn + 1.5, 8), 38, 0xff7a6a, 3, turn + pi / 2 + .9);
    coral(figure, polar(place, turn - 1.5, 8), 38, 0xff7a6a, 5, turn + pi / 2 - .9);
    scallop(figure, polar(place, turn + pi, 12), 36, turn, 0xff8a70);
    pearl(figure, polar(place, turn + pi, 9), 7.5);
}

// The scallops shrink from 19 to 13 as they move out from 26 to 60 units, and a pearl ends each
// row at 74. They come before the discs, so the medal of radius 28 covers their inner ends.
static void moonCrest(Figure& figure, Point centre) {
    for (int side : {-1, 1}) {
        for (int i = 0; i < 3; i++)
            scallop(figure, {centre.x + side * (26. + i * 17), centre.y + 10}, 19 - i * 3., side < 0 ? pi + .25 : -.25,
                    i & 1 ? 0x7ad0f0 : 0xff9a84);
        pearl(figure, {centre.x + side * 74., centre.y + 9}, 5);
    }
    figure.add(matter::forged(metal::seaSilver, 5), disc(centre, 28));
    figure.add(matter::enamel, disc(centre, 23), down(centre.y - 23, centre.y + 23, {{0, 0x0a1c5c}, {1, 0x1c7ac0}}));
    Layer moon = figure.canvas.blank();
    fullMoon(moon, {centre.x, centre.y - 3}, 15, 0xfff6c8, 0xe8b860);
    moon.put(figure.canvas);
    figure.mark(mantaShape({centre.x, centre.y + 6}, 19, .3),
                down(centre.y - 6, centre.y + 20, {{0, 0x1c3a9c}, {1, 0x0a1648}}));
}

void dress(SlotLook& look) {
    setCheeringFigures(look);
    look.winScenery = winScenery();
    look.cloth = 0x0c7478;
    look.light = moonLight();
    // The painter behind S1 writes SCATTER on its picture and the one behind W1 writes WILD, so
    // these codes must keep their painters.
    look.symbols = {{"S1", moonWave}, {"W1", manta},     {"A", lanternFish}, {"B", nautilus},
                    {"C", jellyfish}, {"D", glassFloat}, {"E", seaPen}};
    look.reelMaterial = reelMaterial::scales;
    look.ranks = letters::blown();
    look.reelCover = starryBack;
    look.scene = scene;
    look.frame = {.metal = &metal::seaSilver,
                  .enamel = {{0, 0x1c9ab0}, {.5, 0x0c4a86}, {1, 0x2a2c80}},
                  .glow = seaGreen,
                  .repeat = 21,
                  .relief = runningWaves,
                  .inlay = {},
                  .corner = shellCorner,
                  .crest = moonCrest};
    look.pattern = [](Point centre, double size) { return mantaShape(centre, size); };
    // Ignores the width: a height of 20 gives a disc of radius 10.6.
    look.lineBox = [](Point middle, double, double h) { return disc(middle, h / 2 + .6); };
}

}  // namespace art::slot_quillomar
