#include "media/multiplayer/characters.h"


namespace art {

TablePerson stoutLandlord() {
    return {.face = {.centre = {92, 82}, .size = 37, .skin = 0xffcca4, .iris = 0x6a3c1c, .eyeSize = .65, .smile = .9, .man = true,
                     .skull = Skull::square, .chin = .14, .turn = -.26, .frown = .3, .wry = -.6},
            .hair = {hairHue::black, Haircut::cropped}, .coat = hue::red, .rim = 176, .cuff = 0xffd060,
            .dress = [](Figure& p, const TablePerson& who) {
                p.add(matter::silk, strand({who.chest(-.6, 1.5), who.chest(0, 1.86), who.chest(.6, 1.5)}, 9, 9), 0xffd060);
             },
            .adorn = [](Figure& p, const TablePerson& who) {
                const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(onHead(who.face, x, y), sharp); };
                for (const double side : {-1., 1.})
                    p.add(matter::fur, strand({at(side * .05, .54), at(side * .42, .5), at(side * .64, .72), at(side * .6, 1.1)}, 7, 1.4), 0x2c1828);
                p.add(matter::silk, blob({at(-1.14, -.5, true), at(-1.02, -1.3), at(0, -1.76), at(1.02, -1.3), at(1.14, -.5, true), at(0, -.76)}),
                      0x38346c);
                p.add(matter::forged(metal::gold, 2), strand({at(-1.14, -.6), at(0, -.86), at(1.14, -.6)}, 10, 10));
                p.add(matter::gem, oval(at(0, -.86), 9, 8), 0x2cd890);
                p.add(matter::gem, disc(at(0, -1.82), 6.4), 0xf0283c);
             },
            .handsFree = false, .lean = -.05};
}

// A jester whose tight cap has three horns with bells.
void jesterHead(Figure& p, Point middle, double size, const Motley& motley) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(middle + Point{x, y} * size, sharp); };
    p.add(matter::silk, star(at(0, 1.24), 8, size * 1.33, size * .7), motley.ruff);
    for (const double side : {-1., 1.}) p.add(matter::cast(metal::gold), disc(at(side * .95, 1.95), size * .15));
    p.add(matter::silk, blob({at(-1.22, .5), at(-1.2, -.6), at(0, -1.4), at(1.2, -.6), at(1.22, .5), at(0, 1.36)}), motley.left);
    face(p, {.centre = middle, .size = size, .skin = 0xffd4ac, .iris = 0x2f8ac0, .eyeSize = .7, .smile = .78, .man = true, .skull = Skull::slender,
             .nose = Nose::hooked, .chin = .15, .mood = Mood::sly, .turn = .22});
    for (const double side : {-1., 1.})
        p.add(matter::fur, strand({at(.1, .5), at(.1 + side * .26, .48), at(.1 + side * .5, .36)}, size * .14, size * .04), 0x4a2418);
    p.add(matter::fur, blob({at(-.2, 1.02), at(.12, .96), at(.42, 1.02), at(.16, 1.62, true)}), 0x4a2418);
    const auto horn = [&](const Line& path, Colour colour) {
        p.add(matter::silk, strand(path, size * .9, size * .2), colour);
        p.add(matter::cast(metal::gold), disc(path.back() + Point{0, path[1].y < path[2].y ? size * .1 : 0}, size * .22));
    };
    horn({at(-.5, -.9), at(-1.1, -1.66), at(-1.5, -1.1)}, motley.left);
    horn({at(.5, -.9), at(1.1, -1.66), at(1.5, -1.1)}, motley.right);
    horn({at(0, -.9), at(.04, -1.5), at(.1, -2.05)}, motley.top);
    p.add(matter::forged(metal::gold, size * .1), strand({at(-1.12, -.62), at(0, -.94), at(1.12, -.62)}, size * .29, size * .29));
}

void bullHead(Figure& p) {
    p.addPair(matter::horn, strand("68,50 36,44 24,26 32,8", 20, 2), down(8, 56, {0x8a7458, 0xfff4d8, 0xfff4d8}));
    p.addPair(matter::hide, leaf({64, 66}, {22, 70}, 11), 0x9a4c20);
    p.add(matter::hide, blob("92,34 124,44 130,78 118,116 92,128 66,116 54,78 60,44"), down(34, 128, {0xd8782c, 0x9a4418}));
    p.add(matter::fur, blob("72,40 92,28 112,40 102,56 | 94,48 | 86,58 |"), 0x5a2810);
    p.addPair(matter::porcelain, blob("66,68 | 85,77 | 76,84 68,79"), white, painted(disc({77, 77}, 4.4), 0x241008));
    p.markPair(drawn(curve("63,64 87,75"), 0x3a1808, 3.4));
    p.add(matter::skin, oval({92, 116}, 31, 22), 0xffc8a0);
    p.markPair(painted(oval({80, 113}, 4.6, 6.4, -.4), 0x5a2418));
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
