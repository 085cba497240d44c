// Who celebrates what is won: the crowned lemon with an accordion, and a scooter that loses its load.
#include "media/parts/Cheering.h"
#include "media/parts/Limbs.h"
#include "media/slots/games/slot_solvetta/Lemons.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

// The pose is built up in layers, and each one hides the joints of the layer before: the accordion
// lies over the lower part of the lemon, and the arms go on last, so that the fists lie over the
// instrument.
void lemonPlays(Figure& figure) {
    zoomed(figure, {75, 74}, {92, 128}, 1.28, [](Figure& lemon) { crownedLemonAlone(lemon, .25); });
    const auto glass = [](double x) { return blob({{x - 18, 104}, {x, 100}, {x + 18, 105}, {x + 13, 126}, {x - 2, 131}, {x - 15, 123}}); };
    figure.add(matter::lacquered, wire("50,110 92,106 136,111", 5), 0xf02c48);
    for (const double x : {74., 114.}) {
        // The same outline is used twice, full size for the frame and shrunk for the dark lens;
        // the white streak is a turned plate on top.
        figure.add(matter::lacquered, glass(x), 0xf02c48);
        figure.add(matter::glass, scaled(glass(x), {x, 114}, .78, .74), down(102, 128, {0x4058a8, 0x0c1030}));
        figure.mark(turned(plate(x - 8, 106, 4, 16), {x, 114}, .5), {0xffffff, .7});
    }
    zoomed(figure, {75, 70}, {92, 232}, .92, [](Figure& box) { accordion(box, 0); });
    const Colour sleeve = 0x2f7cff;
    for (const double side : {-1., 1.}) {
        // `side` mirrors the arm about x 92, the lemon's own middle: the shoulders lie at 28 and
        // 156, the hands at 32 and 152.
        const Point shoulder{92 + side * 64, 150}, elbow{92 + side * 84, 196}, hand{92 + side * 60, 226};
        figure.add(matter::cloth, together({strand({shoulder, elbow}, 20, 18), disc(elbow, 9), strand({elbow, hand}, 18, 16)}), sleeve,
                   drawn(together({curve({shoulder + Point{-14, 14}, shoulder + Point{14, 10}}), curve({elbow + Point{-14, -4}, elbow + Point{14, -4}})}),
                           white, 5));
        figure.add(matter::wax, fist({polar(hand, angleOf(elbow, hand), -5), angleOf(elbow, hand), 28, 0xffe048, side}));
    }
}

void scooterLeaps(Figure& figure) {
    for (const auto& [at, size, turn] : {std::tuple{Point{24, 96}, 19., .5}, {Point{62, 56}, 16., -.4}, {Point{18, 40}, 15., 1.2}, {Point{104, 34}, 18., 0.}})
        lemonTwig(figure, at, turn, size);
    // The scooter is pasted last, over the flying lemons. It is drawn on 150 x 134 units, enlarged
    // 1.42 times and turned by -.42.
    pasted(figure, {150, 134}, {102, 185}, 1.42, [](Figure& it) { scooter(it, .2); }, -.42);
}

}  // namespace art::slot_solvetta
