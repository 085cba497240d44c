#include "media/parts/Actor.h"
#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/critters.h"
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

// He leaps into the ring on his white horse, and gold flies out of his hat.
void ringmaster(Figure& p) {
    constexpr Hue coat{0xff8a6a, 0xd81c2c, 0x6a0822}, gold{0xfff0a0, 0xffc030, 0x9a5a10}, leather{0x7a6a90, 0x241a30, 0x0c0814};
    const Actor who{.face = {.centre = {-24, -330}, .size = 20, .skin = 0xffc8a0, .iris = 0x3a9a5a, .man = true, .skull = Skull::square,
                             .nose = Nose::broad, .mood = Mood::laughing, .turn = .2, .nod = -.1},
                    .hair = {hairHue::auburn, Cut::cropped, .3}, .tilt = -.12, .hips = {-.2, 4.3}, .shoulders = .2, .belly = -.4, .build = 1.3};
    posed(p, circusHorse, {-10, -110}, {4, -116}, -.18, 1.3);
    const Point waist = who.at(-.2, .9);
    for (const auto& [away, tip] : {std::pair{Point{-46, -16}, Point{-104, -176}}, {{-30, 10}, {-74, -146}}})  // his tails fly
        p.add(matter::cloth, blob({{waist + Point{12, -4}, corner}, waist + away, {tip, corner}, between(waist, tip, .7) + Point{14, 14}, {waist + Point{14, 20}, corner}}),
              across(tip, waist + Point{30, 0}, {coat.body, coat.body * .8, coat.deep}), drawn(curve({waist + away, tip}), gold.body, 5));
    const Point hip = who.at(.1, 1), knee{38, -182}, ankle{14, -112};
    p.add(matter::cloth, leg(hip, knee, ankle, 50), across(knee - Point{40, 40}, knee + Point{30, 10}, {white, 0xf0ecff, 0x9c94c0}));
    shoe(p, ankle, .5, 34, leather);
    p.add(matter::wax, strand({between(knee, ankle, .1), between(knee, ankle, .5), ankle + Point{0, 6}}, 38, 25), across(ankle - Point{30, 20}, ankle + Point{40, -20}, leather));
    p.add(matter::cast(metal::gold), strand({between(knee, ankle, .1) - Point{19, 4}, between(knee, ankle, .16), between(knee, ankle, .1) + Point{18, 8}}, 5, 5));
    body(p, who);
    p.add(matter::silk, who.covering({{-.5, .02, corner}, {0, .14}, {.5, .02, corner}, {.9, .1}}, 1, .9), 0xffffff,
          dab(who.at(.3, .6), 30, 80, {0x8a8ab8, .35}));
    p.add(matter::silk, who.covering({{-.5, .34, corner}, {0, .56, corner}, {.5, .34, corner}}, 1.03, .9), along(who.at(-.8, .4), who.at(.8, .9),
            {0xfff0a0, 0xf0a820, 0x9a5a10}));
    for (const double side : {-1., 1.}) {
        p.add(matter::cloth, blob({{who.at(side * .34, -.02), corner}, who.at(side * .8, .03), who.at(side * 1.06, .14), who.at(side * 1.06, .4),
                                   who.at(side * 1.03, .8), {who.at(side * 1.12, 1.04), corner},
                                   {who.at(side * .56, .98), corner}, who.at(side * .46, .6), who.at(side * .52, .3)}),
              along(who.at(-1, 0), who.at(1.1, .8), {{0, coat.light}, {.35, coat.body}, {1, coat.deep}}));
        p.add(matter::silk, blob({{who.at(side * .3, 0), corner}, who.at(side * .66, .1), {who.at(side * .74, .28), corner},
                                  {who.at(side * .34, .56), corner}, who.at(side * .36, .3)}), coat.deep);
        for (const double y : {.46, .62, .78}) {
            p.mark(drawn(curve({who.at(side * .56, y), who.at(side * .92, y - .02)}), gold.body, 4.4));
            p.add(matter::cast(metal::gold), disc(who.at(side * .54, y), 4.4));
        }
    }
    bow(p, who.at(0, .03), 19, 0x2a3ab0);
    const Reach reins{.side = 1, .hand = {3.1, 2.5}, .grasp = Grasp::closed, .sleeve = .93, .cloth = coat, .cuff = white, .bones = 1.1};
    const Hand holds = handOf(who, reins);
    const Point fist = polar(holds.wrist, holds.angle, holds.length * .45);
    p.add(matter::wax, wire({fist, between(fist, {104, -252}, .5) + Point{0, 14}, {104, -252}}, 5), coat.body);
    reach(p, who, reins);
    // One hand round the crown of his hat, which is full of gold.
    const Reach pours{.side = -1, .hand = {-3.5, -2.3}, .grasp = Grasp::closed, .sleeve = .93, .cloth = coat, .cuff = white, .thumb = 1, .bones = 1.14};
    const Hand hand = handOf(who, pours);
    const double lean = pi - .8;
    const Point mouth = polar(hand.wrist, hand.angle, hand.length * .5) - dial(lean, 26);
    const auto coin = [&](Point at, double size) { p.stamp([=](cairo_t* c) { starCoin(c, mouth + at, size, {.5, at.x, at.y}); }); };
    topHat(p, mouth, 24, lean, {0x8a90c8, 0x2a2a5a, 0x0c0c28});
    p.mark(oval(mouth, 27, 8, lean), 0x7a0c2c);
    for (const auto& [x, y, r] : {std::tuple{12., -16., 10.}, {-2., -2., 11.}, {-14., 12., 10.}, {4., -18., 10.}, {-14., -6., 11.}, {-24., 14., 11.},
          {-6., -22., 10.},
            {-30., 34., 10.}, {-26., 56., 11.}, {-38., 50., 9.}})
        coin({x, y}, r);
    reach(p, who, pours);
    for (const double side : {-1., 1.}) {
        const Point at = who.shoulder(side) - Point{0, 8};
        p.add(matter::cast(metal::gold), oval(at, 17, 7, side * .3));
        for (int i = -4; i <= 4; ++i) p.mark(drawn(curve({at + Point{i * 3.7, 4}, at + Point{i * 4., 14}}), i % 2 ? gold.body : gold.light, 2.6));
    }
    head(p, who, [&](cairo_t*) {
        for (const double side : {-1., 1.}) {
            const auto at = [&](double x, double y) { return onHead(who.face, side * x, y); };
            tail(p, {at(.02, .52), at(.34, .56), at(.66, .48), at(.86, .2), at(.72, .06)}, 9, 2, hairHue::auburn);
        }
    });
}

}  // namespace art::greeter
