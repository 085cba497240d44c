/*
 * Draws the wild symbol and one cell of the reel cover. Both take the animal from quillomar and
 * pass phase on to it, so she moves in the same way in both pictures; the rest of each picture
 * doesn't depend on phase.
 */
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Quillomar.h"
#include "media/parts/Reef.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_quillomar/Palette.h"
#include "media/slots/games/slot_quillomar/Symbols.h"

namespace art::slot_quillomar {

void manta(Figure& figure, double phase) {
    figure.light = moonLight();
    quillomar(figure, phase);
    nameplate(figure, "WILD", wildGreen, metal::seaSilver);
    figure.outline({0x04082a, .95}, 1.1);
    figure.halo({75, 58}, 74, {{0, alpha(seaGreen, .8)}, {.55, alpha(seaGreen, .3)}, {1, alpha(seaGreen, 0)}});
}

// One cell of the cover that hides whole reels in free games: the manta leaps before the moon.
void starryBack(Figure& figure, double phase) {
    figure.light = moonLight();
    figure.mark(painted(plate(2, 1, 146, 132, 6), down(0, 134, {0x0c1858, 0x1850a8, 0x18a0b8}), [&](cairo_t* c) {
        painted(disc({75, 52}, 56), around({75, 52}, 56, {{0, 0xfffce8}, {.8, 0xe8f4ff}, {.84, {0xa0e8ff, .6}}, {1, {0xa0e8ff, 0}}}))(c);
        // The fixed seed puts the 40 stars in the same places at each phase, so they don't jump
        // about while the manta moves.
        SeededRandom random(8);
        for (int i = 0; i < 40; i++) painted(disc({random.between(4, 146), random.between(4, 60)}, random.between(.5, 1.4)),
                                             {0xe8f8ff, random.between(.4, 1)})(c);
        for (int i = 0; i < 14; i++) {  // spray
            // Subtracting 6.5 centres the 14 strands, with angles from -1.04 to 1.04. The middle
            // point lies at 1.4 times the angle and the tip at twice the angle, so each strand
            // bends outwards.
            const double angle = (i - 6.5) * .16, far = 40 + 20 * std::sin(i * 2.3);
            painted(strand({{75, 140}, Point{75, 140} + dial(angle * 1.4, far * .6), Point{75, 140} + dial(angle * 2, far)}, 9, 2), {0xd8f8ff, .85})(c);
        }
    }));
    // Uses quillomar and not manta, which would bring the WILD nameplate with it.
    figure.stamp(placed([phase](cairo_t* c) { drawnSymbol(c, quillomar, phase).put(c); }, {3, -2}, .96));
    figure.add(matter::cast(metal::seaSilver), drawn(plate(2.4, 1.4, 145.2, 131.2, 6), 0xffffff, 2.6));
}

}  // namespace art::slot_quillomar
