#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Flames.h"
#include "media/parts/Plants.h"

namespace art::greeter {

// She kneels in her boat with a candle in both hands.
void lanternGirl(Figure& p) {
    constexpr Hue silk{0xffa8c8, 0xf04a8a, 0x7a1450}, trousers{0xffffff, 0xf4ecff, 0xa894c8};
    Actor who{.face = {.centre = {-8, -226}, .size = 27, .skin = 0xffcca4, .lips = 0xe02c50, .iris = 0x4a2c18, .eyeSize = .84, .smile = .7,
                       .skull = Skull::slender, .nose = Nose::straight, .chin = .1, .slant = .08, .turn = .2, .nod = .1},
              .hair = {hairHue::black, Cut::waves, -.2}, .tilt = .14, .hips = {-1.2, 3.9}, .shoulders = .3, .belly = -.3, .build = 1.08};
    p.add(matter::silk, blob("-74,-66 | -30,-72 30,-52 62,-20 | 66,2 | -96,2 | -98,-24 |"), across({-80, -70}, {60, 0}, trousers),
          folds({-40, -160}, 1.4, 170, 9, alpha(trousers.deep, .5), {0xffffff, .5}));
    body(p, who);
    p.add(matter::silk, who.covering({{-.36, -.1, corner}, {0, -.02}, {.36, -.1, corner}, {.9, .04}}, 1.2, 1.05, {{34, -44}, {30, -6, corner}, {-40, -4},
            {-92, -10, corner}, {-84, -50}}), across(who.at(-1, 0), {40, -20}, silk), [&](cairo_t* c) {
        folds(who.at(.2, .1), .9, 190, 9, alpha(silk.deep, .5), alpha(silk.light, .4))(c);
        for (const Point at : Line{{-30, -80}, {-54, -40}, {-10, -50}, {-6, -100}, {-70, -20}, {10, -26}})
            for (int i = 0; i < 5; ++i) painted(disc(at + dial(i * 1.257, 5), 4), {0xffe0a0, .9})(c);
    });
    p.add(matter::silk, blob({{who.at(-.44, -.13), corner}, who.at(0, -.08), {who.at(.44, -.13), corner}, {who.at(.5, -.02), corner}, who.at(0, .05),
                              {who.at(-.5, -.02), corner}}), 0xffd890);  // a collar that stands, and closes at the side
    for (const double step : {.16, .34, .52}) p.add(matter::cast(metal::gold), disc(who.at(step * 1.3, step * .3), 3));
    const Point candleAt = who.neck() + Point{8, 68};
    for (const double side : {-1., 1.})
        reach(p, who, {.side = side, .hand = {.32 + side * 1.05, 3.1}, .turn = side * 1., .sleeve = .92, .flare = .82, .cloth = silk, .thumb = side,
                        .bones = .84});
    // Her boat.
    p.add(matter::wood, blob("-150,-62 | -104,-40 -30,-28 50,-30 98,-50 | 84,0 50,18 -70,20 -118,4 |"), across({-120, -40}, {80, 20},
            {0xf0a868, 0x9a4c24, 0x3a160c}), [](cairo_t* c) {
        for (const double y : {-14., 2.}) drawn(curve({{-140, y - 22}, {-30, y}, {92, y - 16}}), {0x2a0c08, .6}, 2.4)(c);
    });
    p.add(matter::wood, strand({{-152, -64}, {-104, -41}, {-30, -28}, {50, -30}, {100, -52}}, 9, 9), 0xd89050);
    p.lamp(candleAt - Point{0, 24}, 80, {0xffb04a, .35});
    for (const double way : {-1.5, 1.5, -1., 1., -.5, .5})
        p.add(matter::petal, leaf(candleAt + Point{0, 14}, candleAt + Point{0, 14} + dial(way, 40), 11), along(candleAt + Point{0, 14},
                candleAt + Point{0, 14} + dial(way, 40), {0xffe8a0, 0xff6a9a}));
    candle(p, candleAt + Point{0, 6}, 20, 11);
    p.shine(candleAt - Point{0, 20}, 70, {0xff8040, .16});
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        p.add(matter::silk, drawn(curve({at(-1.16, -.9), at(-.5, -1.5), at(.5, -1.5), at(1.16, -.9)}), 0xffc84a, 13));
        p.add(matter::silk, drawn(curve({at(-1.2, -1), at(-.5, -1.72), at(.5, -1.72), at(1.2, -1)}), 0xe0344a, 12));
        blossom(p, at(-.9, -.9), 12, 0xffffff);
        p.shine(at(.1, 1), 44, {0xffa040, .35});
    });
}

}  // namespace art::greeter
