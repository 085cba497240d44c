#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/paint/Noise.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Treasure.h"

namespace art::greeter {

// It wades to the right, and a man rides on its neck.
void templeElephant(Figure& p) {
    constexpr Hue hide{0xe8e4ff, 0x8a94d8, 0x343c80}, ear{0xffd0dc, 0xd88ab0, 0x5a3c78}, cloth{0xff8a6a, 0xd82038, 0x6a0824},
        ivory{0xffffff, 0xfff0d0, 0xb89468}, gold{0xfff4b0, 0xffb828, 0x9a500c}, tunic{0xa8fff0, 0x14b8b0, 0x064a58},
        grey{0xf4f4fa, 0xa4a4b4, 0x4c4c5c};
    p.add(matter::hide, strand({{-112, -170}, {-134, -130}, {-124, -90}}, 11, 5), hide.body);
    for (const auto& [hip, knee, foot, near] : {std::tuple{Point{-84, -90}, Point{-94, -50}, Point{-96, -6}, false}, {{38, -90}, {46, -50}, {40, -6}, false},
                                                {{-52, -90}, {-50, -46}, {-48, 0}, true}, {{54, -100}, {100, -86}, {108, -42}, true}}) {
        p.add(matter::hide, strand({hip, knee, foot}, 64, 50), lit(knee, 70, {mix(hide.light, hide.body, near ? 0. : .7), near ? hide.body : hide.body * .8,
                                                                              hide.deep}));
        for (const int i : {-1, 0, 1}) p.add(matter::wax, oval(foot + Point{i * 15., 2}, 8, 7), ivory.body);
        p.add(matter::cast(metal::gold), wire({foot + Point{-25, -26}, foot + Point{25, -24}}, 9));
    }
    Clay(p).mass(blob("-100,-206 -30,-232 50,-222 78,-150 50,-80 -30,-66 -104,-86 -124,-150"), .7).finish(matter::hide, filled(lit({-20, -150}, 120, hide)));
    p.add(matter::silk, blob("-76,-222 -20,-232 30,-224 | 36,-140 | -20,-122 -82,-140 |"), across({-70, -220}, {40, -130}, cloth), [&](cairo_t* c) {
        for (const Point at : Line{"-46,-180 -6,-184 -26,-150"}) {
            drawn(disc(at, 13), gold.body, 4)(c);
            painted(star(at, 8, 9, 4), gold.light)(c);
        }
    });
    p.add(matter::cast(metal::gold), strand({{-84, -142}, {-22, -122}, {38, -142}}, 8, 8));
    for (double x = -74; x < 36; x += 18) silkTassel(p, {x, -134 + std::abs(x + 22) * -.12}, 26, 0xffc030, .2);
    // Its driver, waving.
    Actor driver{.face = {.centre = {8, -336}, .size = 21, .skin = 0xc8844c, .iris = 0x3a1c0c, .eyeSize = .84, .man = true, .skull = Skull::square,
                       .nose = Nose::broad, .mood = Mood::laughing, .turn = .2},
              .hair = {grey, Cut::cropped, -.2}, .tilt = -.1, .hips = {-.6, 3.6}, .build = 1.12};
    for (const double x : {-14., 26.})
        p.add(matter::silk, strand({driver.at(0, .96), {x + 4, -214}, {x, -184}}, 27, 20), across({-20, -250}, {40, -190}, gold));
    body(p, driver);
    p.add(matter::silk, driver.covering({{-.6, .01, corner}, {0, .12, corner}, {.6, .01, corner}, {1.03, .14}}, 1.1, 1.08),
          across(driver.at(-1, 0), driver.at(1, 1), tunic));
    ribbon(p, {driver.at(-.9, .16), driver.at(0, .5), driver.at(.94, .8)}, 9, 0xffc83a);
    reach(p, driver, {.side = 1, .hand = {.9, 2.9}, .sleeve = .6, .cloth = tunic, .cuff = gold.body});
    reach(p, driver, {.side = -1, .hand = {-2.9, -2.1}, .sleeve = .6, .cloth = tunic, .cuff = gold.body});
    head(p, driver, [&](cairo_t*) { beard(p, driver.face, grey, .1); });
    // Its head, laughing, under a trunk that throws a fountain.
    const Point face{72, -206};
    p.add(matter::hide, blob({{face + Point{-30, -48}, corner}, face + Point{-70, -50}, face + Point{-112, -36}, face + Point{-116, 10}, face + Point{-84, 54},
                              {face + Point{-34, 36}, corner}}), lit(face + Point{-80, -10}, 80, hide),
          painted(blob({face + Point{-34, -36}, face + Point{-70, -36}, face + Point{-100, -26}, face + Point{-102, 8}, face + Point{-78, 40},
                        face + Point{-36, 24}}), lit(face + Point{-70, -10}, 60, ear)));
    Clay(p).mass(blob({face + Point{-44, -44}, face + Point{0, -66}, face + Point{44, -40}, face + Point{52, 10}, face + Point{20, 60}, face + Point{-28, 50},
                       face + Point{-52, 6}}), .8)
        .finish(matter::hide, filled(lit(face, 76, hide)));
    laugh(p, {.lip = {face + Point{-22, 34}, face + Point{8, 40}, face + Point{36, 22}}, .depth = 32, .teeth = 0});
    const Line trunk{face + Point{38, -6}, face + Point{76, 12}, face + Point{92, -36}, face + Point{80, -92}, face + Point{96, -128}};
    p.add(matter::hide, strand(trunk, 58, 23), across(face + Point{30, -60}, face + Point{110, 0}, hide), drawn(rungs(trunk, 58, 23, 17),
            alpha(hide.deep, .45), 2));
    p.add(matter::hide, oval(trunk.back(), 16, 9, .3), ear.body);
    p.add(matter::horn, strand({face + Point{18, 34}, face + Point{44, 56}, face + Point{78, 44}}, 18, 3), across(face + Point{20, 30}, face + Point{70, 60},
            ivory));
    merryEye(p, {.at = face + Point{23, -10}, .size = 17, .iris = 0x7a4a1c, .lid = hide.body, .gaze = {-.1, 0}, .hooded = .02});
    merryEye(p, {.at = face + Point{-21, -8}, .size = 17, .iris = 0x7a4a1c, .lid = hide.body, .gaze = {.1, 0}, .hooded = .02});
    p.smudge(oval(face + Point{-22, 20}, 12, 8), {0xff6a8a, .5}, 4);
    p.add(matter::silk, blob({{face + Point{-24, -58}, corner}, face + Point{0, -68}, {face + Point{28, -55}, corner}, face + Point{18, -38},
        face + Point{3, -30},
                              face + Point{-14, -40}}),
          across(face + Point{-30, -60}, face + Point{30, -20}, cloth));
    p.add(matter::cast(metal::gold), strand({face + Point{-26, -58}, face + Point{-14, -39}, face + Point{3, -29}, face + Point{18, -37},
        face + Point{30, -55}}, 6, 6));
    p.add(matter::gem, disc(face + Point{3, -49}, 7), 0x14c8e0);
    Dice dice(5);
    for (int i = 0; i < 70; ++i) {  // water, with a rainbow in it
        constexpr std::uint32_t bow[] = {0xff8a9a, 0xffe08a, 0x9affb0, 0x8ad0ff, 0xd8a8ff};
        const double way = dice.between(-.9, .9), far = dice.between(16, 112);
        p.add(matter::glass, oval(trunk.back() + dial(way, far), 3 + i % 3, 5 + i % 3, way), mix(bow[std::size_t(way * 2.7 + 2.5)], white, .35));
    }
}

}  // namespace art::greeter
