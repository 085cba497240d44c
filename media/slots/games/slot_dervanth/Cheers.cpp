// The knight on his charger, and the bride who waves her wreath at him.
#include "media/parts/Beards.h"
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Dolls.h"
#include "media/parts/Gems.h"
#include "media/parts/Horses.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

void triumphantKnight(Figure& figure) {
    const Cheerer him{.face = {.centre = {82, 130}, .size = 27, .skin = 0xf0b080, .iris = 0x2888f0, .lashes = 0x6a3c14, .eyeSize = .9, .smile = 1,
                               .man = true, .skull = Skull::square, .nose = Nose::straight, .jaw = 1.1,
                               .chin = .16, .mood = Mood::laughing, .turn = .34},
                      .cloth = {0xffffff, 0xb8c4dc, 0x58688c}, .broad = 1.05, .sleeve = 1, .cuff = 0xffd050, .weave = matter::cast(metal::silver)};
    const Point elbow{-2.1, .6}, wrist{-1.95, -1.1}, grip = gripOf(him, elbow, wrist), hand[]{{2.2, 2.9}, {3, 3.3}};
    // His lance, with the swan's colours.
    const Point foot = grip + Point{-18, 190}, tip = grip + Point{6, -62};
    figure.add(matter::silk, blob({{tip + Point{-1, 14}, corner}, {tip + Point{30, 6}}, {tip + Point{84, 20}, corner}, {tip + Point{60, 32}, corner},
                                   {tip + Point{82, 50}, corner},
                                   {tip + Point{28, 42}}, {tip + Point{-3, 54}, corner}}),
               down(tip.y, tip.y + 54, {0x78b8ff, 0x1c50d0}));
    swan(figure, tip + Point{26, 38}, .5);
    figure.add(matter::lacquered, strand({foot, tip}, 10, 6), white, drawn(rungs({foot, tip}, 13, 13, 15, .5), 0xd81c38, 5));
    figure.add(matter::chased(metal::silver, 3), leaf(tip + Point{0, 6}, tip + Point{2, -20}, 6));
    raisedArm(figure, him, -1, elbow, wrist, Palm::clenched);
    raisedArm(figure, him, 1, hand[0], hand[1], Palm::clenched);
    trunk(figure, him, 340, [](cairo_t* c) {
        painted(blob("52,174 | 82,190 112,174 | 122,344 | 42,344 |"), down(174, 330, {0x58a0ff, 0x1848c0}))(c);
    });
    swan(figure, {84, 236}, .7);
    {
        const LargeHead head(figure, him.face, 1.06);
        const auto worn = [](const Shape& shape) { return moved(scaled(shape, {76, 124}, 1.23, 1.23), {6, 6}); };
        figure.add(matter::cast(metal::silver), worn(blob("76,92 96,98 101,122 98,146 | 54,146 | 51,122 56,98")));
        for (const double turn : {-1.2, -.7, -.2, .3}) feather(figure, {{80, 94}, Point{80, 94} + dial(turn, 50), 10, 0xa8c4f0, 0xffffff, -4});
        face(figure, him.face);
        trimmedBeard(figure, him.face, hairHue::brown);
        figure.add(matter::cast(metal::silver), worn(blob("50,116 | 54,98 76,88 98,98 102,116 | 88,108 76,106 64,108")));
        figure.add(matter::cast(metal::gold), worn(wire("51,116 64,108 76,106 88,108 101,116", 3.6)));
    }
    // His charger laughs with him.
    const Horse charger{.coat = {0xffffff, 0xe4e8f8, 0x98a0c8}, .mane = {0xfff4d0, 0xe8c878, 0x987038}, .muzzle = 0x9c8890, .gape = 1, .wind = 1};
    const Posture poll{{158, 210}, 1.02, -.2};
    horseHead(figure, charger, poll);
    bridle(figure, poll, 0xd81c38, metal::gold);
    for (const double turn : {-.9, -.45, 0.}) feather(figure, {poll(2, -2), poll(2, -2) + dial(turn, 40), 8, 0x1c50d0, 0x90c8ff, -3});
    figure.add(matter::hide, strand({gripOf(him, hand[0], hand[1]), between(gripOf(him, hand[0], hand[1]), poll(46, 76), .5) + Point{0, 14}, poll(46, 76)},
                                    4, 4), 0xd81c38);
}

void cheeringBride(Figure& figure) {
    const Cheerer her{.face = {.centre = {214, 152}, .size = 30, .iris = 0x38b070, .lidColour = 0xe07898, .eyeSize = .9, .smile = 1, .skull = Skull::heart,
                               .nose = Nose::straight, .jaw = .88,
                               .chin = .1, .mood = Mood::laughing, .turn = -.34,
                               .frown = -.8, .rouge = .4},
                      .cloth = {0xffb0cc, 0xe83878, 0x880c44}, .sleeve = .4, .cuff = 0xffe080, .weave = matter::silk};
    const Hair golden{{0xfff0a0, 0xe8a838, 0xa06018}, Cut::waves, 0};
    figure.add(matter::silk, blob("214,98 | 256,112 276,170 296,250 304,340 | 150,340 | 142,250 160,170 172,112"), down(98, 330, {0xffffff, 0xd0dcff}),
               folds({214, 90}, .9, 260, 12, {0x6070c0, .3}, {0xffffff, .5}));
    {
        const LargeHead head(figure, her.face, 1.06);
        hairBehind(figure, her.face, golden);
    }
    const Point left[]{{-2.1, 1.2}, {-2.2, -.6}}, right[]{{2.4, 3.5}, {.95, 3.15}};
    const Point hand = gripOf(her, left[0], left[1]) + Point{0, -14};
    raisedArm(figure, her, -1, left[0], left[1], Palm::clenched);
    const auto wreath = [&](Point middle, double rx, double ry, int count, double size) {
        for (int i = 0; i < count; i++) {
            const Point at = middle + Point{rx * std::cos(i * 2 * pi / count), ry * std::sin(i * 2 * pi / count)};
            for (const double turn : {-.6, .6}) greenLeaf(figure, at, polar(at, angleOf(middle, at) + turn, size * 1.6), size * .45);
            rose(figure, at, size, i % 2 ? 0xfff0f0 : 0xf02850, i);
        }
    };
    wreath(hand, 24, 20, 8, 8);
    trunk(figure, her, 340);
    raisedArm(figure, her, 1, right[0], right[1]);  // on her heart
    beadString(figure, "192,198 202,208 214,212 226,208 236,198", 3.6, {0xfff4ec});
    {
        const LargeHead head(figure, her.face, 1.06);
        face(figure, her.face);
        hairBefore(figure, her.face, golden);
        int number = 0;
        for (const Point at : placesAlong("180,130 192,110 214,102 236,110 248,130", 17)) {
            greenLeaf(figure, at, polar(at, angleOf({214, 150}, at) + .8, 17), 5);
            rose(figure, at, 9, number % 2 ? 0xfff0f0 : 0xf02850, number);
            number++;
        }
    }
}

}  // namespace art::slot_dervanth
