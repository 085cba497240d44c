// A picture for each play that has a name, such as a straight or a bomb. Each is drawn on 240 x 180 units. The rocket
// flies up; everything else that moves goes to the left.
#include "media/multiplayer/games/casino_doudizhu_multiplayer/Plays.h"

#include "media/multiplayer/characters.h"
#include "media/parts/Plants.h"

namespace art::casino_doudizhu_multiplayer {

static void wave(Figure& f) {
    for (const auto& [x, size] : {std::pair{70., .7}, {0., 1.}})
        f.add(matter::glass, moved(scaled(blob("20,150 | 70,132 84,92 56,78 34,92 | 46,46 100,34 150,80 214,150 |"), {120, 150}, size, size), {x - 14, 0}),
              down(34, 150, {0xd8f8ff, 0x38a8f0, 0x1050b8}));
    for (const Point at : Line{"22,88 26,70 36,54 52,42 72,36 92,36"}) f.add(matter::pearl, disc(at, 9));
}

static void carts(Figure& f) {
    for (const double x : {66., 176.}) {
        f.add(matter::wax, oval({x, 80}, 36, 26), 0xffd458);
        f.add(matter::wood, together({plate(x - 42, 84, 84, 34, 4), wire({{x - 62, 96}, {x, 104}}, 6)}), 0xb0602c);
        f.add(matter::wood, together({ring({x, 124}, 24, 18), star({x, 124}, 6, 21, 4)}), 0x6a3414);
    }
}

static void plane(Figure& f) {
    f.add(matter::lacquered, blob("176,84 | 206,40 224,42 | 214,92 |"), 0xffc838);
    f.add(matter::glass, oval({92, 70}, 28, 18), 0x8ad8ff);
    f.add(matter::lacquered, blob("26,96 50,72 130,74 218,88 140,112 50,118"), glazed(66, 122, hue::red));
    f.add(matter::lacquered, blob("76,100 | 126,100 | 160,148 132,150 |"), 0xffc838);
    f.add(matter::cast(metal::silver), together({oval({22, 96}, 5, 44), disc({22, 96}, 9)}));
}

static void shuttle(Figure& f) {
    for (const double y : {86., 104.}) f.add(matter::wax, leaf({184, y}, {238, y}, 9), 0xffa020);
    f.add(matter::porcelain, blob("146,76 | 184,28 198,30 | 190,80 |"), 0x4060a8);
    f.add(matter::porcelain, blob("10,102 50,74 190,74 | 190,114 | 44,116"), 0xf4f6ff, painted(disc({6, 104}, 24), 0x283040));
    f.add(matter::glass, plate(48, 82, 30, 10, 4), 0x2060b0);
    f.add(matter::porcelain, facet("84,106 180,106 196,152 172,152"), 0xc8d0e8);
}

static void bomb(Figure& f) {
    f.add(matter::wax, star({120, 92}, 13, 86, 54), around({120, 92}, 86, {0xfff8c0, 0xffc020, 0xe8380c}));
    f.add(matter::cloth, wire("140,62 152,42 168,44", 5), 0xe8c890);
    f.add(matter::lacquered, together({disc({118, 98}, 42), oval({138, 64}, 13, 9, .6)}), 0x303048);
}

static void rocket(Figure& f) {
    f.add(matter::wax, leaf({120, 116}, {120, 180}, 15), down(120, 180, {0xfff4b0, 0xff9a1c, 0xe8380c}));
    f.addPair(matter::lacquered, blob("104,84 | 80,112 78,142 | 106,122 |"), 0xdc2a3a);
    f.add(matter::porcelain, blob("120,4 | 144,56 138,126 | 102,126 | 96,56"), 0xf4f6ff, painted(plate(90, 0, 60, 40), 0xdc2a3a));
    f.add(matter::cast(metal::gold), disc({120, 68}, 14));
    f.add(matter::glass, disc({120, 68}, 10), 0x38b4ff);
}

static void spring(Figure& f) {
    f.add(matter::wood, together({strand("14,150 90,112 160,90 226,44", 12, 3), strand("90,112 104,66 92,34", 7, 2)}), 0x6a3824);
    for (double turn = 0; const Point at : Line{"52,122 94,38 116,74 128,116 166,80 206,52 196,112"}) blossom(f, at, 24, 0xff9ac0, 5, turn += 1);
}

void addPlays(Gallery& gallery) {
    for (const auto& [name, draw] : {Motif{"顺子", wave}, {"连对", carts}, {"飞机", plane}, {"航天飞机", shuttle}, {"炸弹", bomb}, {"火箭", rocket}, {"春天", spring}})
        gallery.add(name, [draw = draw](cairo_t* c, const Wanted& wanted) {
            Figure figure(c, wanted.size);
            draw(figure);
            figure.outline({0x200c08, .8});
            figure.canvas.put(c);
        });
}

}  // namespace art::casino_doudizhu_multiplayer
