// The knight on his rearing charger, and the bride who waves her wreath at him.
#include "media/parts/Cheering.h"
#include "media/parts/Cloth.h"
#include "media/parts/Gems.h"
#include "media/parts/Horses.h"
#include "media/parts/Plants.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_dervanth/Symbols.h"

namespace art::slot_dervanth {

void triumphantKnight(Figure& figure) {
    const Cheerer him{.face = {.centre = {76, 124}, .size = 22, .skin = 0xf0b080, .iris = 0x2888f0, .lashes = 0x6a3c14, .eyeSize = 1.1, .smile = 1,
                               .man = true, .skull = Skull::square, .nose = Nose::straight, .jaw = 1.1,
                               .chin = .16, .mood = Mood::shouting, .turn = .34},
                      .cloth = {0xffffff, 0xb8c4dc, 0x58688c}, .broad = 1.05, .sleeve = 1, .cuff = 0xffd050, .weave = matter::cast(metal::silver)};
    const Posture put{{12, 162}, 1.3, -.02};
    const Point elbow{-2, .4}, wrist{-1.8, -1.7}, grip = gripOf(him, elbow, wrist);
    // His lance, with the swan's colours.
    const Point foot = grip + Point{-18, 190}, tip = grip + Point{6, -62};
    figure.add(matter::silk, blob({{tip + Point{-1, 14}, corner}, {tip + Point{26, 8}}, {tip + Point{64, 20}, corner}, {tip + Point{44, 30}, corner},
                                   {tip + Point{62, 44}, corner},
                                   {tip + Point{24, 38}}, {tip + Point{-3, 46}, corner}}),
               down(tip.y, tip.y + 50, {0x78b8ff, 0x1c50d0}));
    swan(figure, tip + Point{22, 34}, .42);
    figure.add(matter::lacquered, strand({foot, tip}, 9, 5), white, drawn(rungs({foot, tip}, 12, 12, 15, .5), 0xd81c38, 5));
    figure.add(matter::chased(metal::silver, 3), leaf(tip + Point{0, 6}, tip + Point{2, -20}, 6));
    raisedArm(figure, him, -1, elbow, wrist, Palm::clenched);
    raisedArm(figure, him, 1, {1.9, 3.4}, {2.9, 3}, Palm::clenched);
    trunk(figure, him, 222, [](cairo_t* c) {
        painted(blob("52,160 | 76,172 100,160 | 106,230 | 46,230 |"), down(160, 226, {0x58a0ff, 0x1848c0}))(c);
    });
    swan(figure, {80, 206}, .5);
    figure.add(matter::cast(metal::silver), blob("76,92 96,98 101,122 98,146 | 54,146 | 51,122 56,98"));
    for (const double turn : {-1.3, -.9, -.5}) feather(figure, {{74, 94}, Point{74, 94} + dial(turn, 44), 8, 0xa8c4f0, 0xffffff, -4});
    face(figure, him.face);
    figure.add(matter::cast(metal::silver), blob("50,116 | 54,98 76,88 98,98 102,116 | 88,108 76,106 64,108"));
    figure.add(matter::cast(metal::gold), wire("51,116 64,108 76,106 88,108 101,116", 3.6));
    const Horse white{.coat = {0xffffff, 0xe4e8f8, 0x98a0c8}, .mane = {0xfff4d0, 0xe8c878, 0x987038}, .muzzle = 0x9c8890, .gape = .9, .wind = 1};
    const Shape cloth = put(blob("84,26 | 66,48 44,64 27,72 16,88 | 24,100 | 33,94 | 44,104 | 54,92 | 66,96 | 76,82 | 88,82 | 92,66 | 100,52 |"));
    rearingHorse(figure, white, put, painted(cloth, down(170, 290, {0x70b0ff, 0x2060e0, 0x1030a0}), drawn(cloth, 0xffd860, 8)));
    bridle(figure, {put(85, 16), 1.3 * .44, -.14}, 0xd81c38, metal::gold);
    // He sits deep; his leg holds on.
    figure.add(matter::cast(metal::silver), together({strand({{78, 236}, {104, 246}, {112, 258}}, 26, 17), strand({{112, 258}, {102, 284}, {98, 300}}, 17,
                                                                                                              12), oval({108, 302}, 16, 6, .1)}));
    figure.add(matter::cast(metal::gold), disc({112, 256}, 7));
}

void cheeringBride(Figure& figure) {
    const Cheerer her{.face = {.centre = {214, 152}, .size = 30, .iris = 0x38b070, .lidColour = 0xe07898, .eyeSize = 1.12, .smile = 1, .skull = Skull::heart,
                               .nose = Nose::snub, .jaw = .88,
                               .chin = .1, .mood = Mood::laughing, .turn = -.34,
                               .frown = -.8, .rouge = .4},
                      .cloth = {0xffb0cc, 0xe83878, 0x880c44}, .sleeve = .4, .cuff = 0xffe080, .weave = matter::silk};
    const Hair golden{{0xfff0a0, 0xe8a838, 0xa06018}, Cut::waves, 0};
    figure.add(matter::silk, blob("214,98 | 256,112 276,170 296,250 304,340 | 150,340 | 142,250 160,170 172,112"), down(98, 330, {0xffffff, 0xd0dcff}),
               folds({214, 90}, .9, 260, 12, {0x6070c0, .3}, {0xffffff, .5}));
    hairBehind(figure, her.face, golden);
    const Point left[]{{-2.1, 1.2}, {-2.2, -.6}}, right[]{{2, 1}, {1.8, -1}};
    const Point hand = gripOf(her, left[0], left[1]) + Point{0, -14};
    raisedArm(figure, her, -1, left[0], left[1], Palm::clenched);
    raisedArm(figure, her, 1, right[0], right[1]);
    const auto wreath = [&](Point middle, double rx, double ry, int count, double size) {
        for (int i = 0; i < count; i++) {
            const Point at = middle + Point{rx * std::cos(i * 2 * pi / count), ry * std::sin(i * 2 * pi / count)};
            for (const double turn : {-.6, .6}) greenLeaf(figure, at, polar(at, angleOf(middle, at) + turn, size * 1.6), size * .45);
            rose(figure, at, size, i % 2 ? 0xfff0f0 : 0xf02850, i);
        }
    };
    wreath(hand, 24, 20, 8, 8);
    trunk(figure, her, 340);
    beadString(figure, "192,198 202,208 214,212 226,208 236,198", 3.6, {0xfff4ec});
    face(figure, her.face);
    hairBefore(figure, her.face, golden);
    int number = 0;
    for (const Point at : placesAlong("180,130 192,110 214,102 236,110 248,130", 17)) {
        greenLeaf(figure, at, polar(at, angleOf({214, 150}, at) + .8, 17), 5);
        rose(figure, at, 9, number % 2 ? 0xfff0f0 : 0xf02850, number);
        number++;
    }
}

}  // namespace art::slot_dervanth
