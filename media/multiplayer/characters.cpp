#include "media/multiplayer/characters.h"

#include "media/parts/Folk.h"

namespace art {

void stoutLandlord(Figure& p) {
    const Face lord{.centre = {92, 68}, .size = 32, .iris = 0x6a3c1c, .closed = .2, .smile = .9, .man = true, .jaw = 1.35, .turn = -.26,
                    .frown = .5, .wry = -.9};
    p.add(matter::silk, blob("70,98 | 114,98 | 148,118 158,166 | 26,166 | 36,118"), glazed(80, 190, hue::red));
    ears(p, lord);
    face(p, lord);
    const Point lip = onHead(lord, 0, .6);
    for (const double side : {-1., 1.})
        p.add(matter::fur, strand({lip + Point{side * 2, 0}, lip + Point{side * 13, -1}, lip + Point{side * 21, 8},
                                   lip + Point{side * 22, 20}}, 5, 1), 0x2c1828);
    p.add(matter::silk, blob("58,46 | 66,20 92,12 118,20 126,46 |"), 0x2c2848);
    p.add(matter::forged(metal::gold, 2), plate(56, 38, 72, 11, 5));
    p.add(matter::gem, oval({92, 42}, 8, 7), 0x2cd890);
    p.add(matter::gem, disc({92, 11}, 6), 0xf0283c);
}

void bullHead(Figure& p) {
    p.twins(matter::horn, strand("68,50 36,44 24,26 32,8", 20, 2), down(8, 56, {0x8a7458, 0xfff4d8, 0xfff4d8}));
    p.twins(matter::hide, leaf({64, 66}, {22, 70}, 11), 0x9a4c20);
    p.add(matter::hide, blob("92,34 124,44 130,78 118,116 92,128 66,116 54,78 60,44"), down(34, 128, {0xd8782c, 0x9a4418}));
    p.add(matter::fur, blob("72,40 92,28 112,40 102,56 | 94,48 | 86,58 |"), 0x5a2810);
    p.twins(matter::porcelain, blob("66,68 | 85,77 | 76,84 68,79"), white, painted(disc({77, 77}, 4.4), 0x241008));
    p.twinMarks(drawn(curve("63,64 87,75"), 0x3a1808, 3.4));
    p.add(matter::skin, oval({92, 116}, 31, 22), 0xffc8a0);
    p.twinMarks(painted(oval({80, 113}, 4.6, 6.4, -.4), 0x5a2418));
    p.add(matter::cast(metal::gold), wire("81,116 75,136 92,152 109,136 103,116", 5));
}

void sitBehind(Figure& figure, const Shape& table) {
    fade(figure.canvas, [&](cairo_t* c) {
        filled(white)(c);
        cairo_set_operator(c, CAIRO_OPERATOR_DEST_OUT);
        painted(table, white)(c);
        cairo_set_operator(c, CAIRO_OPERATOR_OVER);
    });
}

Drawing portrait(std::function<void(Figure&)> draw, Point corner, double size) {
    const auto whole = [draw = std::move(draw)](cairo_t* c) {
        Figure figure(c, Size{184, 184});
        draw(figure);
        figure.outline({0x200c08, .85}, 1.6);
        figure.canvas.put(c);
    };
    return placed(whole, corner, size / 184);
}

}  // namespace art
