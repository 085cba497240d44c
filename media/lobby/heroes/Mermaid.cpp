/*
 * Draws a mermaid who lifts a glowing pearl over her head. An Actor supplies the positions for
 * body, robe, arms and jewels, so most parts follow when her pose changes. Hair and fin are added
 * before what covers their roots, the pearl before the hands that hold it, and the head last.
 */
#include "media/parts/Actor.h"
#include "media/lobby/heroes/heroes.h"
#include "media/parts/Gems.h"
#include "media/parts/Plants.h"
#include "media/parts/Scales.h"

namespace art::greeter {

// She has found a pearl that shines, and lifts it up.
void mermaid(Figure& p) {
    // The local name `tail` hides the drawing function of that name, which is why the hair below
    // is drawn with art::tail.
    constexpr Hue tail{0xffc8f8, 0xb84ae0, 0x4a1c98}, fin{0xffd0f0, 0xf06ad8, 0x5a2cb0}, robe{0xb8ffe8, 0x18b8b0, 0x0c3c8a};
    const Hue violet{0xffc0f4, 0xc850d0, 0x5a1c8a};
    Actor who{.face = {.centre = {-26, -284}, .size = 25, .skin = 0xffceb0, .blush = 0xf08080, .lips = 0xc82858, .iris = 0x148c90, .lidColour = 0x9a60b8,
                       .eyeSize = .86, .smile = .7, .skull = Skull::slender,
                       .nose = Nose::straight, .chin = .16, .mood = Mood::laughing, .turn = .24, .nod = -.14, .wing = 1.3},
              .hair = {violet, Cut::bun, -.2}, .tilt = -.12, .hips = {1.1, 4.7}, .shoulders = -.3, .belly = -.6, .build = 1.3};
    const Point crown = who.face.centre;
    // The middle lock comes last and lies over the two outer ones. All three precede the body, so
    // the hair falls behind her.
    for (const double off : {-14., 14., 0.})  // one wave in the current
        art::tail(p, {crown + Point{-8, -30 + off * .4}, crown + Point{-46, -40 + off}, crown + Point{-74, -4 + off}, crown + Point{-70, 48 + off * .9},
                      crown + Point{-108, 82 + off * 1.3}}, 44, 3, violet);
    body(p, who);
    // A queen's robe of scales, closed up to the throat.
    p.add(matter::silk, who.covering(toTheThroat, 1.06, 1.04),
          across(who.at(-1, .2), who.at(1, .5), robe),
          scales(who.at(-1.3, -.2), who.at(1.3, 1.1), 12, pi / 2,
                 [&](Point at) { return mix(robe.light, at.x > who.at(.2, .4).x ? robe.deep : robe.body, .6); }));
    // One long S from her waist to the fin.
    const Point waist = who.at(0, .8);
    // Only the first two points follow her waist; the rest are fixed in the figure. If her hips
    // move, check that the curve still runs smoothly from the second point to the third.
    const Line spine{waist + Point{3, 18}, waist + Point{10, 40}, {24, -92}, {44, -62}, {24, -30}, {-18, -22}, {-58, -44}};
    // The outer lobes come first and the middle one last. That one is also the shortest, 64
    // against 82 at most, which gives the fin its notch. The tail, added next, covers the roots.
    for (const auto& [way, length] : {std::pair{-2.3, 76.}, {-.3, 82.}, {-1.8, 70.}, {-.8, 74.}, {-1.3, 64.}})
        p.add(matter::petal, leaf({-52, -42}, Point{-52, -42} + dial(way, length), 22, way < -1.4 ? 14 : -14),
              along({-52, -42}, Point{-52, -42} + dial(way, length), {0x5a2cb0, 0xf06ad8, 0xffe0f8}),
              drawn(curve({{-52, -42}, Point{-52, -42} + dial(way, length * .9)}), {0xffffff, .5}, 1.4));
    p.add(matter::silk, together({strand(spine, 76, 18), oval(waist + Point{4, 18}, 42, 34, .2)}), across({-50, -200}, {60, -30}, tail),
          scales({-90, -210}, {80, -20}, 13, pi / 2, [&](Point at) { return mix(mix(tail.light, tail.body, .5), at.x > 10 ? tail.deep : tail.body, .5); }));
    // The hands lie 1.5 to either side of .9, at 2.4 and -.6. The pearl uses the same .9, so
    // change both together.
    const auto lifts = [&](double side) {
        return Reach{.side = side, .hand = {.9 + side * 1.5, -4.5}, .turn = -side * .3, .sleeve = .86, .cloth = robe, .cuff = fin.light, .thumb = side, .bones = 1.14};
    };
    // These pearls cover the seam between robe and tail.
    for (const Point at : placesAlong({who.at(-1, .84), who.at(0, .96), who.at(1, .84)}, 9)) pearl(p, at, 4.4);
    const Point treasure = who.neck() + Point{.9, -5.9} * who.u();
    p.lamp(treasure, 70, {0xffdcc8, .6});
    p.add(matter::pearl, disc(treasure, 37), around(treasure - Point{12, 13}, 58, {0xffffff, 0xffe8f0, 0xd890c0}));
    for (const double side : {-1., 1.}) reach(p, who, lifts(side));
    for (const double side : {-1., 1.})
        for (const double way : {2.5, 1.9, 1.3}) {
            const Point root = who.at(side * .56, .06), tip = root + dial(side * way, 36);
            p.add(matter::petal, leaf(root, tip, 11), along(root, tip, {{0, fin.deep}, {.5, fin.body}, {1, fin.light}}));
        }
    // The string passes over the roots of the shoulder petals, so it has to come after them.
    for (const Point at : placesAlong({who.at(-.6, .06), who.at(0, .26), who.at(.6, .06)}, 9)) pearl(p, at, 4.4);
    head(p, who, [&](cairo_t*) {
        const auto at = [&](double x, double y) { return onHead(who.face, x, y); };
        p.add(matter::wax, star(at(-.6, -1.1), 5, 17, 8, .3), 0xff8a4a);
        pearl(p, at(-.6, -1.1), 4);
        blossom(p, at(-1.05, -.7), 10, 0xffffff);
    });
}

}  // namespace art::greeter
