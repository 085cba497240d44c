#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"

namespace art::greeter {

// In gold and batik, her fingers bent back.
void courtDancer(Figure& p) {
    constexpr Hue batik{0xffc070, 0x9a3a18, 0x3a1008}, sash{0xffa0c0, 0xe02060, 0x6a0830};
    Actor who{.face = {.centre = {10, -286}, .size = 30, .skin = 0xd89860, .blush = 0xe05a48, .lips = 0xd01c30, .iris = 0x4a2410, .lidColour = 0xc8782c,
                       .eyeSize = .9, .smile = .75, .skull = Skull::slender, .chin = .1,
                       .slant = .14, .turn = -.2, .gaze = {-.55, 0}, .wing = 2},
              .hair = {hairHue::black, Cut::bun, 0}, .tilt = .24, .hips = {-1, 3.6}, .shoulders = .35, .belly = .45, .build = 1.1};
    p.add(matter::skin, all({painted(blob("-42,-18 | -20,-20 -6,-8 | -44,2 -62,-2 |"), who.face.skin), painted(blob("4,-16 | 26,-18 50,-4 | 48,2 6,2 |"),
            who.face.skin)}));
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, 1.2, 1.04, {{26, -70}, {40, -12, corner}, {-6, -8}, {-48, -12, corner},
                                                                                                  {-46, -70}}), across(who.at(-1, .3), {50, -30}, batik),
          [&](cairo_t* c) {
              for (int row = 0; row < 16; ++row)
                  for (int i = 0; i < 9; ++i) {
                      const Point at{-80 + i * 20. + row % 2 * 10., -230 + row * 15.};
                      drawn(disc(at, 6), {0xffd890, .75}, 1.6)(c);
                      painted(star(at, 4, 5, 1.6), {0xffd890, .8})(c);
                  }
              folds(who.at(0, .2), .6, 260, 8, alpha(batik.deep, .6), {0xffe0a0, .2})(c);
          });
    for (const double side : {-1., 1.}) ribbon(p, {who.at(side * .2, .86), who.at(side * .5, 1.2), {side * 26 - 8, -96}, {side * 40 - 8, -44}}, 17, sash.body);
    p.add(matter::cast(metal::gold), strand({who.at(-1.04, .8), who.at(0, .9), who.at(1.04, .8)}, 15, 15));
    p.add(matter::gem, oval(who.at(0, .88), 9, 8), 0x14c8a0);
    for (int row = 2; row >= 0; --row)
        p.add(matter::cast(metal::gold), strand({who.at(-.6, .02 + row * .02), who.at(0, .12 + row * .07), who.at(.6, .02 + row * .02)}, 9, 9),
              row == 1 ? Paint(0xff5a6a) : white);
    const Reach high{.side = 1, .hand = {3.2, -1.1}, .turn = -.9, .sleeve = .7, .cloth = sash, .cuff = 0xffc83a, .thumb = -1}, 
        low{.side = -1, .hand = {-3, 1.6}, .turn = 1, .sleeve = .7, .cloth = sash, .cuff = 0xffc83a, .thumb = 1};
    for (const Reach& way : {low, high}) {
        const Bend arms = bones(who, way);
        ribbon(p, {arms.wrist, arms.wrist + Point{way.side * 10, 40}, arms.wrist + Point{way.side * 2, 80}, arms.wrist + Point{way.side * 18, 118}}, 15,
               sash.body);
        reach(p, who, way);
        for (const auto& [a, b, t] : {std::tuple{arms.shoulder, arms.elbow, .5}, {arms.elbow, arms.wrist, .82}, {arms.elbow, arms.wrist, .93}}) {
            const double across = angleOf(a, b) + pi / 2;
            p.add(matter::cast(metal::gold), wire({polar(between(a, b, t), across, 10), polar(between(a, b, t), across, -10)}, t == .5 ? 11 : 6));
        }
    }
    for (const double side : {-1., 1.}) p.add(matter::cast(metal::gold), leaf(who.at(side * .4, .03), who.at(side * 1.36, .1), 15));
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        for (const double side : {-1., 1.})
            p.add(matter::cast(metal::gold), blob({{at(side * .9, -.7), corner}, at(side * 1.5, -1.1), {at(side * 1.9, -2), corner}, at(side * 1.4, -1.8),
                                                   {at(side * .7, -1.3), corner}}));
        p.add(matter::cast(metal::gold), blob({{at(-1.1, -.56), corner}, at(-.5, -.86), at(.5, -.86), {at(1.1, -.56), corner}, at(1.06, -1.2), at(.6, -1.6),
                                               {at(.34, -1.7), corner}, at(.2, -2.3), {at(0, -3), corner},
                                               at(-.2, -2.3), {at(-.34, -1.7), corner}, at(-.6, -1.6), at(-1.06, -1.2)}));
        for (int i = -2; i <= 2; ++i)
            p.add(matter::gem, leaf(at(i * .36, -.9 + i * i * .04), at(i * .36, -1.4 + i * i * .06), 6), i % 2 ? 0xff2a4au : 0x14c8a0u);
        for (int i = 0; i < 6; ++i) p.add(matter::petal, disc(at(1.12 + i % 2 * .06, -.3 + i * .3), 5.4), 0xfffaf0);
        blossom(p, at(1.12, -.46), 11, 0xff5a7a);
    });
}

}  // namespace art::greeter
