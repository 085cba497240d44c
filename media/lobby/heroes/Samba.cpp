// The two who lead the carnival.
#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Cloth.h"
#include "media/parts/Wings.h"
#include "media/parts/Wool.h"

namespace art::greeter {

void sambaDancer(Figure& p) {
    constexpr Hue gold{0xfff4b0, 0xffb828, 0x9a4a0c};
    constexpr Colour skin = 0xa8683c;
    Actor who{.face = {.centre = {-8, -300}, .size = 30, .skin = skin, .blush = 0xe05a3c, .lips = 0xe01c48, .iris = 0x6a3a14, .lidColour = 0x14b8c8,
                       .eyeSize = 1.12, .skull = Skull::heart, .nose = Nose::broad,
                       .mouth = 1.1, .mood = Mood::laughing, .turn = .2, .nod = -.2, .wing = 1.8},
              .hair = {hairHue::black, Cut::bun, .1}, .tilt = .16, .hips = {1.1, 3.6}, .shoulders = .45, .belly = -.5, .build = 1.02};
    // A fan of plumes behind her, longest above.
    constexpr std::uint32_t plumes[][2] = {{0x8a0c6a, 0xff5ac0}, {0x0c6a9a, 0x4af0ff}, {0xa84a0c, 0xffd84a}};
    for (int i = 0; i < 15; ++i) {
        const double way = (i - 7) * .25 + .1, length = 150 - std::abs(i - 7) * 6.;
        feather(p, {who.at(0, .2), who.at(0, .2) + dial(way, length), 17, plumes[i % 3][0], plumes[i % 3][1], (i - 7) * 2.});
    }
    const Point hip = who.at(0, 1.06);
    for (const auto& [x, knee, ankle] : {std::tuple{-14., Point{-14, -78}, Point{-22, -16}}, {18., {52, -92}, {28, -30}}}) {
        p.add(matter::skin, leg(hip + Point{x, 0}, knee, ankle, 46), across(knee + Point{-30, 0}, knee + Point{30, 10}, {mix(skin, white, .3), skin,
                skin * .7}));
        for (int i = -3; i <= 3; ++i) feather(p, {between(knee, ankle, .6) + Point{i * 3., 0}, ankle + Point{i * 8., 6}, 7, 0xa84a0c, 0xffd84a});
        shoe(p, ankle + Point{0, 6}, x < 0 ? 2.5 : .8, 32, gold);
    }
    for (int i = -5; i <= 5; ++i)
        feather(p, {hip + Point{i * 6., -12}, hip + Point{i * 15., 44 - std::abs(i) * 3.}, 10, plumes[std::abs(i) % 2][0], plumes[std::abs(i) % 2][1], i * 1.});
    body(p, who);
    p.add(matter::silk, who.covering({{-1, .84, corner}, {0, .98}, {1, .84, corner}}, 1.1, 1.04), across(who.at(-1, .8), who.at(1, 1), gold));
    for (const double side : {-1., 1.}) {
        p.add(matter::silk, blob({{who.at(side * .04, .34), corner}, who.at(side * .5, .17), who.at(side * .98, .3), who.at(side * .8, .45),
                                  who.at(side * .3, .46)}), across(who.at(-1, .2), who.at(1, .5), gold));
        p.add(matter::gem, disc(who.at(side * .52, .33), 8), 0xff2a8a);
        p.mark(drawn(curve({who.at(side * .5, .2), who.at(side * .4, .0)}), gold.body, 4));
    }
    for (double x = -.9; x < 1; x += .22) p.add(matter::gem, disc(who.at(x, .92 + (1 - x * x) * .05), 5), int(x * 10) % 2 ? 0x14d0e0u : 0xff2a8au);
    reach(p, who, {.side = -1, .hand = {-3.6, 1.7}, .turn = .7});
    reach(p, who, {.side = 1, .hand = {3.5, -2}, .turn = -.3});
    for (const double side : {-1., 1.}) {
        const Bend arms = bones(who, side < 0 ? Reach{.side = -1, .hand = {-3.6, 1.7}} : Reach{.side = 1, .hand = {3.5, -2}});
        const double way = angleOf(arms.elbow, arms.wrist) + pi / 2;
        for (const double t : {.74, .86})
            p.add(matter::cast(metal::gold), wire({polar(between(arms.elbow, arms.wrist, t), way, 9), polar(between(arms.elbow, arms.wrist, t), way, -9)}, 6));
        for (int i = 0; i < 5; ++i)
            feather(p, {who.shoulder(side), who.shoulder(side) + dial(side * (.5 + i * .4), 32), 9, plumes[i % 3][0], plumes[i % 3][1]});
    }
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
    Actor who{.face = {.centre = {10, -306}, .size = 32, .skin = skin, .blush = 0xc8482c, .iris = 0x4a2810, .eyeSize = 1.1, .man = true,
                       .skull = Skull::square, .nose = Nose::broad, .mood = Mood::laughing,
                       .turn = -.2, .nod = -.4},
              .hair = {hairHue::black, Cut::cropped, .2}, .tilt = .2, .hips = {-.5, 3.5}, .shoulders = -.3, .belly = .3};
    for (const auto& [x, knee, ankle] : {std::tuple{-16., Point{-40, -90}, Point{-46, -20}}, {20., {44, -88}, {34, -20}}}) {
        p.add(matter::cloth, leg(who.at(0, 1) + Point{x, 0}, knee, ankle, 60), across({-60, 0}, {70, 0}, trousers));
        shoe(p, ankle, x < 0 ? pi - .1 : .1, 42, {0xff8a6a, 0xe0283c, 0x6a0820});
    }
    body(p, who);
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
    const Reach strike{.side = -1, .hand = {-2.3, -2.2}, .grasp = Grasp::closed}, rest{.side = 1, .hand = {2.1, 2.3}, .grasp = Grasp::closed};
    for (const Reach& way : {strike, rest}) {
        const Point grip = handOf(who, way).wrist + Point{0, way.side < 0 ? -16. : 8.};
        const Point end = way.side < 0 ? grip + Point{-26, -58} : grip + Point{-52, 14};
        p.add(matter::wood, wire({grip - (end - grip) * .3, end}, 7), 0xe0a860);
        p.add(matter::felt, disc(end, 13), 0xffffff);
        reach(p, who, way);
    }
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return Node(onHead(who.face, x, y)); };
        p.add(matter::cloth, blob({at(-1.14, -.5), at(-.5, -.76), at(.5, -.76), {at(1.14, -.5), corner}, at(1.1, -1.1), at(.6, -1.6), at(-.6, -1.6),
                                   at(-1.1, -1.1)}), across(at(-1, -1.6), at(1, -.6), {0xff9ad8, 0xf0288a, 0x7a0c50}));
        p.add(matter::cloth, blob({at(-1.2, -.44), at(-.5, -.72), at(.5, -.72), at(1.2, -.44), at(.6, -.56), at(-.6, -.56)}), 0xffd84a);
    });
}

}  // namespace art::greeter
