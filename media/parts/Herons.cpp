/*
 * Paints one heron from back to front: the far wing and tail, then body, neck and head as one mass
 * of clay, then the near wing, loose plumes, beak and eye. Coordinates are written unplaced, for a
 * bird that looks to the right, and go through `put`, which moves, scales and mirrors them. Widths
 * and radii handed straight to the figure bypass `put`, so they are multiplied by `put.size` by
 * hand.
 */
#include "media/parts/Herons.h"

#include "media/paint/Clay.h"
#include "media/parts/Eyes.h"
#include "media/parts/Wings.h"

namespace art {

void heron(Figure& figure, const Heron& look, const Placement& put) {
    const auto& [light, body, deep] = look.plumes;
    // `put` mirrors points, but the bend of a feather is a plain number, so `side` has to flip its
    // sign.
    const double side = put.mirrored ? -1 : 1, lift = look.lift;
    const auto plume = [&](Point root, double angle, double length, double width, bool second) {
        const Point tip = root + dial(angle, length);
        feather(figure, {put(root.x, root.y), put(tip.x, tip.y), width * put.size, second ? look.wing.deep : mix(look.wing.deep, look.wing.body, .5),
                         second ? look.wing.body : look.wing.light, side * 3 * put.size});
    };
    for (int i = 6; i >= 0; i--) plume({88, 78}, lerp(1.5, .1, lift) + i * .17, 60 - i * 4, 7, i % 2);  // the far wing
    for (int i = 0; i < 4; i++) plume({48, 96}, -2.2 + i * .2, 36 - i * 2, 6, i % 2);                   // the tail
    Clay(figure).mass(put(blob("34,106 52,90 76,81 98,83 105,93 96,107 70,116 44,114")), .7)
        .mass(put(strand("90,96 108,90 116,74 107,58 98,44 101,28 111,19", 25, 9)), .9).mass(put(oval({113, 18}, 11, 8, -.1)), .8)
        .crease(drawn(put(together({curve("44,109 58,112 74,110"), curve("88,106 98,98 100,90")})), white, 2 * put.size), 1.6 * put.size, 1.4)
        .finish(matter::feather, filled(along(put(70, 10), put(70, 120), {{0, light}, {.55, body}, {1, deep}})));
    // The step between feathers grows with `lift`, from .08 at 0 to .2 at 1, so the wing fans out
    // as it rises. Lengths peak at 78 for `i` = 4 and drop to 66 at `i` = 0.
    for (int i = 7; i >= 0; i--) plume({72, 90}, lerp(-1.9, -1.5, lift) + i * .2 * (.4 + .6 * lift), 78 - std::abs(i - 4) * 3., 8, i % 2);
    for (int i = 6; i >= 0; i--) plume({74, 92}, lerp(-1.9, -1.4, lift) + i * .22 * (.4 + .6 * lift), 46, 7, i % 2 == 0);
    for (const double fall : {0., 5., 10.})  // long plumes on the breast
        figure.add(matter::silk, put(strand({{108 - fall, 88}, {111 - fall, 100}, {106 - fall * 1.2, 114}}, 4.4, 1)), light);
    for (const double fall : {0., 7., 14.})  // the crest
        figure.add(matter::silk, put(strand({{108, 13}, {94, 8 + fall * .6}, {80 - fall * .4, 14 + fall}}, 4.4, 1)), look.crest);
    const double open = .34 * look.call;
    figure.add(matter::horn, put(turned(facet("120,19 149,21 119,26"), {119, 22}, open)), look.beak * .8);
    figure.add(matter::horn, put(turned(facet("119,13 149,20 119,22"), {119, 20}, -open * .7)), look.beak);
    roundEye(figure, {.centre = put(114, 16), .radius = 4 * put.size, .bright = 0xffe060, .dark = 0x804008, .lid = body, .pupil = .6});
    figure.mark(drawn(put(curve("108,12 114,10 120,13")), mix(deep, black, .4), 1.8 * put.size));
}

}  // namespace art
