#include "media/parts/Dolls.h"
#include "media/parts/Tessalin.h"

#include "media/parts/Cloth.h"
#include "media/parts/Folk.h"
#include "media/parts/Motion.h"

namespace art {

void tessalin(Figure& figure, const Stance& stance) {
    constexpr Hue hair{0x606888, 0x242840, 0x0c0c1c};
    const auto& [phase, leap, blade, smile, guard] = stance;
    const Face look{.centre = {72, 58}, .size = 26, .skin = 0xffd4ac, .iris = 0x38803c, .lidColour = 0x98a048, .eyeSize = 1.12,
                    .closed = moment(phase, .6, .2), .smile = smile, .turn = glance(-.3, phase), .frown = .4, .wry = -.5};
    const Paint coat = along({30, 0}, {120, 0}, {0xffffff, 0xd0d8e8});
    const double wind = 6 * swing(phase), lift = 34 * leap;
    // She pushes off with one leg and draws up the other knee.
    const auto leg = [&](Point knee, Point ankle, double turned, bool mirror) {
        figure.add(matter::cloth, strand({{mirror ? 92. : 58., 236}, knee, ankle}, 40, 21), 0x283858);
        const Shape boot = blob("33,336 | 55,336 | 56,372 | 16,372 | 20,361 33,356");
        figure.add(matter::hide, art::turned(moved(mirror ? mirrored(boot) : boot, ankle - Point{mirror ? 106. : 44., 346}), ankle, turned), 0x30201c,
                   painted(plate(ankle.x - 20, ankle.y - 12, 40, 6), 0xe8b040));
    };
    leg({46 - 4 * leap - 26 * guard, 296 - lift * .5 - 10 * guard}, {44 + 10 * leap - 40 * guard, 346 - lift * .8 - 18 * guard}, .5 * leap, false);
    leg(between({106 + 32 * guard, 298 - 14 * guard}, {126, 262}, leap), between({106 + 34 * guard, 346 - 18 * guard}, {94, 318}, leap), .35 * leap, true);
    tail(figure, {{66, 16}, {40, 8}, {20, 30 + wind}, {16, 60}, {14 - wind, 96}}, 21, 4, hair);
    figure.add(matter::cloth, blob({{46, 180, corner}, {102, 180, corner}, {118 + 10 * leap, 236}, {134 + wind, 292 - lift, corner},
                                    {96, 306 - lift * .7}, {54, 306 - lift * .7}, {16 + wind, 290 - lift, corner}, {32, 236}}),
               coat, all({folds({74, 150}, .9, 170, 9, {0x6878a8, .3}, {0xffffff, .4}), drawn(curve("94,190 92,250 98,310"), 0xd82828, 5)}));
    neck(figure, look, 104, 20);
    figure.add(matter::cloth, blob("30,112 58,98 | 72,116 | 86,98 | 116,112 108,150 102,190 | 46,190 | 38,150"), coat,
               drawn(together({curve("57,98 76,128 98,160"), curve("87,98 74,122")}), 0xd82828, 5));
    figure.add(matter::silk, plate(43, 178, 62, 22, 5), 0xe83028, drawn(rungs("74,180 74,200", 64, 64, 3, .05), {0x700810, .5}, 1.4));
    for (const double far : {0., 16.})
        figure.add(matter::silk, strand({{56, 194}, {40 + far, 226}, {24 + far + wind * 2, 268 - far - lift}}, 10, 16), 0xe83028);
    {
        const LargeHead head(figure, look, 1.14, .36);
        ears(figure, look);
        face(figure, look);
        partedHair(figure, look, hair, .5);
        knot(figure, {68, 14}, 13, 11, hair);
        figure.add(matter::silk, wire("56,21 68,22 80,19", 5), 0xe83028);
    }
    // One fist on her hip, or that hand stretched out behind her; the other on the sword.
    const Point elbow = between({12, 150}, {4, 138}, guard), cuff = between({30, 178}, {-22, 112}, guard);
    figure.add(matter::cloth, together({strand({{39, 121}, elbow, cuff}, 28, 25), disc({39, 121}, 14)}), coat,
               drawn(curve({polar(cuff, angleOf(elbow, cuff) + pi / 2, 13), polar(cuff, angleOf(elbow, cuff) - pi / 2, 13)}), 0xd82828, 5));
    figure.add(matter::skin, guard > .5 ? openHand({cuff, angleOf(elbow, cuff), 26, look.skin, 1, .1}) : fist({{30, 181}, .5, 24, look.skin, -1}));
    constexpr Point grip{124, 150};
    const double tilt = .16 + .62 * guard + blade + .05 * swing(phase) - .12 * leap;
    const auto sword = [&](const Shape& shape) { return turned(moved(shape, {7, 2}), grip, tilt); };
    figure.add(matter::chased(metal::silver, 4), sword(blob("112,130 | 117,60 127,-4 | 133,14 130,62 125,130 |")));
    figure.add(matter::cloth, sword(wire("118,132 115,172", 9)), 0x902020, drawn(sword(rungs("118,132 115,172", 10, 10, 6)), 0xffc850, 1.6));
    figure.add(matter::cast(metal::gold), sword(oval({118, 131}, 14, 4.8)));
    figure.add(matter::cloth, together({strand({{108, 121}, {137, 150}, {131, 162}}, 28, 24), disc({108, 121}, 14)}), coat,
               drawn(curve("118,168 146,160"), 0xd82828, 5));
    figure.add(matter::skin, fist({{137, 157}, pi + .3, 25, look.skin}));
    figure.lamp(grip + dial(tilt + .06, 108 - 60 * pulse(phase)), 12, {0xffffff, .8});
}

}  // namespace art
