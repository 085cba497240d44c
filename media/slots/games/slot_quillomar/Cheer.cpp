/*
 * Makes the two cheering pictures of the game from its ordinary symbols, held still at a fixed
 * phase, and hands them to the look as winner and companion. Both start with the spray, so that
 * the animal leaps in front of it.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Motion.h"
#include "media/parts/Quillomar.h"
#include "media/parts/Scales.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

static void splash(Figure& figure, Point foot) {
    for (int i = 0; i < 13; i++) {
        // The blades fan out from -1.3 to 1.3 radians about straight up. The sine varies their
        // length between 64 and 106: blade 1 is about 100 long.
        const double way = -1.3 + i * .217, far = 64 + 42 * std::abs(std::sin(i * 2.1));
        const Point tip = foot + dial(way, far);
        figure.add(matter::glass, leaf(foot + dial(way, 8), tip, 12, i < 6 ? -6 : 6), along(foot, tip, {0x1c7ac0, 0x60e0f0, 0xffffff}));
        if (i % 2) figure.add(matter::glass, disc(tip + dial(way, 13), 5), 0xc8f8ff);
    }
}

// Out of the water, her tail in the spray.
void leapingManta(Figure& figure) {
    splash(figure, {88, 316});
    figure.add(matter::hide, strand("88,226 96,280 74,330", 13, 4), 0x2458d8);
    // The tail above comes first, so the body covers its root.
    zoomed(figure, {75, 60}, {88, 166}, 1.28, [](Figure& manta) { quillomar(manta, .12); }, -.06);
    for (const Point at : Line("14,250 166,250 150,50")) drop(figure, at, 16, 0x90e8ff);
}

static void grinningFish(Figure& figure) {
    splash(figure, {84, 310});
    pasted(figure, {150, 134}, {84, 150}, -1.24, [](Figure& fish) { lanternFish(fish, 0); });
    for (const Point at : Line("24,250 160,240 20,90")) bubble(figure, at, 9);
}

void cheer(SlotLook& look) {
    look.winner = cheering(leapingManta, 0x04082a);
    look.companion = mirrored(cheering(grinningFish, 0x12042e), 150);
}

}  // namespace art::slot_quillomar
