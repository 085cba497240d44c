#include "media/lobby/heroes/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"

namespace art::greeter {

// She has found a pearl that shines.
void mermaid(Figure& p) {
    constexpr Hue tail{0xb8ffe8, 0x18b8b0, 0x0c3c8a}, fin{0xffd0f0, 0xf06ad8, 0x5a2cb0};
    const Hue violet{0xffc0f4, 0xc850d0, 0x5a1c8a};
    Actor who{.face = {.centre = {-14, -296}, .size = 31, .skin = 0xffceb0, .blush = 0xff6a80, .lips = 0xe83068, .iris = 0x14b0a8, .lidColour = 0xb060d0,
                       .eyeSize = 1.12, .smile = .95, .skull = Skull::heart,
                       .nose = Nose::snub, .turn = .2, .nod = .05, .gaze = {.1, .1}, .wing = 1.6},
              .hair = {violet, Cut::bun, -.2}, .tilt = .14, .hips = {-.8, 3.6}, .shoulders = .2, .belly = -.4, .build = .98};
    const Point crown = who.face.centre;
    for (const Line& lock : {Line{crown + Point{-10, -36}, crown + Point{-46, -54}, crown + Point{-86, -40}, crown + Point{-116, -66}},
                             {crown + Point{-16, -24}, crown + Point{-52, -22}, crown + Point{-84, 8}, crown + Point{-122, -8}},
                             {crown + Point{-16, -8}, crown + Point{-44, 16}, crown + Point{-66, 60}, crown + Point{-106, 62}},
                                 {crown + Point{-8, 8}, crown + Point{-30, 44}, crown + Point{-38, 92}, crown + Point{-74, 116}}})
        art::tail(p, lock, 40, 2, violet);
    body(p, who);
    // One long S from her waist to the fin.
    const Point waist = who.at(0, .8);
    const Line spine{waist, waist + Point{14, 34}, {26, -104}, {6, -56}, {-40, -34}, {-82, -50}};
    for (const auto& [way, length] : {std::pair{-2.5, 66.}, {-.55, 74.}, {-1.9, 60.}, {-1.1, 62.}})
        p.add(matter::petal, leaf({-78, -48}, Point{-78, -48} + dial(way, length), 19, way < -1.5 ? 12 : -12),
              along({-78, -48}, Point{-78, -48} + dial(way, length), {0x5a2cb0, 0xf06ad8, 0xffe0f8}),
              drawn(curve({{-78, -48}, Point{-78, -48} + dial(way, length * .9)}), {0xffffff, .5}, 1.4));
    p.add(matter::silk, together({strand(spine, 66, 17), oval(waist + Point{4, 19}, 43, 33)}), across({-50, -200}, {60, -30}, tail),
          scales({-90, -210}, {80, -20}, 13, pi / 2, [&](Point at) { return mix(mix(tail.light, tail.body, .5), at.x > 10 ? tail.deep : tail.body, .5); }));
    p.add(matter::petal, leaf({38, -116}, {86, -84}, 15, 8), across({38, -116}, {86, -84}, fin));
    const Reach left{.side = -1, .hand = {1.1, 2.5}, .turn = -.3, .thumb = -1}, right{.side = 1, .hand = {2.7, .45}, .turn = .7, .thumb = 1, .bones = .84};
    for (const double side : {-1., 1.}) {  // two shells
        const Point at = who.at(side * .5, .36);
        p.add(matter::pearl, moved(blob("-17,-6 | -8,-17 0,-19 8,-17 17,-6 | 12,8 0,15 -12,8"), at), across(at - Point{16, 16}, at + Point{16, 16}, fin),
              [&](cairo_t* c) {
            for (int i = -2; i <= 2; ++i) drawn(curve({at + Point{0, 14}, at + Point{i * 8., -16}}), alpha(fin.deep, .5), 1.6)(c);
        });
    }
    for (const Point at : placesAlong({who.at(-1, .84), who.at(0, .96), who.at(1, .84)}, 9)) pearl(p, at, 4.4);
    reach(p, who, right);
    const Point treasure = who.neck() + Point{2.5, 1.5} * who.u();
    p.lamp(treasure, 84, {0xffdcc8, .34});
    p.add(matter::pearl, disc(treasure, 29), around(treasure - Point{9, 10}, 44, {0xffffff, 0xffe8f0, 0xd890c0}));
    reach(p, who, left);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return onHead(who.face, x, y); };
        p.add(matter::wax, star(at(-.6, -1.1), 5, 17, 8, .3), 0xff8a4a);
        pearl(p, at(-.6, -1.1), 4);
        blossom(p, at(-1.05, -.7), 10, 0xffffff);
    });
}

}  // namespace art::greeter
