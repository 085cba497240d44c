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
        const Shape opening = moved(turned(blob("-18,2 | -6,-11 8,-11 18,-1 | 6,11 -8,10"), {0, 0}, side * -.24), eye);
        p.lamp(eye, 26, {0x2aff8a, .4});
        eyeIn(p, {.centre = eye, .radius = 12, .bright = 0xa8ffb0, .dark = 0x0a9a5a, .lid = fur.body, .slit = .5}, opening);
        p.mark(drawn(curve({eye + Point{side * -16, 4}, eye + Point{side * 4, 13}, eye + Point{side * 30, 4}}), gold.body, 3));
    }
    p.add(matter::wax, blob({{face + Point{-8, 9}, corner}, {face + Point{8, 9}, corner}, face + Point{0, 18}}), 0xff8aa8);
    laugh(p, {.lip = {face + Point{-20, 20}, face + Point{-9, 27}, face + Point{0, 21}, face + Point{9, 27}, face + Point{20, 20}}, .depth = 16, .teeth = .1,
          .fangs = true});
    whiskers(p, face + Point{0, 18}, 56, 0xe8e8ff);
    p.add(matter::cast(metal::gold), ring(face + Point{57, -26}, 12, 8));
    p.add(matter::cast(metal::gold), strand({face + Point{-34, -32}, face + Point{0, -24}, face + Point{34, -32}}, 6, 6));
    p.add(matter::gem, leaf(face + Point{0, -32}, face + Point{0, -8}, 7), 0x14d8c0);
}

void limb(Figure& p, const Line& bones, double root, double end) {
    p.add(matter::fur, together({disc(bones[0], root / 2), strand({bones[0], bones[1]}, root, (root + end) / 2), disc(bones[1], (root + end) / 4),
                                 strand({bones[1], bones[2]}, (root + end) / 2, end)}), lit(bones[1] - Point{10, 24}, 105, fur));
}

void reachingPaw(Figure& p, Point at) {
    Clay(p).mass(disc(at, 20), .9).mass(together({disc(at + Point{-14, -14}, 9), disc(at + Point{0, -20}, 9), disc(at + Point{14, -14}, 9)}), .9)
        .finish(matter::fur, filled(lit(at, 24, fur)));
    p.mark(oval(at + Point{0, 2}, 9, 7), 0xff8aa8);
    for (const Point pad : Line{"-14,-14 0,-20 14,-14"}) p.mark(disc(at + pad, 4), 0xff8aa8);
}

void scarab(Figure& p, Point at) {
    p.lamp(at, 70, {0x4affe0, .5});
    for (const double side : {-1., 1.})
        for (const double up : {.1, .45, .8}) feather(p, {at, at + Point{side * 62 * std::cos(up), -62 * std::sin(up)}, 9, 0x0c4aa0, 0x3af0e0, side * 4});
    p.add(matter::cast(metal::gold), oval(at, 15, 20));
    p.add(matter::gem, oval(at + Point{0, 4}, 11, 14), 0x14c0b8);
    p.mark(drawn(curve({at - Point{0, 9}, at + Point{0, 18}}), 0x0a4a5a, 2));
    p.add(matter::cast(metal::gold), disc(at - Point{0, 19}, 7));
}

}  // namespace palace

// Up on its hind legs, after a winged scarab.
void palaceCat(Figure& p) {
    using namespace palace;
    p.add(matter::fur, strand({{-24, -74}, {-74, -52}, {-96, -98}, {-66, -136}, {-84, -172}}, 25, 18), lit({-80, -90}, 60, fur));
    p.add(matter::fur, disc({-84, -172}, 9.4), fur.body);
    limb(p, {{20, -96}, {50, -62}, {34, -18}}, 64, 28);
    p.add(matter::fur, oval({44, -10}, 27, 13), lit({38, -14}, 26, fur));
    limb(p, {{24, -222}, {80, -240}, {90, -306}}, 42, 30);
    reachingPaw(p, {92, -322});
    Clay(p).mass(blob("-36,-240 | 32,-240 | 46,-180 34,-130 46,-84 | 4,-54 -44,-76 | -50,-130 -50,-190 |"), .7).finish(matter::fur,
            all({filled(lit({-20, -170}, 140, fur)), dab({0, -140}, 24, 66, alpha(fur.light, .7))}));
    limb(p, {{-16, -88}, {-46, -56}, {-14, -18}}, 66, 30);
    p.add(matter::fur, oval({-4, -10}, 30, 14), lit({-10, -14}, 28, fur));
    for (const double x : {6., 14.}) p.mark(drawn(curve({{x, -12}, {x + 3, -2}}), {0x0c0c28, .7}, 1.8));
    limb(p, {{-26, -220}, {-74, -228}, {-84, -288}}, 44, 30);
    reachingPaw(p, {-86, -304});
    for (int row = 3; row >= 0; --row) {
        constexpr std::uint32_t beads[] = {0xf8b828, 0x14c0b8, 0x2448c0, 0xf8b828};
        p.add(matter::enamel, strand({{-36. - row * 4, -238. + row * 3}, {-4, -222. + row * 10}, {32. + row * 4, -238. + row * 3}}, 11, 11), beads[row]);
    }
    posed(p, catHead, {-2, -170}, {0, -240}, .1);
    scarab(p, {6, -400});
}

}  // namespace art::greeter
