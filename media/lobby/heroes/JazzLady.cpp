#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"

namespace art::greeter {

void jazzLady(Figure& p) {
    constexpr Hue gold{0xfff4b8, 0xf0b838, 0x8a4a10}, stole{0xffffff, 0xe8dce8, 0x9a84a0};
    constexpr Colour glove = 0xd81c40;
    Actor who{.face = {.centre = {10, -318}, .size = 29, .skin = 0xffcaa0, .lips = 0xd81c3c, .iris = 0x2a8a7a, .lidColour = 0x3a5a6a, .eyeSize = .9,
                       .skull = Skull::slender, .mood = Mood::laughing,
                       .turn = .2, .nod = -.3, .wing = 1.5},
              .hair = {hairHue::black, Cut::bob, .3}, .tilt = .2, .hips = {-.9, 4.2}, .shoulders = .4, .belly = .35, .build = 1};
    for (const auto& [root, way] : {std::pair{who.at(-1.1, .3), -1.}, {who.at(1.2, .5), 1.}})  // her stole slips from a shoulder
        for (int i = 0; i < 8; ++i) feather(p, {root + Point{0, i * 4.}, root + dial(way * (1 + i * .24), 52), 14, stole.deep, white});
    for (const double side : {-1., 1.}) shoe(p, {side * 20 - 6, -6}, side < 0 ? 2.7 : .4, 32, gold);
    body(p, who);
    const Drawing sequins = [&](cairo_t* c) {
        for (int i = 0; i < 900; ++i) {
            const Point at = who.at(std::fmod(i * .618, 2) - 1, std::fmod(i * .7548, 1.1));
            painted(disc(at, 1 + i % 3 * .3), i % 3 ? alpha(gold.light, .8) : alpha(gold.deep, .6))(c);
        }
    };
    p.add(matter::silk, who.covering(toTheThroat, 1.2, 1.04, {{34, -90}, {38, -20, corner},
            {-52, -20, corner}, {-58, -90}}),
          across(who.at(-1, .2), {50, -40}, gold), all({sequins, folds(who.at(0, .7), .5, 250, 9, alpha(gold.deep, .5), {0xffffff, .35})}));
    for (const double y : {-104., -66., -30.})  // fringes that swing
        for (int i = -12; i <= 12; ++i) {
            const Point root{i * 3.8 - 9, y + i * i * -.02};
            p.mark(drawn(curve({root, root + Point{3 + i * .3, 18}, root + Point{9 + i * .5, 35}}), i % 3 ? gold.body : gold.light, 2.4));
        }
    for (const Point at : placesAlong({who.at(-.5, .03), who.at(-.3, .2), who.at(0, .46), who.at(.3, .2), who.at(.5, .03)}, 8)) pearl(p, at, 3.4);
    reach(p, who, {.side = -1, .hand = {-1.7, 4.1}, .turn = -.6, .sleeve = .4, .cloth = gold, .thumb = -1, .glove = glove});
    const Reach toast{.side = 1, .hand = {3, -1.9}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gold, .glove = glove};
    reach(p, who, toast);
    coupe(p, handOf(who, toast).wrist);
    for (int i = 0; i < 9; ++i) feather(p, {who.shoulder(-1) + Point{-10, 6}, who.shoulder(-1) + dial(-2.5 + i * .3, 44), 11, stole.deep, white});
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        feather(p, {at(-.7, -.8), at(-1.1, -3.1), 13, 0x8a0c28, 0xff5a70, -8});
        feather(p, {at(-.7, -.8), at(-.4, -2.8), 11, 0xa0102c, 0xff8a90, 6});
        p.add(matter::cast(metal::gold), strand({at(-1.08, -.62), at(-.5, -.8), at(.3, -.84), at(1.04, -.66)}, 9, 9));
        p.add(matter::gem, oval(at(-.66, -.84), 8, 9), 0x14c8a0);
    });
}

}  // namespace art::greeter
