#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"

namespace art::greeter {

void challenger(Figure& p) {
    constexpr Hue jacket{0xffe890, 0xff9a1c, 0x9a380c}, jeans{0x9ac0ff, 0x2c5cc0, 0x10245c};
    Actor who{.face = {.centre = {4, -318}, .size = 31, .skin = 0xb87848, .iris = 0x5a3014, .eyeSize = .7, .man = true, .skull = Skull::square,
                       .nose = Nose::broad, .mood = Mood::laughing, .turn = .2, .nod = -.1},
              .hair = {hairHue::black, Cut::cropped, .2}, .tilt = -.1, .hips = {.3, 4.1}, .shoulders = .3, .belly = -.2, .build = 1.12};
    for (const auto& [x, knee, ankle] : {std::tuple{-18., Point{-32, -88}, Point{-34, -18}}, {18., {40, -90}, {52, -18}}}) {
        p.add(matter::cloth, leg(who.at(0, 1) + Point{x, 0}, knee, ankle, 58), across(knee - Point{40, 30}, knee + Point{40, 20}, jeans));
        shoe(p, ankle, x < 0 ? pi : 0, 40, {0xffffff, 0xf0f0f8, 0x8a8aa8});
    }
    body(p, who);
    p.add(matter::cloth, who.covering({{-.6, .02, corner}, {0, .2}, {.6, .02, corner}, {1, .1}}, 1.06, 1.06), across(who.at(-1, 0), who.at(1, 1), jacket),
          all({folds(who.at(0, -.3), 1, 200, 8, alpha(jacket.deep, .5), alpha(jacket.light, .4)), painted(star(who.at(0, .46), 5, 26, 12), white)}));
    for (const double side : {-1., 1.})
        reach(p, who, {.side = side, .hand = {side * (side < 0 ? 2.7 : 3.2), side < 0 ? -2.6 : -1.9}, .grasp = Grasp::closed, .sleeve = .9, .cloth = jacket,
                       .cuff = white});
    head(p, who, [&](cairo_t*) { beard(p, who.face, who.hair.hue, .05); });
}

// He points at himself.
void boaster(Figure& p) {
    constexpr Hue shirt{0x9affb0, 0x1ca860, 0x064a30}, jeans{0xd8c8a8, 0x8a6a44, 0x3a2818};
    constexpr Hue grey{0xffffff, 0xc8ccd8, 0x6a7088};
    Actor who{.face = {.centre = {0, -318}, .size = 31, .skin = 0xf4b890, .iris = 0x2a7ac8, .eyeSize = .7, .man = true, .skull = Skull::square,
                       .nose = Nose::hooked, .mood = Mood::laughing,
                       .turn = .2, .nod = -.2},
              .hair = {grey, Cut::cropped, -.3}, .tilt = .1, .hips = {-.3, 4.1}, .shoulders = -.2, .build = 1.15};
    for (const auto& [x, knee, ankle] : {std::tuple{-20., Point{-38, -88}, Point{-40, -18}}, {20., {30, -90}, {36, -18}}}) {
        p.add(matter::cloth, leg(who.at(0, 1) + Point{x, 0}, knee, ankle, 62), across(knee - Point{40, 30}, knee + Point{40, 20}, jeans));
        shoe(p, ankle, x < 0 ? pi : 0, 42, {0xff9a8a, 0xe0283c, 0x6a0820});
    }
    body(p, who);
    p.add(matter::cloth, who.covering({{-.6, .02, corner}, {0, .12}, {.6, .02, corner}, {1, .1}}, 1.06, 1.06), across(who.at(-1, 0), who.at(1, 1), shirt),
          folds(who.at(0, -.3), 1, 200, 8, alpha(shirt.deep, .5), alpha(shirt.light, .4)));
    reach(p, who, {.side = -1, .hand = {-3.1, -2}, .grasp = Grasp::closed, .sleeve = .9, .cloth = shirt, .cuff = white});
    reach(p, who, {.side = 1, .hand = {.9, 1.6}, .turn = .2, .sleeve = .9, .cloth = shirt, .cuff = white, .thumb = 1, .bones = .8});
    head(p, who, [&](cairo_t*) { moustache(p, who.face, grey); });
}

}  // namespace art::greeter
