#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Flames.h"

namespace art::greeter {

// From the waist up, behind a counter.
void wokCook(Figure& p) {
    constexpr Hue jacket{0xffffff, 0xf0ecf4, 0x9a8cb0}, apron{0xff8a6a, 0xd8242c, 0x6a0820};
    Actor who{.face = {.centre = {-62, -214}, .size = 40, .skin = 0xf0b888, .iris = 0x4a2c14, .eyeSize = 1.1, .man = true, .skull = Skull::round,
                       .nose = Nose::broad, .mood = Mood::laughing,
                       .turn = .2, .nod = -.1},
              .hair = {hairHue::black, Cut::cropped, -.3}, .tilt = .1, .hips = {.2, 3.4}, .shoulders = .2, .build = 1.12};
    body(p, who);
    p.add(matter::cloth, who.covering({{-.5, .0, corner}, {0, .16, corner}, {.5, .0, corner}, {.9, .06}}, 1.1, 1.04), across(who.at(-1, 0), who.at(1, .9),
            jacket),
          folds(who.at(.2, -.4), 1, 240, 8, alpha(jacket.deep, .5), {0xffffff, .6}));
    p.add(matter::cloth, who.covering({{-.62, .38, corner}, {0, .42}, {.62, .38, corner}, {.9, .56}}, 1.1, 1.06), across(who.at(-1, .3), who.at(1, 1), apron));
    for (const double side : {-1., 1.}) p.add(matter::cloth, strand({who.at(side * .56, .4), who.at(side * .5, .04)}, 11, 11), apron.body);
    ribbon(p, {who.at(-.5, .0), who.at(0, .13), who.at(.5, .0)}, 18, 0xffc83a);
    reach(p, who, {.side = -1, .hand = {-2, 3}, .grasp = Grasp::closed, .sleeve = .66, .cloth = jacket, .cuff = 0xe8e0f0});
    const Reach hold{.side = 1, .hand = {2.6, 2}, .grasp = Grasp::closed, .sleeve = .66, .cloth = jacket, .cuff = 0xe8e0f0, .thumb = -1, .bones = .66};
    // Flames lick up around the wok, and noodles fly.
    const Point grip = handOf(who, hold).wrist + Point{16, -4}, pan = grip + Point{66, -24};
    for (const auto& [x, high] : {std::pair{-40., 70.}, {-18., 104.}, {12., 122.}, {38., 88.}}) flame(p, pan + Point{x, 34}, high, x * .01);
    p.lamp(pan + Point{0, 10}, 110, {0xff9a3a, .6});
    for (int i = 0; i < 9; ++i) {
        const Point at = pan + Point{-34 + i * 8., -24 - 46 * std::sin((i + 1) * .32)};
        p.add(matter::wax, wire({at + Point{-16, 10}, at + Point{-6, -16}, at + Point{8, 8}, at + Point{20, -12}}, 5), i % 2 ? 0xffd86au : 0xf8b840u);
    }
    for (const auto& [x, y, colour] : {std::tuple{-40., -60., 0x5ac83au}, {6., -92., 0xff5a3au}, {36., -66., 0x5ac83au}, {-12., -46., 0xff8a6au}})
        p.add(matter::wax, oval(pan + Point{x, y}, 8, 5, x), colour);
    p.add(matter::cast(metal::iron), wire({grip - Point{24, -10}, pan - Point{48, 0}}, 10));
    p.add(matter::cast(metal::steel), moved(blob("-58,-8 | 0,4 58,-8 | 50,16 26,32 0,36 -26,32 -50,16"), pan), 0x8088a8);
    p.add(matter::cast(metal::steel), strand({pan - Point{58, 8}, pan + Point{0, 5}, pan + Point{58, -8}}, 6, 6));
    reach(p, who, hold);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        p.add(matter::cloth, blob({at(-1.1, -.5), at(-.5, -.78), at(.5, -.78), {at(1.1, -.5), corner}, {at(1.12, -.86), corner}, at(.5, -1.14),
                                   at(-.5, -1.14), {at(-1.12, -.86), corner}}), 0xffffff,
              painted(disc(at(.1, -.96), 8), 0xe8202c));
        ribbon(p, {at(-1.1, -.66), at(-1.5, -.8), at(-1.8, -.5)}, 10, 0xffffff);
        p.shine(at(.9, .1), 60, {0xff9a4a, .5});
    });
}

}  // namespace art::greeter
