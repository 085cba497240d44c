/*
 * Paints a dark blue cat that sits upright with one forepaw raised, below a glowing winged scarab.
 * palaceCat works from back to front: tail, body, hind paws, the standing foreleg, the raised one
 * with its paw, then collar, head and scarab. catHead is drawn in coordinates of its own and set
 * on the neck by posed, while the other parts are placed directly in the figure. Their places are
 * plain numbers, so parts that touch have to be moved together.
 */
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Folk.h"
#include "media/parts/Wings.h"

namespace art::greeter {

namespace palace {

constexpr Hue fur{0x9aa0e8, 0x343a78, 0x0c0c28}, gold{0xfff4b0, 0xffb828, 0x8a480c};

void catHead(Figure& p) {
    const Point face{-2, -206};
    for (const double side : {-1., 1.}) {
        p.add(matter::fur, blob({{face + Point{side * 10, -34}, corner}, face + Point{side * 34, -74}, {face + Point{side * 54, -96}, corner},
                                 face + Point{side * 58, -56}, {face + Point{side * 52, -12}, corner}}), lit(face + Point{side * 40, -50}, 40, fur),
              painted(blob({{face + Point{side * 24, -36}, corner}, face + Point{side * 40, -66}, {face + Point{side * 50, -80}, corner},
                            {face + Point{side * 48, -20}, corner}}), 0xc85a8a));
    }
    Clay(p).mass(blob({face + Point{-50, -24}, face + Point{0, -42}, face + Point{50, -24}, face + Point{54, 8}, face + Point{24, 40}, face + Point{-24, 40},
                       face + Point{-54, 8}}), .75).mass(oval(face + Point{-13, 20}, 21, 15), .8).mass(oval(face + Point{13, 20}, 21, 15), .8)
        .finish(matter::fur, filled(lit(face, 60, fur)));
    for (const double side : {-1., 1.}) {
        const Point eye = face + Point{side * 26, -5};
        // Both eyes use the same outline, which is not mirrored; just the tilt changes its sign
        // with the side.
        const Shape opening = moved(turned(blob("-18,2 | -6,-11 8,-11 18,-1 | 6,11 -8,10"), {0, 0}, side * -.24), eye);
        p.lamp(eye, 26, {0x2aff8a, .4});
        eyeIn(p, {.centre = eye, .radius = 12, .bright = 0xa8ffb0, .dark = 0x0a9a5a, .lid = fur.body, .slit = .5}, opening);
        p.mark(drawn(curve({eye + Point{side * -16, 4}, eye + Point{side * 4, 13}, eye + Point{side * 30, 4}}), gold.body, 3));
    }
    p.add(matter::wax, blob({{face + Point{-8, 9}, corner}, {face + Point{8, 9}, corner}, face + Point{0, 18}}), 0xff8aa8);
    p.mark(drawn(curve({face + Point{-24, 21}, face + Point{-12, 29}, face + Point{0, 20}, face + Point{12, 29}, face + Point{24, 21}}), fur.deep, 3.4));
    whiskers(p, face + Point{0, 18}, 56, 0xe8e8ff);
    p.add(matter::cast(metal::gold), ring(face + Point{57, -26}, 12, 8));
    p.add(matter::cast(metal::gold), strand({face + Point{-34, -32}, face + Point{0, -24}, face + Point{34, -32}}, 6, 6));
    p.add(matter::gem, leaf(face + Point{0, -32}, face + Point{0, -8}, 7), 0x14d8c0);
}

void limb(Figure& p, const Line& bones, double root, double end) {
    // Exactly the first three bones are read. The two halves meet at the mean width, and a disc
    // there fills the bend: for widths 42 and 28 that is 35, and a radius of (42 + 28) / 4 = 17.5.
    // Without it a sharp bend would show a notch.
    p.add(matter::fur, together({disc(bones[0], root / 2), strand({bones[0], bones[1]}, root, (root + end) / 2), disc(bones[1], (root + end) / 4),
                                 strand({bones[1], bones[2]}, (root + end) / 2, end)}), lit(bones[1] - Point{10, 24}, 105, fur));
}

void reachingPaw(Figure& p, Point at) {
    Clay(p).mass(disc(at, 20), .9).mass(together({disc(at + Point{-14, -14}, 9), disc(at + Point{0, -20}, 9), disc(at + Point{14, -14}, 9)}), .9)
        .finish(matter::fur, filled(lit(at, 24, fur)));
    p.mark(oval(at + Point{0, 2}, 9, 7), 0xff8aa8);
    // These offsets repeat the centres of the three toes above, so that a pad lies on each toe.
    for (const Point pad : Line{"-14,-14 0,-20 14,-14"}) p.mark(disc(at + pad, 4), 0xff8aa8);
}

void scarab(Figure& p, Point at) {
    p.lamp(at, 70, {0x4affe0, .5});
    // Three feathers a side rise from nearly level to .8 radians, where the tip lies about 43 out
    // and 44 up. They come before the golden body, which covers their roots.
    for (const double side : {-1., 1.})
        for (const double up : {.1, .45, .8}) feather(p, {at, at + Point{side * 62 * std::cos(up), -62 * std::sin(up)}, 9, 0x0c4aa0, 0x3af0e0, side * 4});
    p.add(matter::cast(metal::gold), oval(at, 15, 20));
    p.add(matter::gem, oval(at + Point{0, 4}, 11, 14), 0x14c0b8);
    p.mark(drawn(curve({at - Point{0, 9}, at + Point{0, 18}}), 0x0a4a5a, 2));
    p.add(matter::cast(metal::gold), disc(at - Point{0, 19}, 7));
}

}  // namespace palace

// A cat that sits like an Egyptian statue of a cat, but greets with one paw.
void palaceCat(Figure& p) {
    using namespace palace;
    p.add(matter::fur, strand({{40, -16}, {92, -12}, {108, -48}, {88, -78}, {98, -108}}, 25, 17), lit({90, -50}, 60, fur));
    p.add(matter::fur, disc({98, -108}, 9), fur.body);
    Clay(p).mass(blob("-32,-236 | 32,-236 | 46,-176 62,-110 78,-50 62,-6 | 0,-2 -62,-6 | -78,-50 -60,-110 -46,-176 |"), .7).mass(oval({-50, -42}, 31, 38), .8)
        .mass(oval({50, -42}, 31, 38), .8).finish(matter::fur, all({filled(lit({-20, -150}, 150, fur)), dab({0, -150}, 22, 50, alpha(fur.light, .6))}));
    const auto foot = [&](Point at, double size) {
        p.add(matter::fur, oval(at, size, size * .48), lit(at - Point{4, 4}, size, fur));
        for (const double x : {-.3, .3}) p.mark(drawn(curve({at + Point{x * size, 0}, at + Point{x * size * 1.1, size * .4}}), {0x0c0c28, .7}, 1.8));
    };
    for (const double side : {-1., 1.}) foot({side * 56, -9}, 25);
    limb(p, {{-20, -150}, {-22, -84}, {-18, -18}}, 42, 28);
    foot({-18, -10}, 23);
    limb(p, {{26, -186}, {74, -164}, {92, -222}}, 44, 30);
    // The paw's centre is about 16 from the end of the limb, less than its radius of 20, so it
    // overlaps the leg and leaves no gap.
    reachingPaw(p, {94, -238});
    // The widest row is laid first and the inner ones over it. A row hangs 10 lower in the middle
    // than the one inside it, and with strands 11 wide they overlap by 1, so no fur shows between
    // them there.
    for (int row = 3; row >= 0; --row) {
        constexpr std::uint32_t beads[] = {0xf8b828, 0x14c0b8, 0x2448c0, 0xf8b828};
        p.add(matter::enamel, strand({{-36. - row * 4, -238. + row * 3}, {-2, -222. + row * 10}, {32. + row * 4, -238. + row * 3}}, 11, 11), beads[row]);
    }
    // In its own coordinates the head lies much too low, with its chin at y -166. The neck point
    // {-2, -170} is therefore carried up to {0, -240}, close to the top of the body at y -236, and
    // the head is tilted a little. It comes after the collar, so the chin lies over the beads. The
    // scarab stays outside this pose and does not tilt with the head.
    posed(p, catHead, {-2, -170}, {0, -240}, .06);
    scarab(p, {6, -400});
}

}  // namespace art::greeter
