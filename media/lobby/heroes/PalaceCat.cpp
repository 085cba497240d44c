#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Folk.h"

namespace art::greeter {

// Sitting, one paw stretched out to the right; some 250 high.
void palaceCat(Figure& p) {
    constexpr Hue fur{0x9aa0e8, 0x343a78, 0x0c0c28}, gold{0xfff4b0, 0xffb828, 0x8a480c};
    p.add(matter::fur, strand({{-50, -20}, {-92, -10}, {-98, -56}, {-72, -78}}, 25, 17), lit({-80, -40}, 50, fur));
    Clay(p).mass(blob("-30,-166 12,-170 30,-110 26,-40 34,-2 -60,-2 -74,-44 -56,-110"), .7).mass(oval({-38, -36}, 42, 37), .8).finish(matter::fur,
            filled(lit({-16, -90}, 92, fur)));
    p.add(matter::fur, strand({{0, -120}, {2, -60}, {4, -10}}, 32, 25), lit({0, -70}, 50, fur));
    p.add(matter::fur, oval({10, -8}, 22, 12), lit({8, -10}, 20, fur));
    p.add(matter::fur, strand({{16, -130}, {58, -128}, {92, -154}}, 34, 26), lit({50, -130}, 50, fur));
    Clay(p).mass(disc({98, -160}, 17), .9).mass(together({disc({104, -174}, 8), disc({114, -166}, 8), disc({114, -153}, 8)}), .9).finish(matter::fur,
            filled(lit({100, -162}, 20, fur)));
    for (const Point at : {Point{101, -161}, {107, -172}, {114, -165}, {113, -154}}) p.mark(disc(at, at.x < 102 ? 5. : 3.), 0xff8aa8);
    for (int row = 3; row >= 0; --row) {
        constexpr std::uint32_t beads[] = {0xf8b828, 0x14c0b8, 0x2448c0, 0xf8b828};
        p.add(matter::enamel, strand({{-36. - row * 4, -166. + row * 3}, {-6, -150. + row * 10}, {26. + row * 4, -168. + row * 3}}, 11, 11), beads[row]);
    }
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
    p.mark(drawn(curve({face + Point{-20, 20}, face + Point{-9, 28}, {face + Point{0, 20}, corner}, face + Point{9, 28}, face + Point{22, 18}}), 0x0a0818,
                 2.6));
    whiskers(p, face + Point{0, 18}, 56, 0xe8e8ff);
    p.add(matter::cast(metal::gold), ring(face + Point{58, -42}, 12, 8));
    p.add(matter::cast(metal::gold), strand({face + Point{-34, -32}, face + Point{0, -24}, face + Point{34, -32}}, 6, 6));
    p.add(matter::gem, leaf(face + Point{0, -32}, face + Point{0, -8}, 7), 0x14d8c0);
}

}  // namespace art::greeter
