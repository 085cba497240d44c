#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"

namespace art::greeter {

void jazzLady(Figure& p) {
    constexpr Hue gold{0xfff4b8, 0xf0b838, 0x8a4a10}, stole{0xffffff, 0xe8dce8, 0x9a84a0}, stocking{0xf8d8c0, 0xc88a74, 0x6a3440};
    constexpr Colour glove = 0xd81c40;
    Actor who{.face = {.centre = {8, -326}, .size = 23, .skin = 0xffcaa0, .lips = 0xd81c3c, .iris = 0x2a8a7a, .lidColour = 0x3a5a6a, .eyeSize = .9,
                       .skull = Skull::slender, .mood = Mood::laughing, .turn = .2, .nod = -.2, .wing = 1.5},
              .hair = {hairHue::black, Cut::bob, .3}, .tilt = .18, .hips = {-.9, 5.3}, .shoulders = .4, .belly = .35, .build = 1.3};
    for (int i = 0; i < 11; ++i)  // her stole runs around behind her
        feather(p, {who.at(-1.1 + i * .22, .34 + .1 * std::sin(i * .32)), who.at(-1.1 + i * .22, .34) + dial(-1.9 + i * .38, 40), 12, stole.deep, white});
    // Her weight is on one leg; the other crosses before it.
    for (const auto& [hip, knee, ankle, way] : {std::tuple{Point{-26, -170}, Point{-26, -92}, Point{-18, -18}, .5}, {{0, -168}, {8, -94}, {-44, -20}, 2.5}}) {
        p.add(matter::silk, leg(hip, knee, ankle, 40), across(knee - Point{18, 10}, knee + Point{20, 10}, stocking));
        shoe(p, ankle, way, 29, {0xff8a9a, 0xc8183c, 0x5a0820});
        p.add(matter::wax, wire({ankle + Point{-8, -4}, ankle + Point{8, -3}}, 4), 0xc8183c);
    }
    body(p, who);
    const Drawing sequins = [&](cairo_t* c) {
        for (int i = 0; i < 900; ++i) {
            const Point at = who.at(std::fmod(i * .618, 2) - 1, std::fmod(i * .7548, 1.3));
            painted(disc(at, 1 + i % 3 * .3), i % 3 ? alpha(gold.light, .8) : alpha(gold.deep, .6))(c);
        }
    };
    p.add(matter::silk, who.covering(toTheThroat, 1.1, 1.05, {{28, -130}, {36, -96, corner}, {-4, -88}, {-52, -98, corner}, {-52, -132}}),
          across(who.at(-1, .2), {40, -100}, gold), all({sequins, folds(who.at(0, .7), .5, 250, 9, alpha(gold.deep, .5), {0xffffff, .35})}));
    for (const double y : {-142., -118., -94.})  // fringes swing after her hips
        for (int i = -11; i <= 11; ++i) {
            const Point root{i * 3.6 - 9, y - i * i * .03};
            p.mark(drawn(curve({root, root + Point{3 + i * .35, 14}, root + Point{13 + i * .7, 29}}), i % 3 ? gold.body : gold.light, 2.6));
        }
    p.add(matter::silk, strand({who.at(-1.04, .9), who.at(0, 1), who.at(1.04, .92)}, 9, 9), 0xc8183c);
    bow(p, who.at(.7, .97), 11, 0xd81c40);
    for (const Point at : placesAlong({who.at(-.5, .03), who.at(-.3, .2), who.at(0, .5), who.at(.3, .2), who.at(.5, .03)}, 7)) pearl(p, at, 3);
    reach(p, who, {.side = -1, .hand = {-2.2, 5}, .turn = -.6, .sleeve = .4, .cloth = gold, .thumb = -1, .glove = glove, .bones = 1.22});
    const Reach toast{.side = 1, .hand = {3, -1.7}, .grasp = Grasp::closed, .sleeve = .4, .cloth = gold, .glove = glove, .bones = 1.2};
    const Hand hand = handOf(who, toast);
    const Point grip = polar(hand.wrist, hand.angle, hand.length * .5);
    coupe(p, grip + Point{-8, 10});
    reach(p, who, toast);
    for (int i = 0; i < 7; ++i) feather(p, {who.shoulder(-1) + Point{-8, 8}, who.shoulder(-1) + dial(-2.5 + i * .3, 34), 10, stole.deep, white});
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        feather(p, {at(-.7, -.8), at(-1.1, -3.1), 11, 0x8a0c28, 0xff5a70, -8});
        feather(p, {at(-.7, -.8), at(-.4, -2.8), 9, 0xa0102c, 0xff8a90, 6});
        p.add(matter::cast(metal::gold), strand({at(-1.08, -.62), at(-.5, -.8), at(.3, -.84), at(1.04, -.66)}, 7, 7));
        p.add(matter::gem, oval(at(-.66, -.84), 6.5, 7.5), 0x14c8a0);
    });
}

}  // namespace art::greeter
