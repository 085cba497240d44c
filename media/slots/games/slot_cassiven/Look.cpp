/*
 * Fills in the look of one slot game: colours, symbol drawings, figures, scenes and the ornament
 * of the frame. Much of it is handed over as functions that draw later. dressStage appends its
 * covers to the same look, so dressing one look twice would double them.
 */
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_cassiven/Billiards.h"
#include "media/slots/games/slot_cassiven/Symbols.h"
#include "media/slots/SlotLook.h"

namespace art::slot_cassiven {

// inward is a direction, not a point: the two arms leave place at 45 degrees to either side of it,
// and the disc then covers their joint.
static void pocketCorner(Figure& figure, Point place, Point inward) {
    for (double side : {-pi / 4, pi / 4})
        figure.add(matter::forged(metal::brass, 3), wire({place, polar(place, angleOf({0, 0}, inward) + side, 32)}, 20));
    figure.add(matter::forged(metal::brass, 3), disc(place, 20));
    figure.mark(disc(place, 14), around(place + Point{2, 4}, 17, {0x301408, 0x040202}));
}

void dress(SlotLook& look) {
    look.cloth = 0x14884c;
    look.reels = 0x16804a;
    look.symbols = {{"S1", goldenBall}, {"W1", crossedCues}, {"A", silverCup}, {"B", ballTriangle},
                    {"C", chalkCube},   {"D", tableLamp},    {"E", whiteGlove}};
    look.reelMaterial = reelMaterial::felt;
    look.ranks = letters::lacquered(0x3c140c);
    look.winner = cheering(billiardPlayer, 0x180810);
    look.companion = cheering(billiardPartner, 0x180810);
    look.scene = scene;
    look.winScenery = winScenery();
    dressStage(look);
    look.frame = {.metal = &metal::brass,
                  .enamel = mahogany,
                  .glow = 0xffd890,
                  .repeat = 52,
                  .relief = [](double length, int) { return leaf({10, 0}, {length - 10, 0}, 1.6); },
                  .inlay = [](Figure& figure, Point place, int) { figure.add(matter::pearl, star(place, 4, 6.5, 3.6), 0xfff4e0); },
                  .corner = pocketCorner,
                  .crest = [](Figure& figure, Point centre) {
                      // The side balls get the numbers 1 and 3. They come first because the 8 ball
                      // overlaps them: the centres are about 33.5 apart, but the radii add up to
                      // 36.
                      for (int side : {-1, 1}) poolBall(figure, centre + Point{side * 33., 9}, 15, 2 + side);
                      poolBall(figure, centre + Point{0, 3}, 21, 8);
                  }};
    look.pattern = [](Point centre, double size) {
        std::vector<Shape> rack;
        // Six balls in rows of one, two and three. A radius of .32 against a spacing of .72 leaves
        // a gap of .08 of size within a row.
        for (Point at : Line("0,-.7 -.36,-.08 .36,-.08 -.72,.54 0,.54 .72,.54")) rack.push_back(disc(centre + at * size, size * .32));
        return together(rack);
    };
    look.lineBox = [](Point middle, double w, double h) { return disc(middle, std::min(w, h) / 2); };
}

}  // namespace art::slot_cassiven
