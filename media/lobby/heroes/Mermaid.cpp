#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"

namespace art::greeter {

// She has found a pearl that shines.
void mermaid(Figure& p) {
    constexpr Hue tail{0xb8ffe8, 0x18b8b0, 0x0c3c8a}, fin{0xffd0f0, 0xf06ad8, 0x5a2cb0}, robe{0xe8b0ff, 0x8a48c8, 0x3c1c80};
    const Hue violet{0xffc0f4, 0xc850d0, 0x5a1c8a};
    Actor who{.face = {.centre = {-14, -296}, .size = 25, .skin = 0xffceb0, .blush = 0xf08080, .lips = 0xc82858, .iris = 0x148c90, .lidColour = 0x9a60b8,
                       .eyeSize = .86, .smile = .7, .skull = Skull::slender,
                       .nose = Nose::straight, .chin = .14, .turn = .2, .nod = .05, .gaze = {.1, .1}, .wing = 1.3},
              .hair = {violet, Cut::bun, -.2}, .tilt = .1, .hips = {-.7, 4.6}, .shoulders = .24, .belly = -.3, .build = 1.3};
    const Point crown = who.face.centre;
    for (const double off : {-14., 14., 0.})  // one wave in the current
        art::tail(p, {crown + Point{-8, -30 + off * .4}, crown + Point{-44, -32 + off}, crown + Point{-66, 16 + off * .8}, crown + Point{-62, 62 + off * .5},
                      crown + Point{-94, 104 + off * .2}}, 44, 3, violet);
    body(p, who);
    // A queen's robe of scales, closed up to the throat.
    p.add(matter::silk, who.covering(toTheThroat, .9, 1.04),
          across(who.at(-1, .2), who.at(1, .5), robe),
          scales(who.at(-1.3, -.2), who.at(1.3, 1.1), 12, pi / 2,
                 [&](Point at) { return mix(robe.light, at.x > who.at(.2, .4).x ? robe.deep : robe.body, .6); }));
    // One long S from her waist to the fin.
    const Point waist = who.at(0, .8);
    const Line spine{waist, waist + Point{14, 34}, {26, -104}, {10, -54}, {-26, -30}, {-58, -40}};
    for (const auto& [way, length] : {std::pair{-2.4, 58.}, {-.55, 66.}, {-1.9, 54.}, {-1.1, 56.}})
        p.add(matter::petal, leaf({-54, -38}, Point{-54, -38} + dial(way, length), 19, way < -1.5 ? 12 : -12),
              along({-54, -38}, Point{-54, -38} + dial(way, length), {0x5a2cb0, 0xf06ad8, 0xffe0f8}),
              drawn(curve({{-54, -38}, Point{-54, -38} + dial(way, length * .9)}), {0xffffff, .5}, 1.4));
    p.add(matter::silk, together({strand(spine, 66, 17), oval(waist + Point{4, 19}, 43, 33)}), across({-50, -200}, {60, -30}, tail),
          scales({-90, -210}, {80, -20}, 13, pi / 2, [&](Point at) { return mix(mix(tail.light, tail.body, .5), at.x > 10 ? tail.deep : tail.body, .5); }));
    const Reach hip{.side = -1, .hand = {-2.3, 3.5}, .turn = -1, .sleeve = .86, .cloth = robe, .cuff = fin.light, .thumb = -1, .bones = 1.1};
    const Reach holding{.side = 1, .hand = {3.2, .9}, .turn = .7, .sleeve = .86, .cloth = robe, .cuff = fin.light, .thumb = -1, .bones = 1.1};
    for (const Point at : placesAlong({who.at(-1, .84), who.at(0, .96), who.at(1, .84)}, 9)) pearl(p, at, 4.4);
    reach(p, who, hip);
    const Hand palm = handOf(who, holding);
    const Point treasure = polar(palm.wrist, palm.angle, palm.length * .62) - Point{0, 30};  // it lies on her hand
    p.lamp(treasure, 84, {0xffdcc8, .34});
    p.add(matter::pearl, disc(treasure, 28), around(treasure - Point{9, 10}, 44, {0xffffff, 0xffe8f0, 0xd890c0}));
    reach(p, who, holding);
    for (const double side : {-1., 1.})
        for (const double way : {2.5, 1.9, 1.3}) {
            const Point root = who.at(side * .56, .06), tip = root + dial(side * way, 36);
            p.add(matter::petal, leaf(root, tip, 11), along(root, tip, {{0, fin.deep}, {.5, fin.body}, {1, fin.light}}));
        }
    for (const Point at : placesAlong({who.at(-.6, .06), who.at(0, .26), who.at(.6, .06)}, 9)) pearl(p, at, 4.4);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return onHead(who.face, x, y); };
        p.add(matter::wax, star(at(-.6, -1.1), 5, 17, 8, .3), 0xff8a4a);
        pearl(p, at(-.6, -1.1), 4);
        blossom(p, at(-1.05, -.7), 10, 0xffffff);
    });
}

}  // namespace art::greeter
