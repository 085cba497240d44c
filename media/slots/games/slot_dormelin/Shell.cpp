#include "media/parts/Gems.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_dormelin/Symbols.h"

namespace art::slot_dormelin {

// Ribs from the hinge to a rim that lies `reach` below it, or above.
static void valve(Figure& figure, Point hinge, double reach, const Tones& tones) {
    for (double out : {1.36, 1.02, .68, .34, 0.})
        for (double side : {-1., 1.}) {
            const auto rim = [&](double angle, double far) { return hinge + Point{std::sin(angle) * 62, std::cos(angle) * reach} * far; };
            const double a = side * out;
            figure.add(matter::pearl, blob({{hinge, corner}, rim(a - .19, .88), rim(a, 1), rim(a + .19, .88)}), along(hinge, rim(a, 1), tones));
        }
}

// Closed it stands on its hinge like a fan; then its front falls towards the viewer.
void clam(Figure& figure, Colour colour, double open) {
    const Tones outside{{0, colour * .6}, {.45, colour}, {.7, mix(colour, white, .5)}, {.8, colour}, {1, mix(colour, white, .6)}},
        inside{{0, colour * .5}, {.5, mix(colour, white, .45)}, {.85, 0xfff4f8}, {1, colour}};
    const Point hinge{75, lerp(112, 72, open)};
    const double front = lerp(-92, 42, open);
    for (const double side : {-1., 1.})
        if (open < .5) figure.add(matter::pearl, facet({hinge + Point{0, 6}, hinge + Point{side * 32, 4}, hinge + Point{side * 22, -20},
                                                        hinge + Point{0, -16}}), mix(colour, white, .3));
    valve(figure, hinge, lerp(-98, -66, open), inside);
    const auto heart = [&] {
        if (open < .2) return;
        figure.add(matter::wax, oval(hinge + Point{0, lerp(-24, 16, open)}, 34 * open, 12 * open), 0xff7a8c);
        pearl(figure, hinge - Point{0, lerp(44, 2, open)}, 22);
    };
    if (front < -4) heart();
    if (std::abs(front) > 4) valve(figure, hinge, front, front < 0 ? outside : inside);
    if (front >= -4) heart();
}

void pearlShell(Figure& figure, double phase) {
    clam(figure, 0xff68a8, 1 - .22 * pulse(phase, 2));
    figure.shine({75, 68}, 40, {0xffffff, .2 + .5 * pulse(phase, 2)});
    nameplate(figure, "SCATTER", scatterViolet, metal::silver, {75, 118});
    figure.outline({0x3c0830, .95});
}

}  // namespace art::slot_dormelin
