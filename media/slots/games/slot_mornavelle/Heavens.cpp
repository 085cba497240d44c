/*
 * Paints the symbols of the sky, along with the sun rays and the glint that other drawings of the
 * game borrow. A symbol starts with what lies farthest back, adds its body and details over that,
 * and then gets its dark outline. A glint comes after the outline and so stays free of it.
 * Movement is computed from the phase alone, with terms meant to end a cycle where they began.
 */
#include "media/parts/Cheering.h"
#include "media/parts/Nameplate.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_mornavelle/Symbols.h"

namespace art::slot_mornavelle {

void sunRays(Figure& figure, Point centre, double radius, int count, double turn) {
    std::vector<Shape> straight, waving;
    for (int i = 0; i < count; i++) {
        // A straight ray points at a, a waving one at b, half a step further on. With 12 rays a
        // step is 30 degrees and a straight ray is 25.2 degrees wide at its base. Raising turn by
        // 1 puts each ray where its neighbour was, so the picture repeats.
        const double step = 2 * pi / count, a = (i + turn) * step, b = a + step / 2;
        straight.push_back(facet({centre + dial(a - step * .42, radius * .55), centre + dial(a, radius), centre + dial(a + step * .42, radius * .55)}));
        waving.push_back(strand({centre + dial(b, radius * .5), centre + dial(b + .07, radius * .7), centre + dial(b - .05, radius * .82),
                                 centre + dial(b + .03, radius * .96)},
                                radius * step * .5, 1));
    }
    // Goes in first, so that the straight rays lie over the roots of the waving ones.
    figure.add(matter::enamel, together(waving), around(centre, radius, {0xffd040, 0xff8a14, 0xe8380c}));
    figure.add(matter::chased(metal::gold, radius * .1), together(straight));
}

void glint(Figure& figure, Point centre, double radius) {
    // Callers pass radii that shrink and grow with the phase, so a glint may fade away to nothing
    // here.
    if (radius < 1) return;
    figure.mark(disc(centre, radius * .7), fading(centre, radius * .7, {0xffffff, .8}));
    figure.mark(star(centre, 4, radius, radius * .13), white);
}

void eclipse(Figure& figure, double phase) {
    const Point middle{75, 60};
    sunRays(figure, middle, 58, 12, smooth(0, 1, phase));
    figure.add(matter::glass, disc(middle, 39), around(middle, 39, {0xffffff, 0xffffff, 0xffe070}));
    // The bright disc has radius 39 and the moon 34. With swing at -1 the moon stands 11 to the
    // left, and a sickle about 16 wide stays bright on the right. The moon's shading and crescent
    // are placed from this point and move along; the stars have fixed coordinates.
    const Point moon = middle + Point{-2 + 9 * swing(phase), 2};
    figure.add(matter::gem, disc(moon, 34), around(moon - Point{12, 12}, 48, {0x6a3cd8, 0x24106a, 0x0c0428}),
               spots(26, {36, 22}, {114, 98}, .6, 1.3, {0xffffff, .85}));
    figure.add(matter::cast(metal::silver), crescent(moon, 27, pi * .75, .35));
    nameplate(figure, "SCATTER", scatterViolet, metal::gold, {75, 118});
    figure.outline({0x34100a, .95});
    glint(figure, {101, 34}, 20 + 10 * pulse(phase, 2));
}

void comet(Figure& figure, double phase) {
    const Point head{50, 70};
    int number = 0;
    for (Point tip : Line("100,4 144,72 124,5 146,44 144,12")) {
        // Has to be worked out before the next line raises number. Neighbouring tails bend in
        // opposite directions, and since the wave moves just the middle point of a strand, head
        // and tip stay in place.
        const double wave = 4 * swing(phase, 2) * (number % 2 ? 1 : -1);
        const Tones tones = number++ < 2 ? Tones{0x9a7cff, 0x8438e0, 0xff58c0} : Tones{0xffffff, 0x48d8ff, 0x1c58e8};
        figure.add(matter::glass, strand({head, between(head, tip, .5) + Point{-5 + wave, -7 + wave}, tip}, 56, 1), along(head, tip, tones));
    }
    figure.add(matter::glass, disc(head, 34), around(head, 34, {0xffffff, 0xc8f8ff, 0x28a0f8}));
    // Turns by a fifth of a circle in a cycle, which brings a star of five points back to the same
    // picture.
    figure.add(matter::chased(metal::gold, 14), star(head, 5, 41, 18, -.2 + 2 * pi / 5 * smooth(0, 1, phase)));
    for (Point at : Line("22,20 128,90 62,12")) figure.add(matter::chased(metal::gold, 3), star(at, 4, 8 + 3 * pulse(phase, 3), 3));
    nameplate(figure, "WILD", wildGreen, metal::gold, {75, 118});
    figure.outline({0x0c1450, .95});
}

void sunFace(Figure& figure, double phase) {
    // The scene of the normal game sets this face over a column by the point 75,67, so the face
    // has to stay centred there.
    const Point middle{75, 67};
    sunRays(figure, middle, 65, 10, smooth(0, 1, phase));
    figure.add(matter::wax, disc(middle, 40), around(middle - Point{10, 12}, 52, {0xfff490, 0xffc020, 0xf07c10}));
    for (const double side : {-1., 1.}) {
        const Point eye = middle + Point{side * 14, -8};
        livelyEye(figure, eye, 10.5, 0xc86810, 0xffb824, {.15, .1}, .08 + .8 * moment(phase, .5, .25));
        figure.mark(drawn(arc(eye - Point{0, 3}, 14, 1.25 * pi, 1.75 * pi), 0xc05010, 3.4));
        figure.smudge(disc(middle + Point{side * 26, 10}, 8), {0xff3c28, .6}, 2.4);
    }
    figure.add(matter::wax, oval(middle + Point{0, 5}, 6, 5), 0xffa018);
    laughingMouth(figure, middle + Point{0, 15}, 17, .55 + .35 * pulse(phase, 2));
    figure.outline({0x4a1604, .95});
}

void moonFace(Figure& figure, double phase) {
    // The parts of the moon's face go through this one turn, or they would slide across it. The
    // night sky and the gold star are left out and stand still.
    const auto placed = [&](const Shape& shape) { return turned(shape, {75, 67}, -.14 + .14 * swing(phase)); };
    figure.add(matter::gem, disc({75, 67}, 57), around({90, 60}, 60, {0x3c58d8, 0x1c2890, 0x101450}), spots(40, {60, 14}, {134, 120}, .5, 1.2, {0xffffff, .8}));
    figure.add(matter::pearl, placed(blob("100,9 | 62,5 26,27 13,67 26,107 62,129 104,124 120,108 | 94,108 76,100 71,92 75,87 | 69,84 | 74,80 72,75 | 84,70 | 72,56 70,40 80,21")),
               around({40, 50}, 90, {0xffffff, 0xcfe0ff, 0x7c94e0}),
               painted(placed(together({disc({30, 86}, 5), disc({48, 110}, 7), disc({44, 26}, 5.5), disc({23, 60}, 3.4)})), {0x6a80cc, .4}));
    figure.smudge(placed(disc({51, 74}, 8)), {0xff7ab0, .55}, 2.6);
    figure.mark(drawn(placed(together({curve("45,53 54,59 64,55"), curve("48,57 45,62"), curve("54,59 53,65"), curve("60,58 61,63"),
                                       curve("45,44 54,40 64,44"), curve("70,84 62,85 57,81")})), 0x283480, 2.2));
    figure.add(matter::chased(metal::gold, 6), star({106, 56}, 5, 16 + 4 * pulse(phase, 3), 7));
    figure.outline({0x0c1040, .95});
}

}  // namespace art::slot_mornavelle
