// Smaller figures, who stand opposite a lobby's main figure. They look to the right.
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/critters.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Faces.h"
#include "media/parts/Wings.h"

namespace art::greeter {

// Layers go from back to front: dark rock, a violet hollow inside its outline, a glow in the
// hollow, then the crystals. The rock is left showing as a rim round the hollow.
void openGeode(Figure& p) {
    constexpr Hue rock{0x6ab0c0, 0x1c5468, 0x061c28};
    p.add(matter::stone, blob("-112,-60 -104,-140 -50,-196 20,-200 84,-160 112,-90 104,-20 | 60,4 -70,4 -104,-16 |"), lit({0, -100}, 120, rock));
    p.add(matter::stone, blob("-86,-64 -80,-126 -38,-170 18,-172 68,-138 88,-84 80,-30 20,-14 -50,-16 -78,-36"),
          lit({0, -90}, 90, {0xd8b8ff, 0x6a3ac8, 0x1c0c5a}));
    p.lamp({0, -80}, 110, {0x6af8ff, .6});
    // The crystals share a base line at y -18 and lean outwards with their x, which makes a fan:
    // -.62 at x -58, .02 at x 2, .66 at x 60. List order is depth, so the three short ones at the
    // end stand in front.
    for (const auto& [x, angle, length, colour] : {std::tuple{-58., -.62, 84., 0xb88affu}, {60., .66, 80., 0xb88affu}, {-40., -.36, 112., 0x4ff2ffu},
                                                   {44., .4, 106., 0x4ff2ffu}, {-20., -.14, 128., 0xff8af0u},
                                                   {26., .2, 124., 0xff8af0u}, {2., .02, 146., 0x4ff2ffu}, {-44., -.5, 52., 0xff8af0u},
                                                   {48., .5, 48., 0x4ff2ffu}, {4., .1, 66., 0xb88affu}})
        motif::crystal(p, {x, -18}, angle, length, 14, colour);
}

// Tail and legs are added before the body, which covers the places where they join it. Mane, face,
// bridle and saddle need the finished body beneath them and follow afterwards.
static void circusHorse(Figure& p) {
    constexpr Hue coat{0xffffff, 0xf4ecff, 0xa090c8}, hair{0xfff0a0, 0xffb020, 0x9a480c}, red{0xff9a8a, 0xe0203c, 0x6a0824};
    for (const Line& lock : {Line{{-74, -168}, {-104, -166}, {-112, -120}, {-96, -84}}, {{-74, -160}, {-92, -146}, {-92, -108}, {-74, -88}}})
        p.add(matter::silk, strand(lock, 28, 4), hair.body);
    for (const auto& [hip, knee, hoof] : {std::tuple{Point{-58, -120}, Point{-84, -84}, Point{-70, -42}}, {{-44, -118}, {-34, -78}, {-58, -46}},
                                          {{34, -124}, {76, -120}, {74, -78}}, {{22, -118}, {44, -84}, {24, -54}}}) {
        p.add(matter::porcelain, strand({hip, knee, hoof}, 32, 14), lit(knee, 40, coat));
        p.add(matter::cast(metal::gold), oval(hoof + Point{0, 5}, 11, 9));
    }
    Clay(p).mass(blob("-78,-164 -30,-172 20,-166 48,-190 52,-130 20,-100 -40,-100 -78,-120"), .8).mass(strand({{26, -150}, {54, -196}, {62, -240}}, 66, 38), .8)
        .mass(strand({{56, -244}, {84, -222}, {102, -198}}, 42, 26), .8).finish(matter::porcelain, filled(lit({0, -150}, 110, coat)));
    for (int i = 0; i < 7; ++i) {
        // Seven roots go down the neck from 50,-262 to 26,-160, each 4 further back and 17 lower.
        // They follow the slope of the neck's strand above, so the two have to be changed
        // together.
        const Point root{50. - i * 4, -262. + i * 17};
        p.add(matter::silk, strand({root, root + Point{-24, 0}, root + Point{-38, 20}, root + Point{-30, 38}}, 20, 3), i % 2 ? hair.body : hair.light);
    }
    p.add(matter::porcelain, leaf({52, -258}, {50, -290}, 9), coat.light);
    p.add(matter::porcelain, leaf({66, -258}, {72, -288}, 9), coat.light);
    merryEye(p, {.at = {76, -234}, .size = 10, .iris = 0x2a7ad8, .lid = coat.body, .gaze = {.2, 0}, .hooded = .1});
    laugh(p, {.lip = "84,-200 94,-200 104,-206", .depth = 11, .teeth = .5});
    p.mark(oval({101, -210}, 3, 2.4), 0x5a3a6a);
    p.add(matter::silk, strand({{58, -228}, {72, -210}, {88, -196}}, 6, 6), red.body);
    p.add(matter::silk, strand({{84, -228}, {92, -212}, {84, -192}}, 6, 6), red.body);
    p.add(matter::lacquer(4), blob("-44,-176 | -16,-166 20,-178 | 26,-130 | -8,-116 -44,-130 |"), across({-40, -176}, {24, -120}, red));
    // This trim repeats the three lower points of the saddle's outline, and keeps to its edge only
    // while both lists agree.
    p.add(matter::cast(metal::gold), strand("-44,-130 -8,-116 26,-130", 7, 7));
    p.add(matter::cast(metal::gold), strand("-48,-178 -16,-168 24,-180", 10, 10));
    // The middle jewel is recognised by its x of -8, so shifting it means changing the comparison
    // as well.
    for (const Point at : Line{"-28,-146 -8,-140 12,-146"}) p.add(matter::gem, disc(at, 6), at.x == -8 ? 0x2ad0ffu : 0xffc82au);
    feather(p, {{58, -262}, {40, -330}, 11, 0x9a0c2c, 0xff7a8a, -8});
}

void carouselHorse(Figure& p) {
    p.add(matter::cast(metal::gold), strand({{-4, -380}, {-4, 0}}, 15, 15));
    // Slanting strokes span the pole from x -11 to 3, within its width of 15 around -4. The last
    // one starts at y -6 and ends at 6, where the platform, added later, covers it.
    for (double y = -370; y < 0; y += 26) p.mark(drawn(curve({{-11, y}, {3, y + 12}}), {0x8a4a0c, .7}, 3));
    // The horse goes over the pole and hides its middle part; the platform then goes over the
    // pole's foot.
    circusHorse(p);
    p.add(matter::lacquer(4), blob("-96,-20 | 0,-12 96,-20 | 84,4 0,10 -84,4 |"), across({-90, -20}, {90, 0}, {0xa0d0ff, 0x2058d0, 0x0c1c6a}));
    p.add(matter::cast(metal::gold), strand("-98,-20 0,-11 98,-20", 8, 8));
}

void waterBuffalo(Figure& p) {
    constexpr Hue hide{0xb0b4c8, 0x565a78, 0x1c1c34}, horn{0xfff4d8, 0xc8b090, 0x5a4438};
    // The knee is the middle of hip and foot, moved 4 forwards: hip -72,-80 and foot -78,-4 give
    // -71,-42. Legs and tail come before the body, which hides their upper ends.
    for (const auto& [hip, foot] : {std::pair{Point{-72, -80}, Point{-78, -4}}, {{-40, -76}, {-40, 0}}, {{26, -80}, {32, -4}}, {{50, -76}, {60, 0}}}) {
        p.add(matter::hide, strand({hip, between(hip, foot, .5) + Point{4, 0}, foot}, 46, 28), lit(hip, 60, hide));
        p.add(matter::horn, oval(foot + Point{0, 1}, 18, 9), 0x241c28);
    }
    p.add(matter::hide, strand({{-96, -150}, {-118, -110}, {-110, -70}}, 10, 5), hide.body);
    Clay(p).mass(blob("-96,-168 -30,-190 50,-184 84,-140 60,-70 -20,-56 -90,-70 -108,-120"), .75).finish(matter::hide, filled(lit({-20, -130}, 110, hide)));
    // Horns, ears, muzzle, eyes and the stalk in the mouth are offsets from this point, so the
    // whole head can be moved by changing it.
    const Point face{72, -150};
    for (const double side : {-1., 1.}) {
        p.add(matter::horn, strand({face + Point{side * 26, -34}, face + Point{side * 74, -40}, face + Point{side * 92, -84}, face + Point{side * 58, -108}},
                                   27, 3), across(face + Point{side * 20, -100}, face + Point{side * 90, -30}, horn),
              drawn(rungs({face + Point{side * 26, -34}, face + Point{side * 74, -40}, face + Point{side * 92, -84}, face + Point{side * 58, -108}}, 27, 3,
                          14), {0x3a2418, .4}, 2));
        p.add(matter::hide, leaf(face + Point{side * 34, -18}, face + Point{side * 84, 2}, 15, side * 6), lit(face + Point{side * 50, -10}, 30, hide));
    }
    Clay(p).mass(blob({face + Point{-36, -36}, face + Point{0, -48}, face + Point{36, -36}, face + Point{34, 20}, face + Point{26, 54}, face + Point{-26, 54},
                       face + Point{-34, 20}}), .8).mass(oval(face + Point{0, 54}, 34, 22), .8)
        .finish(matter::hide, all({filled(lit(face, 60, hide)), dab(face + Point{0, 56}, 38, 22, {0xc88a98, .9})}));
    for (const double side : {-1., 1.}) p.mark(oval(face + Point{side * 13, 50}, 6, 4), 0x2a1424);
    merryEye(p, {.at = face + Point{-20, -4}, .size = 12, .iris = 0x5a3014, .lid = hide.body, .gaze = {0, -.2}, .hooded = .2});
    merryEye(p, {.at = face + Point{20, -4}, .size = 12, .iris = 0x5a3014, .lid = hide.body, .gaze = {0, -.2}, .hooded = .2});
    laugh(p, {.lip = {face + Point{-20, 64}, face + Point{0, 69}, face + Point{22, 62}}, .depth = 11, .teeth = .3});
    p.add(matter::leaf, strand({face + Point{20, 66}, face + Point{44, 60}, face + Point{60, 74}}, 5, 2), 0x6ad03a);
    // The point between the bird's feet, on the line of the buffalo's back, which runs near y -190
    // here. The legs rise 26 from it and end behind the body, added after them; neck, beak and eye
    // follow in that order.
    const Point egret{-30, -186};
    for (const double x : {-4., 6.}) p.add(matter::horn, strand({egret + Point{x, 0}, egret + Point{x, -26}}, 4, 4), 0xffb020);
    p.add(matter::feather, blob({egret + Point{-42, -18}, egret + Point{-10, -52}, egret + Point{20, -46}, egret + Point{16, -24}, egret + Point{-10, -20}}),
          lit(egret - Point{10, 34}, 30, {0xffffff, 0xf4f4ff, 0xa8b0d8}));
    p.add(matter::feather, strand({egret + Point{12, -38}, egret + Point{28, -62}, egret + Point{8, -84}, egret + Point{22, -102}}, 17, 12), 0xffffff);
    p.add(matter::horn, facet({egret + Point{24, -108}, egret + Point{56, -98}, egret + Point{25, -98}}), 0xffb020);
    p.mark(disc(egret + Point{23, -104}, 2.6), 0x1c1024);
}

void lanternHeap(Figure& p) {
    // The list runs from back to front, so the lantern at 0,-46 overlaps its neighbours. A glow is
    // laid just before its own lantern and therefore also falls on the ones already drawn. Its
    // reach grows with the size: 46 gives 73.6.
    for (const auto& [x, y, size, colour] : {std::tuple{-62., -62., 46., 0xf0409au}, {58., -58., 43., 0x28c8a8u}, {-6., -128., 50., 0xffa928u},
                                             {-70., -168., 29., 0xa05af0u}, {66., -150., 27., 0xff3a2au}, {0., -46., 39., 0xff3a2au}}) {
        p.lamp({x, y}, size * 1.6, {0xffa040, .35});
        motif::silkLantern(p, {x, y}, size, colour);
    }
}

}  // namespace art::greeter
