#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"
#include "media/parts/Tessalin.h"
#include "media/slots/games/slot_rasventh/Symbols.h"

namespace art::slot_rasventh {

void tessalinOnGuard(Figure& figure, double phase) { tessalin(figure, {phase}); }
void tessalinLeaping(Figure& figure, double phase) { tessalin(figure, {phase, .4 + .6 * pulse(phase)}); }

void oldMaster(Figure& figure, double) {
    const Face look{.centre = {75, 52}, .size = 30, .skin = 0xf0bc90, .iris = 0x604020, .lashes = 0x504038, .closed = .45, .man = true, .turn = .08};
    const Paint hair = down(30, 130, {0xffffff, 0xc8d0e0});
    bambooCane(figure, {128, 130}, {134, 8}, 8);
    figure.add(matter::cloth, blob("14,130 | 24,100 56,84 94,84 124,100 132,130 |"), down(84, 130, {0x4868b0, 0x1c2858}),
               drawn(curve("46,86 75,132 | 104,86"), 0xf0c050, 6));
    const Leaning head(figure, look, -.08);
    ears(figure, look);
    figure.add(matter::fur, oval({75, 10}, 10, 9), 0xf0f4ff);
    face(figure, look);
    figure.add(matter::wood, wire("56,9 96,13", 3), 0xc03020);
    figure.mark(drawn(rungs("75,20 75,34", 26, 34, 3, -.12), {0x904828, .5}, 1.1));
    figure.add(matter::fur, blob("60,82 | 75,80 90,82 | 92,104 78,132 | 60,106"), hair, folds({75, 60}, .6, 80, 9, {0x8088a8, .4}, white));
    figure.twins(matter::fur, strand("74,70 58,74 48,90 46,110", 8, 2), hair);
    figure.twins(matter::fur, strand("69,40 54,35 41,44 36,66", 8, 2), hair);
    figure.outline({0x141428, .95});
}

}  // namespace art::slot_rasventh
