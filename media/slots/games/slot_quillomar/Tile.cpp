// The game's tile in the lobby: a giant manta with stars on her back leaps before the moon.
#include "media/lobby/tiles/GameTile.h"

namespace art::slot_quillomar {

namespace {

// In radians, about 11 degrees; the minus sign lifts her right side. manta turns both its shapes
// and its cairo drawing by lean around mantaMiddle, so the stars and eyes stay on her body.
const double lean = -.20;
const Point mantaMiddle{90, 60};

void moon(Figure& p) {
    Point centre{100, 54};
    p.add(matter::porcelain, disc(centre, 48), around({90, 40}, 66, {0xffffff, 0xe4f4ff, 0xa8c8ee}), [&](cairo_t* c) {
        const double seas[][3] = {{84, 34, 11}, {118, 30, 8}, {128, 56, 12}, {78, 70, 9}, {110, 84, 10}};
        for (auto& [x, y, r] : seas) painted(oval({x, y}, r, r * .8, .4), {0x7aa0d0, .35})(c);
    });
}

// Only the right half is given. left mirrors it at x = 90, so 176 becomes 4, and also reverses the
// run, so that the outline goes on in one direction: out along the shoulder, back along the wing,
// then the same on the left in the opposite order.
Shape body() {
    Line shoulder{"95,33 110,33 132,38 154,47 176,66"};
    Line wing{"176,66 152,66 130,73 112,87 97,95 90,97"};
    auto left = [](Line run) {
        for (Point& point : run) point.x = 180 - point.x;
        std::reverse(run.begin(), run.end());
        return run;
    };
    return blob(joined({shoulder, wing, left(wing), left(shoulder)}));
}

void stars(cairo_t* c) {
    struct Star {
        Point at;
        double size;
    };
    const Star sky[] = {{{90, 46}, 3.4}, {{74, 54}, 2.4}, {{106, 54}, 2.4}, {{58, 58}, 2},   {{122, 58}, 2},
                        {{90, 62}, 2.6}, {{82, 74}, 2},   {{98, 74}, 2},    {{42, 61}, 1.7}, {{138, 61}, 1.7},
                        {{90, 84}, 1.7}, {{68, 68}, 1.5}, {{112, 68}, 1.5}};
    // Glows first, then the lines, then the stars, so the bright points stay on top. The curves
    // below repeat positions from the table, so a star that moves must be moved there as well.
    for (auto [at, size] : sky) painted(disc(at, size * 3), fading(at, size * 3, {0x54f0e0, .9}))(c);
    drawn(curve("42,61 58,58 74,54 90,46 106,54 122,58 138,61"), {0x9afff4, .5}, .8)(c);
    drawn(curve("90,46 90,62 90,84"), {0x9afff4, .4}, .8)(c);
    for (auto [at, size] : sky) painted(star(at, 4, size * 1.5, size * .5), white)(c);
}

void eyes(cairo_t* c) {
    for (Point at : Line{"75,41 105,41"}) {
        painted(disc(at, 2.6), 0x04102c)(c);
        painted(disc(at + Point{-.8, -1}, .9), 0xffffff)(c);
    }
}

void manta(Figure& p) {
    auto leaning = [](Shape shape) { return turned(shape, mantaMiddle, lean); };
    const Tones lobe{0x5ac8f0, 0x1a4a9a};  // colours of the two lobes beside her mouth
    Shape back = blob("90,32 102,36 107,56 100,82 90,96 80,82 73,56 78,36");
    // Tail and lobes come before the body, which hides where they join it. leaning turns only the
    // shapes; the gradients keep to the upright picture.
    p.add(matter::hide, leaning(strand("90,92 93,108 104,120 120,126", 5, 1)), 0x1a4a8a);
    p.add(matter::hide, leaning(strand("78,42 76,28 81,18", 11, 4)), down(14, 44, lobe));
    p.add(matter::hide, leaning(strand("102,42 104,28 99,18", 11, 4)), down(14, 44, lobe));
    p.add(matter::hide, leaning(body()), around({84, 50}, 92, {0x4aa4f4, 0x2a6ad8, 0x1a44a0, 0x1c4ab0}));
    p.add(matter::hide, leaning(back), down(32, 96, {0x6ac0ff, 0x2a6ad4, 0x143c90}));
    p.mark([](cairo_t* c) {
        // leaning works on a Shape, so this drawing is turned through cairo instead. The calls act
        // on a point in reverse order: the middle goes to the origin, the point turns there, and
        // then it goes back.
        cairo_translate(c, mantaMiddle.x, mantaMiddle.y);
        cairo_rotate(c, lean);
        cairo_translate(c, -mantaMiddle.x, -mantaMiddle.y);
        stars(c);
        eyes(c);
    });
}

// Water that splashes where the manta has left it.
void splash(Figure& p) {
    const Tones water{0xe8ffff, 0x5ad0ec, 0x12689c};
    const Point at{92, 119};
    // Presses a shape flat to .15 of its height, so the rings look like circles on the water. The
    // largest, of radius 62, reaches only 9.3 up and down from 119, which is why its gradient runs
    // from 110 to 129.
    auto lying = [&](Shape shape) { return scaled(shape, at, 1, .15); };
    p.add(matter::gem, lying(ring(at, 62, 54)), down(110, 129, water));
    p.add(matter::gem, lying(ring(at, 42, 34)), down(113, 125, water));
    p.add(matter::gem, lying(disc(at, 22)), down(116, 123, water));
    for (Point drop : Line{"44,106 60,98 76,108 112,106 128,97 142,107 34,97 152,95"})
        p.add(matter::gem, strand({drop, drop + Point{0, 5}}, 2, 5), 0xc8fbff);
}

// The splash lies before the moon and behind the manta, so her tail passes in front of the rings.
void tilePicture(Figure& p) {
    moon(p);
    splash(p);
    manta(p);
}

}  // namespace

TileLook tile() {
    return {"slot_quillomar", "Manta Moonrise", 0x04304e, 0x54f0e0, metal::seaSilver, tilePicture, typeface::sport, "月升蝠鲼"};
}

}  // namespace art::slot_quillomar
