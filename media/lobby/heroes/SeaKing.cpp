#include "media/lobby/heroes/Boots.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Longship.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fur.h"

namespace art::greeter {

namespace ashore {

constexpr Hue tunic{0xff9a84, 0xb8202c, 0x4c0818}, wool{0xb0a890, 0x5e5040, 0x2a2018}, hide{0xc89058, 0x74401c, 0x2c140a}, red{0xffb86a, 0xd8581c, 0x6a1c08};

// Swung so far to the right.
void axe(Figure& p, Point grip, double lean) {
    const auto laid = [&](const Shape& shape) { return moved(turned(shape, {0, 0}, lean), grip); };
    p.add(matter::wood, laid(wire("0,64 0,-92", 10)), across(grip - Point{5, 0}, grip + Point{5, 0}, {0xe0a868, 0x9a6030, 0x4a2810}));
    for (const double side : {-1., 1.}) {
        const Shape blade = scaled(blob("4,-88 | 22,-98 | 40,-114 | 48,-80 40,-42 | 22,-62 4,-66 |"), {0, 0}, side, 1);
        p.add(matter::cast(metal::steel), laid(blade));
        p.mark(drawn(laid(scaled(curve("38,-108 44,-80 37,-50"), {0, 0}, side, 1)), {0xffffff, .8}, 2.4));
    }
    p.add(matter::cast(metal::brass), laid(plate(-9, -90, 18, 26, 3)));
}

}  // namespace ashore

// He leaps ashore, the axe above his head and the shield before him.
void seaKing(Figure& p) {
    using namespace ashore;
    const Actor who{.face = {.centre = {4, -340}, .size = 26, .skin = 0xecb08a, .blush = 0xe0604a, .iris = 0x2a7ab0, .man = true, .skull = Skull::square,
                             .nose = Nose::broad, .mood = Mood::laughing, .turn = .3, .nod = -.08},
                    .hair = {red, Cut::cropped, .2}, .tilt = .1, .hips = {-1, 4.3}, .shoulders = .3, .belly = -.1, .build = 1.46};
    // His cloak flies behind him.
    p.add(matter::cloth, blob({who.at(.4, .02), who.at(-.8, .02), who.at(-1.4, .2), {-86, -200}, {-112, -176}, {-124, -144, corner}, {-104, -130}, {-110, -102, corner}, {-84, -106},
                               {-76, -80, corner}, {-50, -100}, who.at(.6, 1)}), across({-130, -240}, {10, -100}, {0x7a88b8, 0x2a3460, 0x0c1230}),
          folds(who.at(.2, -.1), 1.2, 250, 10, {0x060a20, .6}, {0xa8b8e8, .4}));
    const auto steps = [&](const Stride& of) {
        bootedLeg(p, who, of, wool, hide);
        const auto& [hip, knee, ankle] = bones(who, of);
        const double shin = angleOf(knee, ankle);
        for (double t = .34; t < .9; t += .2)  // laced up to the knee
            p.mark(drawn(curve({polar(between(knee, ankle, t), shin + pi / 2, 16), polar(between(knee, ankle, t + .12), shin - pi / 2, 15)}), {0xf0d0a0, .9}, 2.6));
        for (int i = -2; i <= 2; ++i) {
            const Point aside = polar({0, 0}, shin + pi / 2, i * 8.);
            lock(p, {.root = between(knee, ankle, .14) + aside, .tip = between(knee, ankle, .42 - std::abs(i) * .03) + aside * 1.1, .halfWidth = 8, .rootColour = 0x7a5030, .tipColour = 0xd8b080});
        }
    };
    steps({-1, {-3.6, 9.2}, 2.2, 1, 1.9});
    steps({1, {3, 10.7}, -.1, 1, 1.9});
    p.add(matter::cloth, blob({{who.at(-1, .84), corner}, {-74, -170}, {-96, -140, corner}, {-60, -124}, {-24, -132}, {12, -118}, {46, -132, corner}, {42, -166}, {who.at(1, .84), corner}}),
          across({-80, -200}, {50, -110}, tunic), all({folds(who.at(0, .7), .9, 140, 8, alpha(tunic.deep, .7), alpha(tunic.light, .35)),
                                                        drawn(curve("-96,-146 -60,-130 -24,-138 12,-124 48,-138"), 0xf0b840, 7)}));
    body(p, who);
    p.add(matter::cloth, who.covering(toTheThroat, 1.02, 1.05), along(who.at(-1, 0), who.at(1.1, .8), {{0, tunic.light}, {.4, tunic.body}, {1, tunic.deep}}),
          folds(who.at(.2, -.3), 1, 170, 7, alpha(tunic.deep, .6), alpha(tunic.light, .3)));
    p.add(matter::hide, strand({who.at(-1.05, .86), who.at(0, .9), who.at(1.05, .86)}, 15, 15), hide.body);
    p.add(matter::cast(metal::gold), disc(who.at(0, .9), 11));
    p.add(matter::gem, disc(who.at(0, .9), 5), 0xff4a2a);
    const Reach swings{.side = -1, .hand = {-2.8, -1.2}, .grasp = Grasp::closed, .sleeve = .5, .flare = 1.1, .cloth = tunic, .cuff = 0xf0b840, .bones = 1.1},
            shields{.side = 1, .hand = {3, 2.1}, .grasp = Grasp::closed, .sleeve = .5, .flare = 1.1, .cloth = tunic, .cuff = 0xf0b840, .bones = 1.1};
    axe(p, gripOf(who, swings), -.12);
    reach(p, who, swings);
    reach(p, who, shields);
    roundShield(p, gripOf(who, shields) + Point{4, 6}, 50, 1);
    for (double x = -1; x <= 1; x += .18)  // a pelt on his shoulders
        for (const double y : {.06, .14})
            lock(p, {.root = who.at(x, y - .07), .tip = who.at(x * 1.14, y + .16 - x * x * .05), .halfWidth = 9, .rootColour = 0x5a3c24, .tipColour = 0xd0a070});
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        beard(p, who.face, red, .8);
        for (const double side : {-1., 1.})
            p.add(matter::horn, strand({at(side * .9, -1), at(side * 1.6, -1.2), at(side * 1.7, -2)}, 17, 2), across(at(-1.6, -2), at(1.6, -1), {0xffffff, 0xf0dcb0, 0x8a6440}));
        p.add(matter::cast(metal::steel), blob({{at(-1.12, -.48), corner}, at(0, -.72), {at(1.12, -.48), corner}, at(1.02, -1.2), at(.5, -1.7), at(-.5, -1.7),
                                                at(-1.02, -1.2)}));
        p.add(matter::cast(metal::brass), strand({at(-1.14, -.56), at(0, -.8), at(1.14, -.56)}, 8, 8));
        p.add(matter::cast(metal::brass), strand({at(0, -1.76), at(0, -.74), at(0, -.06)}, 8, 6));
    });
}

}  // namespace art::greeter
