#include "media/paint/Clay.h"
#include "media/parts/Cheering.h"
#include "media/parts/Faces.h"
#include "media/parts/Fur.h"
#include "media/parts/Limbs.h"
#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Treasure.h"
#include "media/slots/games/slot_pastrevo/Symbols.h"

namespace art::slot_pastrevo {

static void turban(Figure& figure, Point middle, Colour cloth) {
    figure.add(matter::cloth, oval(middle - Point{0, 6}, 27, 17), cloth * .85);
    for (int i = 2; i >= 0; i--)
        for (const double side : {-1., 1.})
            figure.add(matter::cloth, strand({middle + Point{side * (29 - i * 2), 14. - i * 9}, middle + Point{side * 18, 5. - i * 7},
                                              middle + Point{-side * 3, 2. - i * 6}}, 13, 9), cloth);
}

void guide(Figure& figure, double phase) {
    figure.add(matter::wood, wire("128,112 130,20 122,10", 4.4), 0x9c5c28);
    lantern(figure, {133 + 3 * swing(phase, 2), 22}, 11);
    figure.add(matter::cloth, blob("20,114 | 28,90 54,78 90,78 116,90 124,114 |"), down(78, 114, {0x28d0b0, 0x087868}),
               all({painted(facet("58,78 86,78 80,114 64,114"), 0xfff4dc), drawn(curve("56,78 62,114"), 0xffc838, 3),
                    drawn(curve("88,78 82,114"), 0xffc838, 3)}));
    holdingArm(figure, {104, 90}, {116, 112}, {128, 92}, 15, 0xe0a070, 0x14a08c);
    figure.add(matter::cloth, strand("46,36 36,62 38,92", 14, 12), 0xf0e4cc);
    face(figure, {.centre = {72, 55}, .size = 24, .skin = 0xe0a070, .iris = 0x6c3c14, .closed = moment(phase, .5, .25),
                  .smile = .7 + .3 * pulse(phase), .man = true});
    figure.add(matter::fur, blob("48,60 | 56,74 72,79 88,74 96,60 | 94,80 72,100 | 50,80"), 0x3c2820);
    for (const double side : {-1., 1.})
        figure.add(matter::fur, strand({{72, 66}, {72 + side * 9, 67}, {72 + side * 17, 66 - 3 * pulse(phase, 2)}}, 5, 1.5), 0x3c2820);
    turban(figure, {72, 27}, 0xfff8e8);
    cabochon(figure, {72, 26}, 6, 7.4, 0x14c8a8, metal::gold);
    nameplate(figure, "WILD", wildGreen, metal::copper, {75, 118});
    figure.outline({0x28140c, .95});
}

}  // namespace art::slot_pastrevo
