#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Longship.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Fur.h"

namespace art::greeter {

namespace ashore {

constexpr Hue tunic{0xff9a84, 0xb8202c, 0x4c0818}, wool{0xb0a890, 0x5e5040, 0x2a2018}, hide{0xc89058, 0x74401c, 0x2c140a}, red{0xffb86a, 0xd8581c, 0x6a1c08};

void axe(Figure& p, Point grip) {
    const double foot = 2, top = grip.y - 132;
    p.add(matter::wood, wire({{grip.x + 1, foot}, {grip.x, top}}, 9), across(grip - Point{5, 0}, grip + Point{5, 0}, {0xe0a868, 0x9a6030, 0x4a2810}));
    const auto laid = [&](const char* points) { return moved(blob(points), {grip.x, top}); };
    p.add(matter::cast(metal::steel), laid("-7,10 | 8,8 24,-8 | 38,-18 | 44,14 34,50 | 22,34 8,34 | -7,34 |"));
    p.mark(drawn(moved(curve("33,-12 38,14 30,40"), {grip.x, top}), {0xffffff, .8}, 2));
    p.add(matter::cast(metal::brass), laid("-9,14 | 9,14 | 9,30 | -9,30 |"));
}

}  // namespace ashore

// He leans on his axe, which reaches 86 to the right.
void seaKing(Figure& p) {
    using namespace ashore;
    const Actor who{.face = {.centre = {-6, -330}, .size = 25, .skin = 0xecb08a, .blush = 0xe0604a, .iris = 0x2a7ab0, .man = true, .skull = Skull::square,
                             .nose = Nose::broad, .mood = Mood::laughing, .turn = .25, .nod = -.08},
                    .hair = {red, Cut::cropped, .2}, .tilt = .05, .hips = {-.3, 4.6}, .shoulders = .2, .belly = -.14, .build = 1.46};
    p.add(matter::cloth, blob({who.at(-.8, .02), who.at(-1.14, .3), {-84, -120}, {-92, -44, corner}, {-50, -52}, {-6, -40}, {44, -52}, {68, -46, corner}, {60, -130}, who.at(1.1, .3),
                               who.at(.8, .02)}), across({-90, -200}, {70, -60}, {0x7a88b8, 0x2a3460, 0x0c1230}),
          folds({-10, -300}, .5, 290, 9, {0x060a20, .6}, {0xa8b8e8, .3}));
    const auto stands = [&](double side, Point knee, Point ankle, double way) {
        p.add(matter::cloth, leg(who.at(side * .46, 1), knee, ankle, 52), across(knee - Point{26, 60}, knee + Point{24, 40}, wool));
        shoe(p, ankle + Point{0, 4}, way, 42, hide);
        p.add(matter::hide, strand({knee + Point{0, 20}, ankle + Point{0, 6}}, 36, 30), across(knee - Point{18, 0}, knee + Point{18, 60}, hide));
        for (double t = .1; t < 1; t += .24)  // laced up to the knee
            p.mark(drawn(curve({between(knee + Point{-17, 20}, ankle + Point{-14, 0}, t), between(knee + Point{17, 20}, ankle + Point{14, 0}, t + .12)}), {0xf0d0a0, .9}, 2.6));
        for (int i = -2; i <= 2; ++i)
            lock(p, {.root = knee + Point{i * 8., 12}, .tip = knee + Point{i * 9., 36. - std::abs(i) * 3}, .halfWidth = 7, .rootColour = 0x7a5030, .tipColour = 0xd8b080});
    };
    stands(1, {30, -98}, {42, -20}, .6);
    stands(-1, {-44, -98}, {-42, -16}, 2.5);
    p.add(matter::cloth, blob({{who.at(-1, .84), corner}, who.at(-1.14, 1.06), {-76, -122, corner}, {-12, -112}, {46, -122, corner}, who.at(1.14, 1.06), {who.at(1, .84), corner}}),
          across({-76, -200}, {50, -116}, tunic), all({folds(who.at(0, .7), .8, 140, 8, alpha(tunic.deep, .7), alpha(tunic.light, .35)),
                                                        drawn(curve("-80,-128 -12,-118 50,-128"), 0xf0b840, 7)}));
    body(p, who);
    p.add(matter::cloth, who.covering(toTheThroat, 1.02, 1.05), along(who.at(-1, 0), who.at(1.1, .8), {{0, tunic.light}, {.4, tunic.body}, {1, tunic.deep}}),
          folds(who.at(.2, -.3), 1, 170, 7, alpha(tunic.deep, .6), alpha(tunic.light, .3)));
    p.add(matter::hide, strand({who.at(-1.05, .86), who.at(0, .9), who.at(1.05, .86)}, 15, 15), hide.body);
    p.add(matter::cast(metal::gold), disc(who.at(0, .9), 11));
    p.add(matter::gem, disc(who.at(0, .9), 5), 0xff4a2a);
    const Reach leans{.side = 1, .hand = {2.9, 3.2}, .grasp = Grasp::closed, .sleeve = .5, .flare = 1.1, .cloth = tunic, .cuff = 0xf0b840, .bones = 1.1},
            shields{.side = -1, .hand = {-1.4, 4.1}, .grasp = Grasp::closed, .sleeve = .5, .flare = 1.1, .cloth = tunic, .cuff = 0xf0b840, .bones = 1.1};
    const Hand hand = handOf(who, leans);
    axe(p, polar(hand.wrist, hand.angle, hand.length * .46));
    reach(p, who, leans);
    reach(p, who, shields);
    roundShield(p, handOf(who, shields).wrist + Point{-2, 26}, 42, 1);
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
