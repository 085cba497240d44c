#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"

namespace art::greeter {

static void topHat(Figure& p, Point at, double size, double lean, const Hue& silk) {
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), at); };
    p.add(matter::silk, laid(oval({0, 0}, 1.9, .5)), across(at - Point{size, size}, at + Point{size, size}, silk));
    p.add(matter::silk, laid(blob("-1.05,0 | -1.2,-1.9 | 0,-2.2 1.2,-1.9 | 1.05,0 | 0,.2")), across(at - Point{size * 1.4, size}, at + Point{size * 1.2, 0},
                                                                                                    silk));
    p.add(matter::silk, laid(blob("-1.08,-.02 | -1.12,-.5 | 0,-.3 1.12,-.5 | 1.08,-.02 | 0,.2")), 0xffc83a);
    p.add(matter::silk, laid(oval({0, -1.98}, 1.16, .2)), silk.light);
}

void ringmaster(Figure& p) {
    constexpr Hue coat{0xff8a6a, 0xd81c2c, 0x6a0822}, gold{0xfff0a0, 0xffc030, 0x9a5a10};
    Actor who{.face = {.centre = {7, -313}, .size = 28, .skin = 0xffc8a0, .iris = 0x3a9a5a, .man = true, .skull = Skull::square,
                       .nose = Nose::broad, .mood = Mood::laughing,
                       .turn = -.2, .nod = -.15},
              .hair = {hairHue::auburn, Cut::cropped, .3}, .tilt = -.12, .hips = {.35, 4.13}, .shoulders = -.3, .belly = -.24, .build = 1.22};
    for (const double side : {-1., 1.}) {
        const Point hip = who.at(side * .5, .98), knee = {side * 40 + 14, -88}, ankle = {side * 44 + 12, -24};
        p.add(matter::cloth, leg(hip, knee, ankle, 58), across({-60, 0}, {80, 0}, {white, 0xf0ecff, 0xa8a0c8}));
        p.add(matter::wax, leg(between(knee, ankle, .1), between(knee, ankle, .5), ankle + Point{0, 6}, 44),
              along({-60, 0}, {80, 0}, {0x6a5a7a, 0x241a30, 0x0c0814}));
        shoe(p, ankle, side < 0 ? pi - .06 : .06, 46, {0x6a5a7a, 0x241a30, 0x0c0814});
    }
    // Tails of the coat.
    for (const double side : {-1., 1.})
        p.add(matter::cloth, blob({{who.at(side * .3, .94), corner}, who.at(side * 1.12, .94), {side * 84 + 14, -124}, {side * 88 + 14, -66, corner},
                                   {side * 50 + 14, -96}, {side * 34 + 14, -136}}),
              across({-90, 0}, {100, 0}, {coat.body, coat.body * .9, coat.deep}), drawn(curve({who.at(side * .95, 1), {side * 78 + 14, -82}}), gold.body, 3));
    body(p, who);
    p.add(matter::silk, who.covering({{-.5, .02, corner}, {0, .14}, {.5, .02, corner}, {.9, .1}}, 1, .9), 0xffffff,
          dab(who.at(.3, .6), 30, 80, {0x8a8ab8, .35}));
    p.add(matter::silk, who.covering({{-.5, .34, corner}, {0, .56, corner}, {.5, .34, corner}}, 1, .9), along(who.at(-.8, .4), who.at(.8, .9),
            {0xfff0a0, 0xf0a820, 0x9a5a10}));
    for (const double side : {-1., 1.}) {
        p.add(matter::cloth, blob({{who.at(side * .34, -.02), corner}, who.at(side * .8, .03), who.at(side * 1.06, .14), who.at(side * 1.08, .4),
                                   who.at(side * 1.06, .8), {who.at(side * 1.14, 1.04), corner},
                                   {who.at(side * .5, 1), corner}, who.at(side * .46, .6), who.at(side * .52, .3)}),
              along(who.at(-1, 0), who.at(1.1, .8), {{0, coat.light}, {.35, coat.body}, {1, coat.deep}}));
        p.add(matter::silk, blob({{who.at(side * .3, 0), corner}, who.at(side * .66, .1), {who.at(side * .74, .28), corner},
                                  {who.at(side * .34, .56), corner}, who.at(side * .36, .3)}), coat.deep);
        for (const double y : {.46, .62, .78}) {
            p.mark(drawn(curve({who.at(side * .56, y), who.at(side * .92, y - .02)}), gold.body, 5));
            p.add(matter::cast(metal::gold), disc(who.at(side * .54, y), 5));
        }
    }
    bow(p, who.at(0, .03), 22, 0x2a3ab0);
    const Reach withHat{.side = 1, .hand = {2.95, -2}, .grasp = Grasp::closed, .sleeve = .93, .cloth = coat, .cuff = white, .bones = 1.18};
    reach(p, who, withHat);
    reach(p, who, {.side = -1, .hand = {-4.7, -.24}, .sleeve = .93, .cloth = coat, .cuff = white, .bones = 1.18});
    for (const double side : {-1., 1.}) {
        const Point at = who.shoulder(side) - Point{0, 12};
        p.add(matter::cast(metal::gold), oval(at, 25, 10, side * .3));
        for (int i = -4; i <= 4; ++i) p.mark(drawn(curve({at + Point{i * 5.4, 6}, at + Point{i * 6., 21}}), i % 2 ? gold.body : gold.light, 3.4));
    }
    head(p, who, [&](cairo_t*) {
        for (const double side : {-1., 1.}) {
            const auto at = [&](double x, double y) { return onHead(who.face, side * x, y); };
            tail(p, {at(.02, .52), at(.34, .56), at(.66, .48), at(.86, .2), at(.72, .06)}, 10, 2, hairHue::auburn);
        }
    });
    // There is gold in his hat.
    const Point grip = handOf(who, withHat).wrist, mouth = grip + Point{14, -37};
    topHat(p, mouth, 29, pi - .42, {0x8a90c8, 0x2a2a5a, 0x0c0c28});
    p.mark(oval(mouth, 32, 8.5, -.42), 0x7a0c2c);
    for (const auto& [x, y, r] : {std::tuple{-20., 2., 12.}, {16., -14., 12.}, {-2., -8., 14.}, {-18., -26., 12.}, {8., -36., 13.}, {-30., -50., 11.},
            {-8., -62., 12.}})
        p.stamp([=, x = x, y = y, r = r](cairo_t* c) { starCoin(c, mouth + Point{x, y}, r, {.5, x, y}); });
}

}  // namespace art::greeter
