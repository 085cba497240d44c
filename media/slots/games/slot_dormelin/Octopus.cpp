/*
 * Draws the octopus in two stages, so that it can appear with or without its name.
 * laughingOctopus() does the drawing and sets no outline; octopus() adds the plate and then an
 * outline around both. The arms come first and the head covers their roots.
 */
#include "media/parts/Eyes.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

void laughingOctopus(Figure& figure, double phase) {
    const Paint skin = around({64, 30}, 96, {0xffc078, 0xff7a30, 0xd83c2c});
    int number = 0;
    for (const char* path : {"60,72 34,66 20,48 24,30 16,20 9,27", "62,78 38,86 16,80 8,66 15,59", "64,82 50,100 28,105 14,98", "70,84 64,102 52,112"}) {
        Line arm(path);
        // Starts at point 1, so the root stays fixed in the body, and the movement grows towards
        // the tip: the sixth point moves 5 * 1.1 = 5.5 times the swing. Neighbouring arms move in
        // opposite directions.
        for (std::size_t i = 1; i < arm.size(); i++) arm[i].y += i * 1.1 * swing(phase, 2) * (number % 2 ? 1 : -1);
        std::vector<Shape> suckers;
        for (Point at : placesAlong(arm, 7.5)) suckers.push_back(disc(at + Point{-1, 2.6}, 2));
        // The four paths all lie left of the middle line x = 75; addPair uses each for both sides.
        figure.addPair(matter::wax, strand(arm, 19, 4), skin, painted(together(suckers), 0xffe8d0));
        number++;
    }
    figure.add(matter::wax, blob("75,5 102,13 113,38 106,62 100,82 75,93 50,82 44,62 37,38 48,13"), skin,
               spots(22, {44, 8}, {106, 34}, 1.4, 3.6, {0xffe8b0, .6}));
    for (double x : {61., 89.}) {
        // The iris sits a tenth of the way towards the middle line, at 62.4 instead of 61, so the
        // eyes look slightly inwards.
        eyeIn(figure, {.centre = {x + (75 - x) * .1, 52}, .radius = 7.5, .bright = 0x58e8ff, .dark = 0x0a4c9c, .lid = 0xff8a3c,
                       .closed = moment(phase, .5, .35)},
              oval({x, 50}, 10.5, 12.5));
        figure.smudge(disc({x + (x - 75) * .65, 68}, 6), {0xff2c4c, .6}, 2);
    }
    // The lower lip and the tongue share this height, so the tongue stays in place while the mouth
    // opens.
    const double laugh = 85 + 3 * pulse(phase, 4);
    figure.mark(painted(blob({{59, 68, corner}, {75, 71}, {91, 68, corner}, {85, laugh - 4}, {75, laugh}, {65, laugh - 4}}), 0x5a0820,
                        painted(oval({75, laugh}, 10, 7), 0xff7a94)));
}

void octopus(Figure& figure, double phase) {
    laughingOctopus(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x3c0c0c, .95});
}

}  // namespace art::slot_dormelin
