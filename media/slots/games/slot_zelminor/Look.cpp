/*
 * Gives the slot its appearance by filling in a SlotLook: colours, symbols, the figures for a win,
 * the background and the ornaments of the frame. It paints nothing on the reels itself. Symbols
 * and scene are handed over as functions, and the ornaments as small lambdas that work from the
 * place or size they are given.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Gems.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_zelminor/Symbols.h"

namespace art::slot_zelminor {

void dress(SlotLook& look) {
    look.reelMaterial = reelMaterial::silk;
    look.base = 0x580a3c;  // darker than the tile's colour, so that the red symbols stand out
    look.reels = 0x20389c;
    look.symbols = {{"S1", gateSymbol}, {"W1", goldFa}, {"W2", silverFa}, {"A", redGod}, {"B", blueGod}, {"C", cymbalPlayer}, {"D", ribbonDancer},
                    {"E", drum}, {"F", jadePlaque}, {"G", firecrackers}, {"H", ingots}};
    // These two colours equal the outlines of blueGod and ribbonDancer.
    look.winner = cheering(blueGodCheers, 0x080c38);
    look.companion = cheering(dancerCheers, 0x280818);
    look.winScenery = winScenery();
    look.scene = scene;
    look.frame.enamel = {0x28c8b0, 0x108878, 0x085048};
    look.frame.repeat = 24;
    // The wires run to both ends of the piece, so that neighbours join. At a length of 24 they
    // cover 0 to 3 and 21 to 24.
    look.frame.relief = [](double length,
                           int) { return together({disc({length / 2, 0}, 5), ring({length / 2, 0}, 8.6, 7),
                                                   wire({{0, 0}, {length / 2 - 9, 0}}, 1.8), wire({{length / 2 + 9, 0}, {length, 0}}, 1.8)}); };
    look.frame.corner = [](Figure& figure, Point place, Point) {
        figure.add(matter::forged(metal::gold, 3), star(place, 8, 21, 16, pi / 8));
        figure.add(matter::enamel, disc(place, 13), 0xd01838);
        figure.add(matter::cast(metal::gold), disc(place, 6));
    };
    // Three discs stand .3 of the size from the centre, 120 degrees apart.
    look.pattern = [](Point centre, double size) { return together({ring(centre, size * .8, size * .68),
        disc(centre + Point{0, -size * .3}, size * .2), disc(centre + Point{size * .26, size * .15}, size * .2),
        disc(centre + Point{-size * .26, size * .15}, size * .2)}); };
    // Two crossed plates make a box with stepped corners: for 100 by 50 they measure 84 by 50 and
    // 100 by 34.
    look.lineBox = [](Point middle, double w,
                      double h) { return together({plate(middle.x - w * .42, middle.y - h / 2, w * .84, h, h * .2),
                                                   plate(middle.x - w / 2, middle.y - h * .34, w, h * .68, h * .2)}); };
}

}  // namespace art::slot_zelminor
