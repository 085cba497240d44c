/*
 * Fills in the look of one slot: symbols by name, cheering figures, scenery, frame and line
 * markers. Symbols and background are handed over as functions, to be called when something has to
 * be painted. One shield outline, scaled to need, serves the corners, the pattern and the line
 * boxes.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_dervanth/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_dervanth {

// The outline is a unit shape about the origin with its point at .56, so the shield reaches a
// little further below `middle` than half of `h`.
static Shape heaterShield(Point middle, double w, double h) {
    return moved(scaled(blob("-.5,-.5 | .5,-.5 | .46,.08 0,.56 | -.46,.08"), {0, 0}, w, h), middle);
}

// A coat of arms in a corner of the frame. The upper ones lie a little higher, where no text crosses them.
static void armsCorner(Figure& figure, Point at, Point inward) {
    // A positive `inward.y` points down into the frame and so marks an upper corner, which is
    // lifted by 20.
    const Point place = at - Point{0, inward.y > 0 ? 20. : 0.};
    figure.add(matter::forged(metal::gold, 2), heaterShield(place, 32, 38));
    figure.add(matter::enamel, heaterShield(place, 26, 31), inward.x > 0 ? 0x2060e0 : 0xc81830,
               drawn(curve({place + Point{-14, 6}, {place + Point{0, -6}, corner}, place + Point{14, 6}}), white, 5));
}

void dress(SlotLook& look) {
    look.symbols = {{"icon_scatter", blackKnight}, {"icon_wild", whiteKnight}, {"icon_marisel", marisel},
                    {"icon_horse", charger},       {"icon_shield", shield},    {"icon_flag", pennant}};
    look.reelMaterial = reelMaterial::canvas;
    look.ranks = letters::enamelled(metal::steel);
    look.winner = cheering(triumphantKnight, 0x180c24);
    look.companion = cheering(cheeringBride, 0x180c24);
    look.scene = scene;
    look.winScenery = winScenery();
    look.frame = {.metal = &metal::silver,
                  .enamel = {0x3880f0, 0x1848b8, 0x102878},
                  .glow = 0xffe9a0,
                  .repeat = 20,
                  .relief = [](double length, int) { return facet({{0, -7}, {length * .35, -7}, {length * .85, 0}, {length * .35, 7},
                      {0, 7}, {length * .5, 0}}); },
                  .inlay = {},
                  .corner = armsCorner,
                  .crest = [](Figure& figure, Point centre) { swan(figure, centre + Point{0, 10}, 1); }};
    look.pattern = [](Point centre, double size) { return heaterShield(centre, size, size * 1.2); };
    // The width offered is ignored: a height of 50 scales the shield by 60 across and 52 down.
    look.lineBox = [](Point middle, double, double h) { return heaterShield(middle + Point{0, 1}, h * 1.2, h * 1.04); };
}

}  // namespace art::slot_dervanth
