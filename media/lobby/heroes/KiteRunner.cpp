#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Plants.h"
#include "media/parts/Strides.h"

namespace art::greeter {

// She runs after her kite, whose string goes through her raised fist at 75,-340 from the reel in her other hand.
void kiteRunner(Figure& p) {
    constexpr Hue blouse{0xff8a80, 0xe8304c, 0x7a0c34}, sarong{0x7ab8ff, 0x2458c0, 0x0c1c5c}, straw{0xfff4c0, 0xf0c460, 0xa0641c}, strap{0xd89a5c, 0x8a4a1c, 0x4a200c},
        trousers{0x8af0c0, 0x14906c, 0x053c34};
    const Actor who{.face = {.centre = {10, -330}, .size = 25, .skin = 0xe0a070, .lips = 0xd02848, .iris = 0x5a3418, .eyeSize = .9, .skull = Skull::slender,
                             .nose = Nose::straight, .mood = Mood::laughing, .turn = .3, .nod = -.2},
                    .hair = {hairHue::black, Cut::bun, .2}, .tilt = .1, .hips = {-1.4, 4.5}, .shoulders = -.2, .belly = .3, .build = 1.24};
    // Her hat of straw flies on its string.
    const Point hat = who.at(-1, .02) + Point{-50, -18};
    p.mark(drawn(curve({who.at(-.3, -.04), between(who.at(-.3, 0), hat, .6) + Point{0, 12}, hat}), 0x8a4a1c, 2));
    p.add(matter::cloth, oval(hat, 40, 27, -.5), lit(hat - Point{6, 6}, 44, straw), [&](cairo_t* c) {
        for (double r = 8; r < 42; r += 8) drawn(oval(hat, r, r * .68, -.5), {0x8a5418, .5}, 1.4)(c);
    });
    stride(p, who, {-1, {-4.5, 8.5}, 2.1, 1, 1.75}, trousers, strap);
    stride(p, who, {1, {2.6, 10.5}, -.3, 1, 1.75}, trousers, strap);
    // A short batik wrap over her trousers.
    p.add(matter::cloth, blob({{who.at(-1, .9), corner}, {-70, -164}, {-104, -142}, {-120, -118, corner}, {-84, -104}, {-48, -112}, {-10, -98}, {34, -116, corner}, {34, -150}, {who.at(1, .9), corner}}),
          across({-90, -190}, {40, -90}, sarong), all({[&](cairo_t* c) {
        for (int row = 0; row < 7; ++row)
            for (int i = 0; i < 9; ++i) {
                const Point at{-122. + i * 20 + row % 2 * 10, -196. + row * 17};
                drawn(star(at, 4, 6, 2.4), {0xffd880, .75}, 1.8)(c);
            }
        drawn(curve("-122,-124 -84,-110 -48,-118 -10,-104 36,-122"), 0xffc83a, 5)(c);
    }, folds(who.at(.5, .8), .9, 170, 7, alpha(sarong.deep, .7), alpha(sarong.light, .35))}));
    body(p, who);
    p.add(matter::cloth, who.covering(toTheThroat, 1.16, 1.07),
          along(who.at(-1, 0), who.at(1, .8), {{0, mix(blouse.body, blouse.light, .6)}, {.5, blouse.body}, {1, blouse.deep}}),
          all({folds(who.at(.3, -.4), 1, 190, 8, alpha(blouse.deep, .45), alpha(blouse.light, .16)),
               drawn(curve({who.at(.04, 0), who.at(.08, .6), who.at(.04, 1.2)}), 0xffd060, 4)}));
    ribbon(p, {who.at(-1.04, .84), who.at(0, .9), who.at(1.04, .84)}, 14, 0xffc83a);
    const Reach reel{.side = -1, .hand = {-2.9, 2.6}, .grasp = Grasp::closed, .sleeve = .64, .flare = 1.2, .cloth = blouse, .cuff = 0xffd880, .bones = 1.14},
            line{.side = 1, .hand = {3, -1.5}, .grasp = Grasp::closed, .sleeve = .64, .flare = 1.2, .cloth = blouse, .cuff = 0xffd880, .bones = 1.14};
    const Point wound = gripOf(who, reel), grip = gripOf(who, line);
    p.mark(drawn(curve({wound, between(wound, grip, .5) + Point{0, 12}, grip}), 0xfff4d8, 1.8));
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
