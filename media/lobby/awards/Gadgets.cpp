/*
 * Draws the gadgets among the prizes, each by stacking parts on the Figure it is given, from the
 * back to the front. Later parts hide the ends and edges of earlier ones, so the order of the
 * calls is part of the drawing. Coordinates are absolute and mostly arranged around x = 210. The
 * helpers give several gadgets the same lit screen, a common casing material and a way to lean.
 */
#include "media/lobby/awards/Prizes.h"

namespace art {

namespace {

const Matter shell{.relief = Relief::bevelled,
                   .edge = 5,
                   .depth = .8,
                   .ambient = .7,
                   .diffuse = .55,
                   .gloss = .8,
                   .focus = 26,
                   .rim = .8};
const Tones graphite{0x5a6484, 0x262c44, 0x0c0e1c}, evening{0x5a3ae0, 0xe04a9a, 0xffb45a};

// A lit screen with a picture of hills at sunset; light falls across its glass.
void screen(Figure& p, const Area& area, double rounding) {
    const auto [x, y, w, h] = area;
    const Shape edge = plate(area, rounding);
    // The layers go from far to near: sky, sun, far hills, near hills, glare. The hills run 20
    // units past the area on purpose, and the clip to the rounded edge trims them, so no gap can
    // show at the sides. The sun's radius follows the shorter side: a screen of 116 by 260 gets
    // 116 * .17, about 20.
    p.mark(clipped(
        edge, all({painted(edge, down(y, y + h, evening)),
                   painted(disc({x + w * .62, y + h * .56}, std::min(w, h) * .17), 0xfff4c8),
                   painted(blob({{x - 20, y + h * .72},
                                 {x + w * .3, y + h * .52},
                                 {x + w * .6, y + h * .76},
                                 {x + w + 20, y + h * .6},
                                 {x + w + 20, y + h + 20, corner},
                                 {x - 20, y + h + 20, corner}}),
                           0x5a1e7a),
                   painted(blob({{x - 20, y + h * .9},
                                 {x + w * .4, y + h * .8},
                                 {x + w + 20, y + h * .72},
                                 {x + w + 20, y + h + 20, corner},
                                 {x - 20, y + h + 20, corner}}),
                           0x2a0e4a),
                   painted(facet({{x, y}, {x + w * .42, y}, {x + w * .12, y + h}, {x, y + h}}), {0xffffff, .14})})));
}

// Draws a thing that leans to one side, but lights it as if it stood upright.
void lean(Figure& p, double angle, const std::function<void(Figure&)>& draw) {
    p.stamp([&](cairo_t* c) {
        // Cairo applies the last transformation first: the point (210, 180) moves to the origin,
        // the turn happens there, and the point moves back. Without the two shifts the thing would
        // swing around the corner of the picture. Positive angles turn clockwise, since y grows
        // downwards.
        cairo_translate(c, 210, 180);
        cairo_rotate(c, angle);
        cairo_translate(c, -210, -180);
        // The part has a canvas of its own that reaches 60 units past the left and top, so that
        // pieces near the border have room when they are turned.
        Figure part(c, {-60, -60, 540, 500});
        draw(part);
        part.canvas.put(c);
    });
}

}  // namespace

namespace {

// An open watch case lined with satin, and in it the roll around which the strap closes.
void openCase(Figure& p) {
    const Tones leather{0x2c4ad0, 0x182a8c, 0x0a1248};
    p.add(matter::lacquer(7), plate(66, 6, 288, 310, 30), down(6, 316, leather));
    p.add(matter::forged(metal::gold, 4), drawn(plate(72, 12, 276, 298, 25), white, 5));
    const Shape lining = plate(84, 24, 252, 290, 18);
    p.add(matter::cloth, lining, around({210, 130}, 190, {0xfffdf4, 0xf6e6c4, 0xb88c58}), [](cairo_t* c) {
        // The folds stand 30 apart at the top and 21 apart at the bottom. For i = 5 a fold runs
        // from x = 360 through 335 to 315.
        for (int i = -5; i <= 5; i++)  // folds of the lining, gathered towards the lower edge
            drawn(curve({{210 + i * 30., 20}, {210 + i * 25., 140}, {210 + i * 21., 314}}), {0x7a4a20, .16}, 5)(c);
    });
    // A blurred stroke along the lining's edge makes the case look deep. It comes before the roll,
    // which would otherwise be darkened too.
    p.smudge(drawn(lining, {0x3c1c08, .5}, 10), 7);
    // A copy, so the greater depth applies to the roll alone and not to everything made of cloth.
    Matter satin = matter::cloth;
    satin.depth = 1.1;
    // The tones run across the roll, from its left side at 134 to its right side at 286, and this
    // is what makes a flat plate look round.
    p.add(satin, plate(134, 60, 152, 246, 34), along({134, 0}, {286, 0}, {0xb08040, 0xffe9b8, 0xf4d090, 0x8a5820}));
}

// The front of a watch case, which hides where the strap ends.
void caseFront(Figure& p) {
    const Area front{50, 304, 320, 40};
    p.add(matter::lacquer(7), plate(front, 12), down(304, 344, {0x3c5ee8, 0x1c309c, 0x0a1248}));
    // The side is -1 or 1 and mirrors the triangle about x = 210, so one formula gives both lower
    // corners: the outer edge lies at 50 or at 370.
    for (const double side : {-1., 1.})
        p.add(matter::forged(metal::gold, 4), facet({{210 + side * 160, 318}, {210 + side * 160, 344}, {210 + side * 130, 344}}));
    p.add(matter::forged(metal::gold, 5), plate(46, 296, 328, 13, 6));
}

// A watch strap: wide where it meets the watch, and darker where it runs around the roll.
void strapAround(Figure& p, const Shape& part, double top, double bottom, bool rising) {
    // A rising strap is darkest at its top and the other at its bottom, because those are the ends
    // that bend away around the roll. The bright tone lies nearer to the watch in both.
    const Tones leather = rising ? Tones{{0, 0x4a1e0a}, {.5, 0xc8743a}, {1, 0xa0562a}} : Tones{{0, 0xa0562a}, {.35, 0xb8682f}, {1, 0x3c1606}};
    p.add(matter::hide, part, down(top, bottom, leather), [=](cairo_t* c) {
        for (const double x : {172., 248.}) {
            const Line path{{x, top}, {x, bottom}};
            for (const Point stitch : placesAlong(path, 9)) drawn(curve({stitch, stitch + Point{0, 5}}), 0xffe6b8, 2.4)(c);
        }
    });
}

}  // namespace

// Builds the watch from the back: case, strap, case front, then the watch over the strap's inner
// ends. These ends lie at y = 124 and 214, well inside the dial, which covers 77 to 263. Moving
// the watch means moving the strap as well, since only part of the drawing is placed relative to
// `at`.
void wristWatch(Figure& p) {
    const Point at{210, 170};
    p.view({-52, -68}, 525);  // smaller, so that the podium shows around the case
    openCase(p);
    strapAround(p, blob("158,124 | 160,82 166,66 | 210,61 | 254,66 260,82 | 262,124 |"), 61, 114, true);
    strapAround(p, blob("158,214 | 160,264 168,318 | 252,318 | 260,264 262,214 |"), 226, 318, false);
    caseFront(p);
    // The watch itself is thick: its side shows below, its crown on the right.
    p.add(matter::forged(metal::gold, 5), plate(300, 160, 22, 26, 6), white, [](cairo_t* c) {
        for (double y = 163; y < 186; y += 4) drawn(curve({{300, y}, {322, y}}), {0x5a2c04, .6}, 1.4)(c);
    });
    for (const double y : {100., 236.})
        for (const double x : {160., 244.}) p.add(matter::forged(metal::gold, 5), plate(x, y - 8, 16, 30, 6));
    // This disc is as large as the next one but shifted by (3, 10). The next disc covers all but a
    // crescent, which reads as the side of the watch.
    p.add(matter::forged(metal::gold, 6), disc(at + Point{3, 10}, 93), along({117, 0}, {303, 0}, {0x8a4a08, 0xffe9a0, 0xc07a14, 0xfff0b8, 0x7a3c04}));
    p.add(matter::forged(metal::gold, 13), disc(at, 93));
    p.mark(ring(at, 90, 80), along(at - Point{70, 80}, at + Point{70, 80},  // polished: bands of bright and dark
                                   {{0, {0xffffff, .9}}, {.16, {0x7a4206, .5}}, {.32, {0xfff6c8, .8}}, {.5, {0x8a4c08, .55}},
                                    {.68, {0xfff0b0, .7}}, {.84, {0x5c2c02, .6}}, {1, {0xffe9a0, .7}}}));
    p.add(matter::porcelain, disc(at, 75), around(at + Point{-20, -24}, 118, {0xffffff, 0xf0f2fa, 0x9cb0dc}));
    for (int hour = 0; hour < 12; ++hour) {
        // Every third mark is longer and thicker: it starts 50 from the centre instead of 58, and
        // all end at 68. Hour 3 gives a turn of pi / 2.
        const double turn = hour * pi / 6, from = hour % 3 ? 58 : 50, thick = hour % 3 ? 4.4 : 8;
        p.add(matter::cast(metal::gold), strand({at + dial(turn, from), at + dial(turn, 68)}, thick, thick));
    }
    // The hands use the same angles as the hour marks, pi / 6 for an hour. The short one at -1.05
    // lies two hours before twelve, and the long one at .95 lies a little before the second mark,
    // so the watch shows about nine minutes past ten.
    p.add(matter::enamel, leaf(at, at + dial(-1.05, 42), 7), 0x1c2a7a);
    p.add(matter::enamel, leaf(at, at + dial(.95, 58), 5.4), 0x1c2a7a);
    // The two angles differ by 3.14, half a turn, so the red hand runs straight through the centre
    // with a short tail on the far side.
    p.mark(strand({at + dial(3.5, 14), at + dial(.36, 62)}, 2.4, 1.4), 0xe0243c);
    // The cap comes after the hands to cover the place where they cross.
    p.add(matter::cast(metal::gold), disc(at, 7));
    // A window is mirrored in the glass.
    p.mark(clipped(disc(at, 73), all({painted(facet({at + Point{-66, -10}, at + Point{10, -86}, at + Point{40, -86}, at + Point{-66, 22}}), {0xffffff, .42}),
                                      painted(facet({at + Point{-66, 34}, at + Point{54, -86}, at + Point{66, -86}, at + Point{-66, 46}}), {0xffffff, .3})})));
    // Ends the smaller view set at the start. The glints below are placed in the picture's usual
    // coordinates, so they don't follow if the watch's view is changed.
    p.view();
    for (const auto& [spot, size] : {std::pair{Point{155, 139}, 24.}, {Point{270, 226}, 16.}}) {
        p.mark(star(spot, 4, size, size * .12), white);
        p.lamp(spot, size * 1.3, {0xfff4c0, .9});
    }
}

void phone(Figure& p) {
    lean(p, .12, [](Figure& q) {
        q.add(matter::forged(metal::gold, 5), plate(142, 22, 140, 288, 26));
        q.add(shell, plate(147, 27, 130, 278, 22), down(27, 305, graphite));
        screen(q, {154, 36, 116, 260}, 15);
        constexpr std::uint32_t colours[] = {0xff5a5a, 0xffc03a, 0x4ad86a, 0x3aa8ff, 0xb46aff, 0xff7ac0};
        // Two rows of three icons: i = 4 has column 1 and row 1, so it stands at x = 164 + 34 =
        // 198 and y = 62 + 36 = 98.
        for (int i = 0; i < 6; ++i) q.add(matter::gem, plate(164 + i % 3 * 34, 62 + i / 3 * 36, 26, 26, 7), colours[i]);
        q.mark(plate(192, 42, 40, 9, 4.5), 0x0a0c18);
    });
}

void camera(Figure& p) {
    const Point lens{214, 214};
    p.add(shell, blob("150,130 | 168,92 | 256,92 | 274,130 |"), down(92, 134, graphite));
    p.add(matter::forged(metal::seaSilver, 4), plate(92, 108, 40, 22, 6));
    p.add(matter::gem, plate(182, 100, 60, 20, 5), 0xdff4ff);
    p.add(shell, plate(66, 124, 292, 186, 26), down(124, 310, graphite));
    // The hide covers y = 160 to 270. The two gold strips that follow overlap its upper and lower
    // edges and hide them.
    p.add(matter::hide, plate(66, 160, 292, 110), down(160, 270, {0x7a3018, 0x4a1a0c}));
    p.add(matter::forged(metal::gold, 3), plate(66, 156, 292, 5));
    p.add(matter::forged(metal::gold, 3), plate(66, 268, 292, 5));
    p.add(matter::gem, disc({324, 142}, 8), 0xff3a4a);
    // The lens is a stack of discs around one point, each smaller than the one before: 88, 76, a
    // thin ring at 64, 52 and 22. Drawn in another order, the larger would bury the smaller.
    p.add(matter::forged(metal::seaSilver, 7), disc(lens, 88));
    p.add(shell, disc(lens, 76), 0x1c2036);
    p.add(matter::forged(metal::gold, 2.4), ring(lens, 64, 60));
    p.add(matter::glass, disc(lens, 52), around(lens + Point{-14, -18}, 74, {0x9a7aff, 0x2a2a90, 0x080a24}));
    p.mark(disc(lens, 22), around(lens, 22, {0x04040c, 0x12143a}));
    p.smudge(oval(lens + Point{-20, -24}, 17, 10, -.7), {0xffffff, .85}, 1.4);
    p.smudge(oval(lens + Point{22, 24}, 9, 5, -.7), {0xc8a0ff, .7}, 1.4);
}

void tablet(Figure& p) {
    lean(p, -.07, [](Figure& q) {
        q.add(matter::forged(metal::seaSilver, 5), plate(58, 64, 304, 226, 22));
        q.add(shell, plate(63, 69, 294, 216, 18), down(69, 285, graphite));
        screen(q, {78, 82, 264, 190}, 8);
        // The button sits in the margin between the screen's right edge at 342 and the casing's at
        // 357, halfway down the screen.
        q.mark(disc({350, 177}, 4), 0x5a6484);
    });
    // The pen is drawn outside lean, so it keeps these coordinates and does not turn with the
    // tablet.
    p.add(matter::forged(metal::gold, 3), wire("330,306 390,180", 9));
    p.add(matter::porcelain, facet("326,316 326,300 336,304"), 0xfff4e0);
}

void laptop(Figure& p) {
    p.add(matter::forged(metal::gold, 5), plate(84, 48, 252, 188, 18));
    p.add(shell, plate(92, 56, 236, 176, 12), 0x10121e);
    screen(p, {102, 66, 216, 152}, 5);
    p.add(matter::forged(metal::gold, 6), blob("88,230 | 332,230 | 384,306 | 378,324 | 42,324 | 36,306 |"));
    p.add(matter::lacquer(3), facet("98,236 322,236 364,302 56,302"), along({60, 236}, {360, 302}, {0x8a6cf0, 0x3c2498, 0x1c1060}));
    for (int row = 0; row < 4; ++row)
        for (int key = 0; key < 10; ++key) {
            // Each row is 17 wider than the one behind it and stays centred on 210, which gives
            // the keyboard its perspective. Row 0 starts at x = 105 with keys 21 apart, row 3 at
            // 79.5 with keys 26.1 apart. The 2.8 taken off each key's width is the gap between
            // neighbours.
            const double wide = 210 + row * 17, x = 210 - wide / 2 + key * wide / 10, y = 241 + row * 9.6;
            p.add(matter::lacquered, plate(x + 1.4, y, wide / 10 - 2.8, 7.4, 2), 0xf0f4ff);
        }
    p.add(matter::cast(metal::gold), facet("172,283 248,283 254,298 166,298"));
    // Centred on the screen and drawn last, so that its glow also falls on the keyboard.
    p.lamp({210, 142}, 190, {0xff7ad0, .35});
}

void television(Figure& p) {
    p.add(matter::forged(metal::gold, 4), plate(118, 306, 184, 14, 7));
    // The neck reaches up to y = 262 while the frame ends at 272, so the frame drawn next hides
    // the joint.
    p.add(matter::forged(metal::gold, 4), facet("190,262 230,262 240,312 180,312"));
    p.add(matter::forged(metal::gold, 4), plate(26, 50, 368, 222, 10));
    p.add(shell, plate(30, 54, 360, 214, 7), 0x0c0e18);
    screen(p, {37, 61, 346, 198}, 3);
}

void headphones(Figure& p) {
    p.add(matter::forged(metal::gold, 6), strand("92,214 96,132 140,70 210,48 280,70 324,132 328,214", 20, 20));
    p.add(matter::cloth, strand("132,78 170,56 210,48 250,56 288,78", 31, 31), down(34, 96, {0x6a4ae0, 0x2a1470}));
    // Draws one ear cup; `side` is -1 for the left and 1 for the right. Multiplying each sideways
    // offset by it mirrors the cup, so the cushion always points inwards and the ornament
    // outwards.
    const auto cup = [&](double side) {
        const Point at{210 + side * 118, 238};
        p.add(matter::cloth, oval(at + Point{-side * 22, 0}, 26, 62), {0x2a1a3c});
        p.add(shell, oval(at, 34, 70), down(168, 308, {0x9a7aff, 0x5a2ee0, 0x240a70}));
        // Squeezed to .46 of its width about its own centre, because the cup is seen from the
        // side: a radius of 46 becomes about 21 across.
        p.add(matter::forged(metal::gold, 3),
              scaled(ring(at + Point{side * 5, 0}, 46, 40), at + Point{side * 5, 0}, .46, 1));
        p.add(matter::chased(metal::gold, 5),
              scaled(star(at + Point{side * 5, 0}, 5, 26, 11), at + Point{side * 5, 0}, .5, 1));
    };
    cup(-1);
    cup(1);
}

void console(Figure& p) {
    const Shape body = blob(
        "92,150 150,128 210,138 270,128 328,150 362,238 350,302 312,302 272,248 210,244 148,248 108,302 70,302 58,238");
    p.add(matter::lacquer(12), body, down(126, 304, {0xffffff, 0xe4e6f4, 0xa0a6c4}));
    const auto stick = [&](Point at) {
        p.add(matter::forged(metal::gold, 3), disc(at, 25));
        p.add(shell, disc(at, 20), 0x262c44);
        p.mark(disc(at, 12), around(at, 12, {0x5a6484, 0x1a1e30}));
    };
    stick({162, 224});
    stick({258, 224});
    // Both bars are centred on (128, 173.5) and joined into one shape, so the cross is added as a
    // single piece rather than as one bar lying on another.
    p.add(shell, together({plate(106, 166, 44, 15, 4), plate(120.5, 151.5, 15, 44, 4)}), 0x262c44);
    struct Key {
        Point at;
        std::uint32_t colour;
    };
    // The four buttons lie 20 units from (292, 174), which mirrors the middle of the cross about x
    // = 210.
    for (const Key& key :
         {Key{{292, 154}, 0xffc42a}, {{312, 174}, 0xf02a44}, {{292, 194}, 0x3fd84a}, {{272, 174}, 0x3aa8ff}})
        p.add(matter::gem, disc(key.at, 11), key.colour);
    p.add(matter::chased(metal::gold, 5), star({210, 176}, 5, 20, 8.6));
}

}  // namespace art
