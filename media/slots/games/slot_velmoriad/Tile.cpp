// The antlered spirit of the forest: the same face as on the reels, with her full antlers.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Plants.h"

namespace art {

namespace {

const Tones antler{0x7a4a30, 0xc89a68, 0xffecc0};
const Tones hair{0x0a5a50, 0x1aa080, 0x6cf0b0, 0xc8ffd8};

const Point lamps[] = {{12, 30}, {20, 8}, {42, 4}, {60, 12}};

void antlers(Figure& p) {
    p.twins(matter::wood, strand("76,44 62,40 44,40 28,30 20,10", 9, 2.2), along({76, 46}, {16, 8}, antler));
    p.twins(matter::wood, strand("32,34 22,36 12,31", 5, 1.8), along({32, 34}, {12, 30}, antler));
    p.twins(matter::wood, strand("46,40 42,24 42,6", 6, 1.8), along({46, 40}, {42, 6}, antler));
    p.twins(matter::wood, strand("62,41 58,28 60,14", 5.4, 1.8), along({62, 40}, {60, 12}, antler));
}

void lights(Figure& p) {
    for (Point at : lamps) {
        for (Point place : {at, Point{180 - at.x, at.y}}) {
            p.add(matter::gem, disc(place, 3.4), 0xfff0a0);
            p.lamp(place, 10, {0xffe878, .9});
        }
    }
}

// Long locks, from the back to the front.
void locks(Figure& p) {
    struct Lock {
        Line spine;
        double width;
    };
    const Lock all[] = {{"88,38 54,46 36,78 20,104", 20},
                        {"88,38 56,50 44,88 30,118", 20},
                        {"88,38 60,52 54,92 46,126", 19},
                        {"88,38 64,52 62,92 62,128", 17},
                        {"88,38 58,44 44,66 34,92", 14}};
    for (const Lock& lock : all) {
        p.twins(matter::petal, strand(lock.spine, lock.width, 1.5), along({88, 38}, lock.spine.back(), hair),
                [&](cairo_t* c) {
                    for (int strand = -3; strand <= 3; strand++) {
                        Line spine = lock.spine;
                        for (size_t i = 1; i < spine.size(); i++) spine[i].x += strand * (3.4 - i * .9);
                        drawn(curve(spine), strand % 2 ? Colour(0xd8ffe8, .45) : Colour(0x043c34, .45), .9)(c);
                    }
                });
    }
}

void nape(Figure& p) {
    Shape shade = blob("90,50 120,64 128,96 118,124 90,128 62,124 52,96 60,64");
    p.add(matter::petal, shade, down(50, 128, {0x0a6454, 0x06463c, 0x043028}));
    p.add(matter::skin, plate(80, 92, 20, 26, 6), down(92, 116, {0xd8a08c, 0xffdcc4}));
}

void leaves(Figure& p, Point from, Point to, double width, double bend = 0) {
    greenLeaf(p, from, to, width, {0x0b5a44, 0x9cf77a}, bend);
}

void mantle(Figure& p) {
    for (double t : {0., .33, .67, 1.})
        for (double side : {-1., 1.})
            leaves(p, {90 + side * (4 + 18 * t), 112}, {90 + side * (16 + 34 * t), 130 - 10 * t}, 9, side * 2);
    leaves(p, {90, 106}, {90, 130}, 10);
}

void face(Figure& p) {
    p.twins(matter::skin, leaf({66, 72}, {42, 54}, 7.5, -1), along({66, 72}, {42, 54}, {0xe8b8a0, 0xfff0dc}));
    Shape shape = blob("90,38 | 108,42 116,60 112,82 100,98 90,104 | 80,98 68,82 64,60 72,42");
    p.add(matter::skin, shape, down(38, 104, {0xffeeda, 0xffe0ca, 0xf4bca6}), [](cairo_t* c) {
        for (double side : {-1., 1.}) {
            painted(disc({90 + side * 17, 84}, 10), fading({90 + side * 17, 84}, 10, {0xff6a70, .55}))(c);
            painted(disc({90 + side * 12, 67}, 13), fading({90 + side * 12, 67}, 13, {0x2a9a80, .4}))(c);
        }
    });
}

void spiritEyes(Figure& p) {
    const Point iris{75.6, 70};
    p.twinMarks([&](cairo_t* c) {
        clipped(blob("85.6,73 | 80,63 70,62 65,68 | 70,77 79,79"), [&](cairo_t* c) {
            painted(plate(60, 58, 30, 26, 0), down(62, 78, {0xa8c8c8, 0xffffff, 0xffffff}))(c);
            painted(disc(iris, 6.8), around(iris + Point{0, 3}, 8, {0xd8ffb0, 0x2fe0a0, 0x04584c}))(c);
            painted(disc(iris, 3.1), 0x021418)(c);
            painted(disc(iris + Point{-2.4, -3}, 2.1), 0xffffff)(c);
            painted(disc(iris + Point{2.6, 3.4}, 1.1), {0xffffff, .85})(c);
        })(c);
        drawn(curve("86,73.4 80,63 70,61.6 62,66"), 0x06302e, 2.4)(c);
        painted(strand("83,56 76,52.4 68,52.6 61,57.4", 2.2, .8), 0x0a5a4c)(c);
    });
}

void mouth(Figure& p) {
    p.mark([](cairo_t* c) { drawn(curve("87,83.6 90,85.2 93,83.6"), 0xc47a68, 1.2)(c); });
    Line upper{"79,89 85,89.8 90,90.8 95,89.8 101,89"};
    Line lower{"101,89 96,95 90,96.6 84,95 79,89"};
    p.add(matter::enamel, blob(joined({upper, lower})), down(88, 97, {0xc8304c, 0xe84a60, 0xff8a90}));
    p.mark([](cairo_t* c) { drawn(curve("78.4,88.4 84,91 90,92 96,91 101.6,88.4"), {0x7a1030, .8}, 1)(c); });
}

void crown(Figure& p) {
    Shape fringe = blob("91,36 | 72,36 60,50 58,80 | 66,62 76,52 91,48 |");
    p.twins(matter::petal, fringe, along({90, 36}, {58, 78}, {0x128a70, 0x2cc898, 0xa0ffc4}));
    for (int i = 4; i >= 0; i--) {
        for (double side : {-1., 1.}) {
            Point foot{90 + side * i * 8.4, 42 + i * i * .95};
            leaves(p, foot, foot + Point{side * (3 + i * 3.2), i * 2.4 - 20}, 7);
        }
    }
    const Point blossom{90, 41};
    const Tones pink{{0, 0xff8ab0}, {1, 0xffffff}};
    for (int i = 0; i < 5; i++)
        petal(p, blossom, i * 2 * pi / 5 - pi / 2, {.from = 1, .to = 12, .halfWidth = 5.4, .tones = pink});
    p.add(matter::gem, disc(blossom, 3.6), 0xffc23a);
}

void forestSpirit(Figure& p) {
    antlers(p);
    nape(p);
    locks(p);
    mantle(p);
    face(p);
    spiritEyes(p);
    mouth(p);
    crown(p);
    lights(p);
}

}  // namespace

namespace slot_velmoriad {
GameLook tile() {
    return {"slot_velmoriad", "Owlmoon Grove", 0x1a3a86, 0x7cf8b8, metal::gold, forestSpirit, typeface::myth, "月夜鸮林"};
}
}

}  // namespace art
