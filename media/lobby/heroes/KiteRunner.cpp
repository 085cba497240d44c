#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"

namespace art::greeter {

// She leans against the pull of her kite, whose string runs through her raised fist at 52,-337 from the reel at her hip.
void kiteRunner(Figure& p) {
    constexpr Hue blouse{0xff8a80, 0xe8304c, 0x7a0c34}, sarong{0x7ab8ff, 0x2458c0, 0x0c1c5c}, straw{0xfff4c0, 0xf0c460, 0xa0641c}, strap{0xd89a5c, 0x8a4a1c, 0x4a200c};
    constexpr Colour skin = 0xe0a070;
    const Actor who{.face = {.centre = {-14, -334}, .size = 24, .skin = skin, .lips = 0xd02848, .iris = 0x5a3418, .eyeSize = .9, .skull = Skull::slender,
                             .nose = Nose::straight, .mood = Mood::laughing, .turn = .3, .nod = -.2},
                    .hair = {hairHue::black, Cut::bun, .2}, .tilt = .1, .hips = {.5, 4.8}, .shoulders = -.3, .belly = .1, .build = 1.24};
    // A hat of straw on her back, hanging from its string.
    p.add(matter::cloth, oval(who.at(-.6, .08), 46, 34, -.5), lit(who.at(-.7, .08), 50, straw), [&](cairo_t* c) {
        for (double r = 8; r < 48; r += 8) drawn(oval(who.at(-.6, .08), r, r * .74, -.5), {0x8a5418, .5}, 1.4)(c);
    });
    const auto stands = [&](Point knee, Point ankle, double way) {
        shoe(p, ankle + Point{0, 5}, way, 36, strap);
        p.add(matter::skin, leg(who.at(0, 1.1), knee, ankle, 40), across(knee - Point{20, 0}, knee + Point{20, 60}, {mix(skin, white, .25), skin, skin * .76}));
        p.add(matter::wax, strand({ankle + Point{-11, 0}, ankle + Point{0, 4}, ankle + Point{11, 0}}, 6, 6), strap.body);
    };
    stands({52, -98}, {66, -18}, .5);
    stands({-6, -98}, {-14, -14}, 2.6);
    // A batik wrap to below her knees.
    p.add(matter::cloth, blob({{who.at(-1, .9), corner}, who.at(-1.12, 1.1), {-30, -110}, {-34, -56, corner}, {16, -46}, {76, -60, corner}, {62, -112}, who.at(1.14, 1.1),
                               {who.at(1, .9), corner}}), across({-30, -190}, {70, -60}, sarong), all({[&](cairo_t* c) {
        for (int row = 0; row < 8; ++row)
            for (int i = 0; i < 7; ++i) {
                const Point at{-40. + i * 20 + row % 2 * 10, -196. + row * 19};
                drawn(star(at, 4, 6, 2.4), {0xffd880, .75}, 1.8)(c);
            }
        drawn(curve("-36,-66 16,-56 78,-70"), 0xffc83a, 5)(c);
    }, folds(who.at(.5, .9), .6, 170, 6, alpha(sarong.deep, .7), alpha(sarong.light, .35))}));
    p.add(matter::cloth, disc(who.shoulder(-1), who.armWidth() * .66), mix(blouse.body, blouse.light, .6));  // hides the hat behind her shoulder
    body(p, who);
    p.add(matter::cloth, who.covering(toTheThroat, 1.16, 1.07),
          along(who.at(-1, 0), who.at(1, .8), {{0, mix(blouse.body, blouse.light, .6)}, {.5, blouse.body}, {1, blouse.deep}}),
          all({folds(who.at(.3, -.4), 1, 190, 8, alpha(blouse.deep, .45), alpha(blouse.light, .16)),
               drawn(curve({who.at(.04, 0), who.at(.08, .6), who.at(.04, 1.2)}), 0xffd060, 4)}));
    ribbon(p, {who.at(-1.04, .84), who.at(0, .9), who.at(1.04, .84)}, 14, 0xffc83a);
    const Reach reel{.side = -1, .hand = {.3, 3.5}, .grasp = Grasp::closed, .sleeve = .64, .flare = 1.2, .cloth = blouse, .cuff = 0xffd880, .bones = 1.14},
            line{.side = 1, .hand = {3.1, -1.2}, .grasp = Grasp::closed, .sleeve = .64, .flare = 1.2, .cloth = blouse, .cuff = 0xffd880, .bones = 1.14};
    const Point wound = handOf(who, reel).wrist + Point{16, -2}, grip = handOf(who, line).wrist + Point{6, -12};
    p.mark(drawn(curve({wound, between(wound, grip, .5) + Point{8, 4}, grip}), 0xfff4d8, 1.8));
    p.add(matter::wood, wire({wound + Point{-6, 30}, wound + Point{8, -32}}, 9), 0xc88a48);
    p.add(matter::cloth, strand({wound + Point{-3, 17}, wound + Point{4, -18}}, 27, 27), 0xfff0d0, [&](cairo_t* c) {
        for (double y = -20; y < 22; y += 4) drawn(curve({wound + Point{-20, y + 3}, wound + Point{20, y - 3}}), {0xb07a3c, .7}, 1.2)(c);
    });
    reach(p, who, reel);
    reach(p, who, line);
    head(p, who, [&](cairo_t*) {
        for (const double side : {-1., 1.}) p.add(matter::cast(metal::gold), disc(onHead(who.face, side * 1.06, .42), 4.4));
        blossom(p, onHead(who.face, -.7, -.9), 9, 0xfff4e0);
    });
}

}  // namespace art::greeter
