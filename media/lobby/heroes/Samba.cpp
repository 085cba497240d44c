// The two who lead the carnival.
#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Wings.h"
#include "media/parts/Wool.h"

namespace art::greeter {

void sambaDancer(Figure& p) {
    constexpr Hue gold{0xfff4b0, 0xffb828, 0x9a4a0c}, costume{0xff8ad0, 0xe0188c, 0x6a0850};
    constexpr Colour skin = 0xa8683c;
    Actor who{.face = {.centre = {-8, -306}, .size = 29, .skin = skin, .blush = 0xd05a3c, .lips = 0xc81c40, .iris = 0x6a3a14, .lidColour = 0x1498a8,
                       .eyeSize = .86, .skull = Skull::slender, .nose = Nose::broad, .chin = .14,
                       .mouth = 1.1, .mood = Mood::laughing, .turn = .2, .nod = -.1, .wing = 1.4},
              .hair = {hairHue::black, Cut::bun, .1}, .tilt = .12, .hips = {.8, 4}, .shoulders = .35, .belly = -.3, .build = 1.16};
    // A fan of plumes behind her, longest above.
    constexpr std::uint32_t plumes[][2] = {{0x8a0c6a, 0xff5ac0}, {0x0c6a9a, 0x4af0ff}, {0xa84a0c, 0xffd84a}};
    for (int i = 0; i < 15; ++i) {
        const double way = (i - 7) * .25 + .1, length = 150 - std::abs(i - 7) * 6.;
        feather(p, {who.at(0, .2), who.at(0, .2) + dial(way, length), 17, plumes[i % 3][0], plumes[i % 3][1], (i - 7) * 2.});
    }
    // Boots, under a skirt of feathers that reaches below the knee.
    const Point hip = who.at(0, 1);
    for (const auto& [knee, ankle] : {std::pair{Point{-12, -74}, Point{-20, -14}}, {{34, -78}, {40, -16}}}) {
        p.add(matter::silk, strand({knee, between(knee, ankle, .4), ankle}, 36, 24), across(knee - Point{20, 0}, knee + Point{24, 0}, gold));
        shoe(p, ankle, ankle.x < 0 ? 2.8 : .3, 34, gold);
    }
    p.add(matter::silk, blob({{who.at(-1, .9), corner}, hip + Point{-54, 40}, {hip + Point{-62, 78}, corner}, hip + Point{0, 88},
                              {hip + Point{62, 78}, corner}, hip + Point{54, 40}, {who.at(1, .9), corner}}),
          across(hip - Point{60, 0}, hip + Point{60, 0}, costume));
    for (int row = 2; row >= 0; --row)
        for (int i = -4; i <= 4; ++i) {
            const auto& [deep, light] = plumes[(row + i + 6) % 3];
            const Point root = hip + Point{i * (8. + row * 3), -14. + row * 24};
            feather(p, {root, root + Point{i * 5., 50. - std::abs(i)}, 12, deep, light, i * 1.});
        }
    body(p, who);
    p.add(matter::silk, who.covering(toTheThroat, 1.08, 1.06),
          across(who.at(-1, .2), who.at(1, .5), costume));
    p.add(matter::cast(metal::gold), strand({who.at(-1, .9), who.at(0, .98), who.at(1, .9)}, 15, 15));
    const Reach low{.side = -1, .hand = {-3.6, 1.7}, .turn = .5, .sleeve = .88, .cloth = costume, .cuff = gold.body};
    const Reach high{.side = 1, .hand = {3.5, -1.8}, .turn = -.3, .sleeve = .88, .cloth = costume, .cuff = gold.body};
    for (const Reach& way : {low, high}) {
        reach(p, who, way);
        const Point root = who.at(way.side * .6, .1);
        for (int i = 0; i < 5; ++i) feather(p, {root, root + dial(way.side * (.7 + i * .42), 40), 11, plumes[i % 3][0], plumes[i % 3][1]});
    }
    p.add(matter::cast(metal::gold), blob({{who.at(-1.2, -.09), corner}, who.at(0, -.07), {who.at(1.2, -.09), corner}, who.at(.66, .04), who.at(.8, .16),
                                           who.at(.46, .3), {who.at(0, .4), corner}, who.at(-.46, .3), who.at(-.8, .16), who.at(-.66, .04)}));
    for (const double x : {-.56, -.28, 0., .28, .56}) p.add(matter::gem, disc(who.at(x, .24 - x * x * .3), 5), 0x14d0e0);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        for (int i = -4; i <= 4; ++i)
            feather(p, {at(i * .14, -.9), at(i * .56, -3.1 + std::abs(i) * .22), 12, plumes[(i + 6) % 3][0], plumes[(i + 6) % 3][1], i * 1.5});
        p.add(matter::cast(metal::gold), blob({{at(-1.1, -.5), corner}, at(-.5, -.84), {at(0, -.6), corner}, at(.5, -.84), {at(1.1, -.5), corner},
                                               at(.9, -1.1), {at(0, -1.6), corner}, at(-.9, -1.1)}));
        p.add(matter::gem, leaf(at(0, -.72), at(0, -1.4), 7), 0xff2a8a);
        for (const double side : {-1., 1.}) {
            p.add(matter::gem, disc(at(side * .56, -.98), 5.4), 0x14d0e0);
            p.add(matter::cast(metal::gold), ring(at(side * 1.1, .6), 9, 5.6));
        }
    });
}

void sambaDrummer(Figure& p) {
    constexpr Hue vest{0x6affe8, 0x10a8a0, 0x064a5a}, trousers{0xffffff, 0xf4f0fa, 0xa09cc8};
    constexpr Colour skin = 0x8a5430;
    Actor who{.face = {.centre = {10, -306}, .size = 32, .skin = skin, .blush = 0xc8482c, .iris = 0x4a2810, .eyeSize = .88, .man = true,
                       .skull = Skull::square, .nose = Nose::broad, .mood = Mood::laughing,
                       .turn = -.2, .nod = -.4},
              .hair = {hairHue::black, Cut::cropped, .2}, .tilt = .2, .hips = {-.5, 3.5}, .shoulders = -.3, .belly = .3};
    for (const auto& [x, knee, ankle] : {std::tuple{-16., Point{-40, -90}, Point{-46, -20}}, {20., {44, -88}, {34, -20}}}) {
        p.add(matter::cloth, leg(who.at(0, 1) + Point{x, 0}, knee, ankle, 60), across({-60, 0}, {70, 0}, trousers));
        shoe(p, ankle, x < 0 ? pi - .1 : .1, 42, {0xff8a6a, 0xe0283c, 0x6a0820});
    }
    body(p, who);
    p.add(matter::cloth, who.covering({{-.6, .01, corner}, {0, .1, corner}, {.6, .01, corner}, {1.03, .14}}, 1.02, 1.04),
          across(who.at(-1, 0), who.at(1, .8), trousers));
    for (const double side : {-1., 1.})
        p.add(matter::silk, blob({{who.at(side * .3, -.01), corner}, who.at(side * .7, .02), {who.at(side * .78, .1), corner}, who.at(side * .84, .3),
                                  who.at(side * 1.04, .5), {who.at(side * 1.06, 1), corner},
                                  {who.at(side * .4, 1), corner}, who.at(side * .4, .5)}), across(who.at(-1, 0), who.at(1, .8), vest),
              drawn(curve({who.at(side * .4, .02), who.at(side * .5, .5), who.at(side * .48, 1)}), 0xffd84a, 6));
    // The drum hangs on a sash before his hips.
    ribbon(p, {who.at(-.8, .06), who.at(-.1, .5), who.at(.8, .86)}, 14, 0xff5ac0);
    const Point drum = who.at(-.2, 1.02);
    p.add(matter::lacquer(8), moved(blob("-66,-24 | 0,-10 66,-24 | 60,52 | 0,70 -60,52 |"), drum), across(drum - Point{60, 0}, drum + Point{70, 0},
            {0xffe06a, 0xff9a1c, 0x9a380c}), [&](cairo_t* c) {
        for (int i = -4; i < 4; ++i)
            drawn(curve({drum + Point{i * 16., -20}, {drum + Point{i * 16 + 8., 58}, corner}, drum + Point{i * 16 + 16., -20}}), white, 3)(c);
    });
    p.add(matter::cast(metal::gold), strand({drum + Point{-62, 50}, drum + Point{0, 68}, drum + Point{62, 50}}, 9, 9));
    p.add(matter::paper, oval(drum + Point{0, -24}, 66, 19), 0xfff8e8);
    p.add(matter::cast(metal::gold), drawn(oval(drum + Point{0, -24}, 66, 19), white, 7));
    const Reach strike{.side = -1, .hand = {-2.3, -2.2}, .grasp = Grasp::closed, .sleeve = .44, .cloth = vest, .cuff = 0xffd84a};
    const Reach rest{.side = 1, .hand = {2.1, 2.3}, .grasp = Grasp::closed, .sleeve = .44, .cloth = vest, .cuff = 0xffd84a};
    for (const Reach& way : {strike, rest}) {
        const Point grip = handOf(who, way).wrist + Point{0, way.side < 0 ? -16. : 8.};
        const Point end = way.side < 0 ? grip + Point{-26, -58} : grip + Point{-52, 14};
        p.add(matter::wood, wire({grip - (end - grip) * .3, end}, 7), 0xe0a860);
        p.add(matter::felt, disc(end, 13), 0xffffff);
        reach(p, who, way);
    }
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        for (const double side : {-1., 1.})
            tail(p, {at(side * .02, .42), at(side * .3, .4), at(side * .56, .5)}, 9, 2, hairHue::black);
        p.add(matter::cloth, blob({at(-1.14, -.5), at(-.5, -.76), at(.5, -.76), {at(1.14, -.5), corner}, at(1.1, -1.1), at(.6, -1.6), at(-.6, -1.6),
                                   at(-1.1, -1.1)}), across(at(-1, -1.6), at(1, -.6), {0xff9ad8, 0xf0288a, 0x7a0c50}));
        p.add(matter::cloth, blob({at(-1.2, -.44), at(-.5, -.72), at(.5, -.72), at(1.2, -.44), at(.6, -.56), at(-.6, -.56)}), 0xffd84a);
    });
}

}  // namespace art::greeter
