// Blue marble, on a terrace by the bay.
#include "media/lobby/tiles/GameTile.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/roulette/Wheel.h"

namespace art::roulette_36a {

namespace {

const Tones silver{0xffffff, 0xc4d2ea, 0x6c80a4};

void waves(cairo_t* c) {
    for (int row = 0; row < 4; row++) {
        const double y = 16 + row * 30;
        drawn(curve({{-4, y}, {26, y - 9}, {56, y}, {60, y}, {90, y + 9}, {124, y}}), woven, 4)(c);
    }
}

void silverKnight(Figure& figure) {
    roulette::foot(figure, metal::silver);
    figure.add(matter::cast(metal::silver),
               blob("16,46 | 18,36 27,30 27,24 21,27 14,28 | 11,23 | 18,13 25,6 | 27,2 | 30,7 39,14 41,28 39,46 |"));
    figure.mark(disc({23.5, 15.5}, 1.8), 0x101828);
    figure.mark(drawn(curve("31,10 36,18 37,30"), {0x30405c, .8}, 1.6));
    figure.outline({0x121c30, .95}, 1.4);
}

// A compass of silver on blue enamel.
void compass(cairo_t* c) {
    painted(disc({}, 50), around({-14, -18}, {}, 52, {0x58b0ff, 0x1c60cc, 0x082a74}))(c);
    for (const auto& [radius, width] : {std::pair{47.5, 4.}, {35., 1.4}}) drawn(disc({}, radius), toneAt(metal::silver, .85), width)(c);
    for (int i = 0; i < 32; i++) drawn(curve({polar({}, i * pi / 16, 41), polar({}, i * pi / 16, 45)}), 0xdcecff, 1)(c);
    for (const int first : {1, 0})
        for (int i = first; i < 8; i += 2) {
            const double angle = i * pi / 4;
            const Point tip = polar({}, angle, first ? 30 : 43);
            painted(facet({{0, 0}, polar({}, angle - pi / 4, first ? 11 : 13), tip}), 0xffffff)(c);
            painted(facet({{0, 0}, polar({}, angle + pi / 4, first ? 11 : 13), tip}), first ? 0x8ca4cc : 0xe03040)(c);
        }
}

// Silver and blue, a white sail behind it.
void hero(Figure& p) {
    p.add(matter::wood, strand("92,100 92,2", 4, 2.6), down(2, 90, {0xf0d8b0, 0x8a6a48}));
    Shape mainsail = blob("95,4 | 126,30 150,66 | 120,76 95,74 |"),
          foresail = blob("89,12 | 64,38 34,62 | 66,74 89,74 |");
    p.add(matter::cloth, mainsail, along({94, 10}, {146, 78}, {0xffffff, 0xf4f8ff, 0xa8c4e8}));
    p.add(matter::cloth, foresail, along({90, 10}, {42, 78}, {0xffffff, 0xdce8fa, 0x88a8d8}));
    p.add(matter::cloth, blob("92,2 | 104,6 116,4 | 104,12 92,12 |"), 0xe83a3a);
    const WheelLook marble{.pockets = 37,
                           .metal = metal::seaSilver,
                           .rim = {0xffffff, 0xc8d6e6, 0x7a8ea8},
                           .cone = {0x8ad0ff, 0x2a6ac8, 0x0c2a6a},
                           .red = 0x2a8af0,
                           .black = 0x0e2a5a,
                           .zero = 0xe8ecf4};
    wheelAtRest(p, marble, {90, 76}, 66, 21);
}

}  // namespace

GameLook tile() { return {"roulette_36a", "Blue Marble Roulette", 0x1f62b8, 0xe6ecf2, metal::seaSilver, hero, typeface::sport, "蓝云石轮盘",
                          "Roulette Cẩm Thạch", {}, "รูเล็ต หินอ่อน"}; }

roulette::Look look() {
    return {{"roulette_36a", 0x2f7ad8, 0x0c2c66, 0x9fe4ff, &metal::silver, marble(0xf0f4f8, 0x8a9cb4), waves, typeface::sport},
            silver, silverKnight, {}, compass};
}

}  // namespace art::roulette_36a
