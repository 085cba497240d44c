// A stone table in a garden. Pine boughs hang over the table, and a blue river crosses the board.
#include "media/multiplayer/MultiplayerLook.h"
#include "media/parts/Maple.h"
#include "media/parts/Scenery.h"
#include "records/ChineseChess.h"

namespace art::p2p_chinesechess_multiplayer {

// ---- the pieces

// A wooden piece with a character cut into its face. `size` is its width, including its side.
static void piece(Figure& figure, Point middle, double size, char letter) {
    // The case of the letter carries the colour: capitals are red pieces, small letters black
    // ones, and each has its own form of the character. The map is built once, on the first call.
    // A letter that isn't in it makes at() throw further down, so a new piece needs its entry here
    // first.
    static const std::map<char, const char*> characters{{'K', "帥"}, {'A', "仕"}, {'E', "相"}, {'H', "傌"}, {'R', "俥"}, {'C', "炮"}, {'P', "兵"},
                                                        {'k', "將"}, {'a', "士"}, {'e', "象"}, {'h', "馬"}, {'r', "車"}, {'c', "砲"}, {'p', "卒"}};
    // Capitals come before small letters in ASCII, so 'K' is red and 'k' is not.
    const bool red = letter < 'a';
    // The face takes .9 of the size and leaves room for the side below it. At size 68 the radius
    // is 30.6 and the lowest disc hangs 4.3 deeper, so the piece stands about 65.5 high.
    const double r = size * .45;
    const Colour ink = red ? 0xffdc7a : 0xfff2d8;
    const Tones lacquer = red ? Tones{0xff7a58, 0xc81c20, 0x6a0810} : Tones{0x6c7484, 0x282c38, 0x0a0c14};
    figure.add(matter::wood, together({disc(middle + Point{0, r * .14}, r), disc(middle + Point{0, r * .06}, r)}), red ? 0x7a1c14 : 0x3c2c20);
    // The face covers the two wooden discs except for their lower rims, which look like the
    // thickness of the piece. The gradient's centre lies half a radius up and to the left, and its
    // reach of 1.7 radii still takes in the far edge of the face at 1.5.
    figure.add(matter::lacquer(size * .06), disc(middle, r), around(middle - Point{r * .3, r * .4}, r * 1.7, lacquer));
    figure.mark(ring(middle, r * .86, r * .78), ink);
    const Font font{"Noto Serif CJK TC Bold", r * 1.2};
    const Shape cut = lettering(characters.at(letter), font, centred(characters.at(letter), font, middle));
    // The dark copy must come before the character, which then covers most of it. Its shift is
    // fixed and doesn't grow with the size.
    figure.mark(moved(cut, {.8, 1.6}), {0x180408, .8});
    // The stroke has the same ink and only thickens the character, by about .6 on each side at
    // size 68.
    figure.mark(drawn(cut, ink, size * .018)), figure.mark(cut, ink);
}

static void generals(Figure& figure) {
    figure.contact = {.blur = 4, .strength = .7, .offset = {3, 6}};
    // The black general comes first because the two overlap: their middles are about 68 apart,
    // while their radii add up to about 91. So the red one lies in front.
    piece(figure, {124, 52}, 94, 'k');
    piece(figure, {60, 74}, 108, 'K');
}

TileLook tile() { return {"p2p_chinesechess_multiplayer", "Chinese Chess", 0xbd8a4c, 0xc4201e, metal::gold, generals, typeface::brush,
                          "中国象棋", "Cờ Tướng", "Catur Tiongkok", "หมากรุกจีน"}; }

// ---- the marks around the pieces

static void corners(cairo_t* c, Point middle, double reach, double length, Colour colour, double width) {
    // The two signs pick one of the four corners, and both arms run back from it. With a reach of
    // 30 and a length of 12 they end at 18, which leaves 36 open on each side.
    for (const double x : {-1., 1.})
        for (const double y : {-1., 1.}) {
            const Point at = middle + Point{x * reach, y * reach};
            drawn(curve({{at.x - x * length, at.y}, {at, corner}, {at.x, at.y - y * length}}), colour, width)(c);
        }
}

static void addMarks(Gallery& gallery) {
    const auto add = [&](const Art& art, std::function<void(cairo_t*, Point middle)> draw) {
        // The gallery gets a function that holds its own copy of `draw`, so it can still be called
        // when the locals of this method are gone. Each drawing receives the middle of the wanted
        // picture.
        gallery.add(art.key, [draw](cairo_t* c, const Wanted& wanted) { draw(c, {wanted.size.w / 2, wanted.size.h / 2}); });
    };
    // The dark stroke goes first and is wider, so 1.3 of it shows on either side of the bright
    // one. The target and capture marks get their dark edges in the same way.
    add(lastMark, [](cairo_t* c, Point at) { corners(c, at, 30, 12, {0x08202c, .8}, 6), corners(c, at, 30, 12, 0x4fe0ff, 3.4); });
    add(targetMark, [](cairo_t* c, Point at) { painted(disc(at, 13), {0x08301c, .6})(c),
                                               painted(disc(at, 10.5), around(at - Point{3, 4}, 15, {0xd8ffd0, 0x3ccf5a}))(c); });
    // The hole of 31.5 is a little wider than the face of a piece of size 68, whose radius is
    // 30.6, so the ring goes round the face.
    add(captureMark, [](cairo_t* c, Point at) { painted(ring(at, 40, 31.5), {0x3a0408, .6})(c), painted(ring(at, 38.5, 33), 0xff4438)(c); });
    add(checkMark, [](cairo_t* c, Point at) {  // flames beneath a general in check
        // The glow fades to nothing at 54, just where the disc ends, so no hard edge shows.
        painted(disc(at, 54), around(at, 26, 54, {{0, {0xff2010, .9}}, {1, {0xff2010, 0}}}))(c);
        SeededRandom random(5);
        // Large dark flames lie at the back, with smaller and brighter ones over them. `reach`
        // shortens the tips and narrows the leaves together. The first pair names the type for the
        // whole list.
        for (const auto& [reach, colour] : {std::pair{1., 0xd81c0cu}, {.86, 0xff7a1cu}, {.72, 0xffe070u}})
            for (int i = 0; i < 18; ++i) {
                // Eighteen steps of pi / 9 make the full circle. The random shift of up to .1 is
                // less than half a step, so the flames keep their order.
                const double angle = i * pi / 9 + random.between(-.1, .1);
                // The tip is turned .22 further than the foot, so the flames lean the same way.
                // The feet at 24 are hidden by a piece of size 68, and even the shortest tips, at
                // 44 * .72 = 31.7, look out past its face.
                painted(leaf(polar(at, angle, 24), polar(at, angle + .22, random.between(44, 55) * reach), 6.4 * reach, 4), colour)(c);
            }
    });
}

// ---- the table

static void pineBough(Figure& figure, const Line& bough, double length, int seed) {
    SeededRandom random(seed);
    figure.add(matter::wood, strand(bough, 13, 3), 0x5a3420);
    // The tufts stand closer together than their needles are long, 26 apart for a length of 62, so
    // neighbours overlap.
    for (const Point at : placesAlong(bough, length * .42)) {
        const double turn = random.between(-.5, .5);
        // The dark pass comes first and has needles about 8% longer, 1.2 - .2 * .62 = 1.076, so
        // its tips stand out behind the bright pass. The turn by shade * .1 keeps the two passes
        // from lying exactly on each other.
        for (const double shade : {.62, 1.}) {
            std::vector<Shape> needles;
            // Seventeen needles from -1.6 to 1.6 radians make a fan of a little more than half a
            // circle.
            for (int i = -8; i <= 8; ++i)
                needles.push_back(strand({at, at + dial(turn + i * .2 + shade * .1, length * random.between(.8, 1.05) * (1.2 - .2 * shade))}, 3, 1));
            figure.add(matter::leaf, together(needles), around(at, length, {{0, Colour(0x2a6a40) * shade}, {1, Colour(0x7cc06a) * shade}}));
        }
        // This knot covers the point where the needles meet.
        figure.add(matter::wood, disc(at, 3.4), 0xa0683a);
    }
}

// The river between the two sides: banks, two bridges, and carp between the words.
static void river(cairo_t* c, const Area& area) {
    const double foot = area.y + area.h;
    // The water reaches 34 beyond the lines on each side, 1 less than the lacquered panel in
    // board(), and stays 4 away from the rows above and below it.
    painted(plate(area.x - 34, area.y + 4, area.w + 68, area.h - 8, 6), down(area.y, foot, {0x0c3c50, 0x1c8aa0, 0x58c8c8, 0x1c8aa0, 0x0c3c50}),
        [&](cairo_t* c) {
        SeededRandom random(7);
        // Seventy is the number of tries, not of ripples. A ripple is 46 wide, so at.x + 23 is its
        // middle. The words stand a quarter of the width to either side of the river's middle; a
        // ripple is dropped when its middle is within 90 of a word's middle, so the rest keep at
        // least 67 away from it.
        for (int ripple = 0; ripple < 70; ++ripple) {
            // Braces evaluate from left to right, so x takes its random number before y, and the
            // fixed seed gives the same ripples each time.
            const Point at{random.between(area.x - 50, area.x + area.w + 20), random.between(area.y + 8, foot - 8)};
            // Leaves out the places of the words.
            if (std::abs(std::abs(at.x + 23 - area.middle().x) - area.w * .25) < 90) continue;
            drawn(curve({at, at + Point{14, -3}, at + Point{30, 0}, at + Point{46, -2}}), {0xe8fffa, random.between(.25, .7)}, 1.8)(c);
        }
        for (int i = 0; i < 3; ++i) {
            // The three fish swim in a slanting row at 46, 50 and 54 percent of the width, which
            // keeps them in the gap between the words.
            const Point fish{area.x + area.w * (.46 + .04 * i), area.y + area.h * (.24 + .26 * i)};
            painted(together({leaf(fish - Point{13, 0}, fish + Point{12, 0}, 5), leaf(fish + Point{10, 0}, fish + Point{20, -6}, 2.6),
                leaf(fish + Point{10, 0}, fish + Point{20, 6}, 2.6)}), i % 2 ? 0xff7a2c : 0xfff4e8)(c);
        }
        for (const double y : {area.y + 5, foot - 6})  // foam along the banks
            for (double x = area.x - 34; x < area.x + area.w + 40; x += 9) painted(disc({x, y + 3 * noise(x, y)}, 3.4 + 2 * noise(x * .7, 2)),
                {0xffffff, .7})(c);
    })(c);
    // The bridges lie under the first and last files, the two that lines() carries across the
    // river without a break.
    for (const double x : {area.x, area.x + area.w}) {
        painted(plate(x - 15, area.y - 3, 30, area.h + 6, 3), along({x - 15, 0}, {x + 15, 0}, {0xe8a860, 0x9a5424}), [&](cairo_t* c) {
            for (double y = area.y; y < foot + 4; y += 8) painted(plate(x - 16, y, 32, 1.6), {0x3a1808, .7})(c);
        })(c);
        for (const double side : {-15., 13.}) painted(plate(x + side, area.y - 6, 3, area.h + 12, 1), 0xc8281c)(c);
    }
    const Font font{"Noto Serif CJK TC Bold", 42, 24};
    // The places .25 and .75 must agree with the test that keeps ripples away from the words.
    for (const auto& [words, x] : {std::pair{"楚河", .25}, {"漢界", .75}}) {
        const Shape text = lettering(words, font, {area.x + area.w * x, area.middle().y});
        drawn(text, 0x042430, 7)(c), painted(text, down(area.y + 14, foot - 14, {0xfffbe0, 0xffd868, 0xf0a838}))(c);
    }
}

// Notches in the lines where soldiers and cannons stand at the beginning.
static void notches(cairo_t* c, Colour ink) {
    // Each entry holds a row, its first file and the step to the next: {2, 1, 6} gives files 1 and
    // 7, and {3, 0, 2} gives 0, 2, 4, 6 and 8.
    for (const auto& [row, firstFile, step] : {std::tuple{2, 1, 6}, {3, 0, 2}, {6, 0, 2}, {7, 1, 6}})
        for (int file = firstFile; file < 9; file += step) {
            const Spot at = crossingAt(row, file);
            // Each crossing gets four small angles. At file 0 the left pair is left out and at
            // file 8 the right pair, since file + x would be off the board.
            for (const double x : {-1., 1.})
                for (const double y : {-1., 1.})
                    if (file + x >= 0 && file + x <= 8)
                        drawn(curve({{at.x + x * 5, at.y + y * 14}, {at.x + x * 5, at.y + y * 5, corner}, {at.x + x * 14, at.y + y * 5}}), ink, 1.8)(c);
        }
}

static void lines(cairo_t* c, Colour ink) {
    const auto line = [&](Spot from, Spot to, double width = 2) { drawn(curve({{from.x, from.y}, {to.x, to.y}}), ink, width)(c); };
    for (int row = 0; row < 10; ++row) line(crossingAt(row, 0), crossingAt(row, 8));
    for (int file = 0; file < 9; ++file) {
        // Files 0 and 8 alone leave no remainder here. The others stop at row 4 and start again at
        // row 5, which keeps the river open.
        if (file % 8 == 0) line(crossingAt(0, file), crossingAt(9, file));
        line(crossingAt(0, file), crossingAt(4, file)), line(crossingAt(5, file), crossingAt(9, file));
    }
    // These are the crossed lines of the two palaces, in rows 0 to 2 and 7 to 9 between files 3
    // and 5.
    for (const int row : {0, 7}) line(crossingAt(row, 3), crossingAt(row + 2, 5)), line(crossingAt(row, 5), crossingAt(row + 2, 3));
    const Spot first = crossingAt(0, 0), last = crossingAt(9, 8);
    drawn(plate(Area{first.x, first.y, last.x - first.x, last.y - first.y}.grown(6)), ink, 3.4)(c);
    notches(c, ink);
}

static void board(Figure& figure) {
    // The sizes below are positive only if crossing (0, 0) is the top left one and (9, 8) the
    // bottom right one.
    const Spot first = crossingAt(0, 0), last = crossingAt(9, 8);
    const Area lined{first.x, first.y, last.x - first.x, last.y - first.y};
    figure.add(matter::wood, plate(lined.grown(44), 12), down(first.y, last.y, {0x8a2c1c, 0x5a1810, 0x3a0c0c}));
    // The gold line is 3 wide around 36, so it spans 34.5 to 37.5. The panel added later reaches
    // to 35 and covers its inner edge, so no wood shows between them.
    figure.add(matter::cast(metal::gold), drawn(plate(lined.grown(36), 7), white, 3));
    for (const Point corner : {Point{lined.x - 36, lined.y - 36}, {lined.x + lined.w + 36, lined.y - 36}, {lined.x - 36, lined.y + lined.h + 36},
        {lined.x + lined.w + 36, lined.y + lined.h + 36}})
        figure.add(matter::forged(metal::brass, 2.5), star(corner, 8, 15, 10));
    figure.add(matter::lacquer(3), plate(lined.grown(35), 7), around(lined.middle() - Point{60, 120}, 620, {0xf8d494, 0xd8a05c, 0x8a5428}), [&](cairo_t* c) {
        // The slow noise bends neighbouring grain lines almost alike, while the faster one varies
        // their strength. The heights 90 to 820 are fixed, so they don't follow if the board
        // moves.
        for (double x = lined.x - 40; x < lined.x + lined.w + 40; x += 5) {
            const double sway = 16 * noise(x * .03, 3);
            drawn(curve({{x, 90}, {x + sway, 340}, {x - sway, 580}, {x, 820}}), {0x5a2c0c, .08 + .26 * noise(x * .21, 1)}, 2.2)(c);
        }
        // The river begins at row 4 and is one chessPitch high. It has to come before the lines,
        // or the bridges would cover the outer files.
        const double bank = crossingAt(4, 0).y;
        river(c, {lined.x, bank, lined.w, chessPitch});
        // The shift holds for the pale lines only. Without the restore, the dark lines would land
        // exactly on them and hide them.
        cairo_save(c);
        cairo_translate(c, 1.2, 1.4);
        lines(c, {0xfff0c0, .5});  // the lit edge of each cut line
        cairo_restore(c);
        lines(c, 0x3a1808);
    });
}

// Flagstones of a garden path, with moss in their joints.
static Colour stoneAt(double x, double y) {
    // The light is strongest at (240, 200) with 1.42 and falls by 1 in 1400: at 700 away it is
    // .92.
    const double light = 1.42 - std::hypot(x - 240, y - 200) / 1400, grain = fractalNoise(x * .05, y * .05, 5, 3);
    // The noise shifts the place that is looked up, so the joints wander instead of running
    // straight.
    const double bent = 14 * fractalNoise(x * .03, y * .03, 3, 8);
    const Shard stone = shardAt((x + bent) / 74, (y - bent) / 74, 6);
    // `joint` is 1 at the edge of a stone and 0 from about .1 inwards, and the grain makes that
    // border ragged. `rim` is the wider band in which the stone is shaded.
    const double joint = 1 - smooth(.03, .1, stone.edge + .05 * (grain - .5)), rim = 1 - smooth(.08, .26, stone.edge);
    // The rim grows darker where stone.x + stone.y is positive and lighter where it is negative,
    // which makes the slab look raised. `chance` changes both tint and brightness.
    const Colour slab = mix(mix(0x8c8474, 0xd8ccac, grain), 0x7c9098, .5 * stone.chance) * (.9 + .2 * stone.chance - .5 * rim * (stone.x + stone.y));
    const Colour moss = mix(0x2c4a24, 0x86b048, fractalNoise(x * .16, y * .16, 3, 11));
    return mix(slab, moss, joint) * light;
}

static void fallenLeaf(Figure& figure, Point at, double size, double turn, Colour colour) {
    const Shape leaf = mapleLeaf(at, size, turn);
    figure.add(matter::leaf, leaf, around(at, size, {{0, colour}, {1, colour * .7}}), [&](cairo_t* c) {
        // Five veins fan out from `at`, up to one radian to either side of the leaf's own
        // direction.
        for (const double side : {-1., -.5, 0., .5, 1.}) drawn(curve({at, at + dial(turn + side, size)}), colour * .55, 1)(c);
    });
}

// A cat that sleeps on the warm stones.
static void sleepingCat(Figure& figure, Point at) {
    // The shapes are written around the cat's own origin and moved here. The gradient of the coat
    // isn't moved, so it has to use at.y itself.
    const auto laid = [at](const Shape& shape) { return moved(shape, at); };
    const Paint coat = down(at.y - 30, at.y + 30, {0xffffff, 0xf0e0cc});
    const Shape body = laid(blob("-44,22 -54,4 -34,-20 6,-28 44,-18 62,6 50,24 8,30"));
    figure.add(matter::fur, body, coat, [&](cairo_t* c) {
        painted(laid(blob("0,-34 34,-30 48,-8 24,4 4,-8")), 0xf09a40)(c), painted(laid(blob("44,-14 70,0 56,30 36,22 40,4")), 0x5a4a4c)(c);
    });
    // The stripes repeat the path and both widths of the tail, so the two must be changed
    // together.
    figure.add(matter::fur, laid(strand("58,12 44,30 10,34 -18,30", 15, 9)), 0xf09a40, drawn(laid(rungs("58,12 44,30 10,34 -18,30", 15, 9, 7)),
        {0xa85414, .6}, 3));
    // The second character of the path tells the ears apart: '6' in "-62" is the orange one. New
    // coordinates must keep that difference.
    for (const char* ear : {"-62,-6 -64,-30 -44,-16", "-30,-18 -18,-32 -16,-8"}) {
        figure.add(matter::fur, laid(facet(ear)), ear[1] == '6' ? 0xf09a40 : 0x5a4a4c);
        // The pink part is the same ear at half size, shrunk around a point near its middle. That
        // point includes `at` because the ear has already been moved.
        figure.mark(scaled(laid(facet(ear)), at + (ear[1] == '6' ? Point{-57, -15} : Point{-21, -17}), .5, .5), 0xffb0a8);
    }
    // The head follows the ears and covers their roots.
    figure.add(matter::fur, laid(blob("-64,0 -54,-18 -36,-20 -20,-10 -14,8 -26,22 -46,24 -62,14")), coat, [&](cairo_t* c) {
        painted(laid(blob("-66,-6 -58,-22 -42,-22 -46,-4 -58,4")), 0xf09a40)(c), painted(laid(blob("-34,-24 -14,-16 -10,2 -26,-2")), 0x5a4a4c)(c);
    });
    for (const double x : {-52., -28.}) figure.mark(drawn(laid(arc({x, 1}, 5.5, .3, pi - .3)), 0x3a2420, 2.4));
    figure.mark(laid(facet("-43,8 -37,8 -40,12")), 0xf07888);
    figure.mark(drawn(laid(curve("-47,14 -43,17 -40,13 -37,17 -33,14")), 0x3a2420, 1.6));
    // A lean of -2 makes the upper whisker rise from 10 to 5.8, and 3 makes the lower one sink
    // from 12.5 to 13.8.
    for (const double lean : {-2., 3.})
        for (const double side : {-1., 1.}) figure.mark(drawn(laid(curve({{-40 + side * 12, 11 + lean * .5}, {-40 + side * 30, 9 + lean * 1.6}})),
            {0x6a5a54, .7}, 1));
}

static void garden(cairo_t* c) {
    Layer slab(c);
    perPixel(slab, stoneAt);
    slab.put(c);
    // The patches of light fall on the stones before the table is placed, so they don't brighten
    // the table.
    for (const auto& [x, y, radius] : {std::tuple{210., 40., 90.}, {420., 96., 70.}, {330., 880., 110.}, {60., 930., 70.}})
        glowSpot(c, {x, y}, radius, {0xfff0b0, .22});
    Figure table(c);
    board(table);
    place(c, table.canvas, 8);
    // Leaves, boughs and cat share one figure, so they get one outline and one shadow. They come
    // after the table and can lie over its edge.
    Figure fallen(c);
    fallenLeaf(fallen, {226, 934}, 15, .6, 0xe8481c), fallenLeaf(fallen, {410, 940}, 12, 2.4, 0xf08a20), fallenLeaf(fallen, {476, 78}, 13, -1, 0xe8481c);
    pineBough(fallen, "-20,96 34,64 76,20 90,-20", 62, 3);
    pineBough(fallen, "660,860 590,916 560,980", 62, 5);
    sleepingCat(fallen, {316, 918});
    fallen.outline({0x0c2018, .6});
    // The shadow is made from the finished canvas and has to be drawn before that canvas, or it
    // would darken the things themselves.
    shadow(c, fallen.canvas, {0x0a1c14, .45}, {5, 9}, 3);
    fallen.canvas.put(c);
}

// ---- the words

static void addWords(std::map<std::string_view, Texts>& words) {
    // Each entry is in English, Chinese, Vietnamese, Indonesian and Thai, in that order. Assigning
    // by key leaves the other words in the map as they are. The pieces are named under their
    // capital letters only.
    words["piece_K"] = {"General", "帅", "Tướng", "Jenderal", "ขุน"};
    words["piece_A"] = {"Advisor", "仕", "Sĩ", "Penasihat", "องครักษ์"};
    words["piece_E"] = {"Elephant", "相", "Tượng", "Gajah", "ช้าง"};
    words["piece_H"] = {"Horse", "马", "Mã", "Kuda", "ม้า"};
    words["piece_R"] = {"Chariot", "车", "Xe", "Kereta", "เรือ"};
    words["piece_C"] = {"Cannon", "炮", "Pháo", "Meriam", "ปืนใหญ่"};
    words["piece_P"] = {"Soldier", "兵", "Tốt", "Prajurit", "ทหาร"};
    words["resign"] = {"RESIGN", "认输", "XIN THUA", "MENYERAH", "ยอมแพ้"};
    words["play_on"] = {"PLAY ON", "继续下", "CHƠI TIẾP", "LANJUT", "เล่นต่อ"};
    words["ask_resign"] = {"Give this game up?", "这局认输？", "Bạn chịu thua ván này?", "Menyerah di ronde ini?", "ยอมแพ้ตานี้หรือไม่"};
    words["in_check"] = {"Check!", "将军！", "Chiếu tướng!", "Sekak!", "รุก!"};
    words["end_mate"] = {"Checkmate", "绝杀", "Chiếu bí", "Skakmat", "รุกจน"};
    words["end_stalemate"] = {"No move left", "困毙", "Hết nước đi", "Tidak ada langkah", "ไม่มีตาเดิน"};
    words["end_resigned"] = {"Resigned", "认输", "Xin thua", "Menyerah", "ยอมแพ้"};
    words["end_late"] = {"Time is up", "超时", "Hết giờ", "Waktu habis", "หมดเวลา"};
    words["end_checks"] = {"Endless checks lose", "长将判负", "Chiếu mãi bị xử thua", "Sekak terus-menerus kalah", "รุกไม่เลิกถือว่าแพ้"};
    words["end_repetition"] = {"Draw by repetition", "重复局面，和棋", "Hòa do lặp lại", "Remis karena pengulangan", "เสมอเพราะเดินซ้ำ"};
    words["end_quiet"] = {"Draw: no capture for long", "久未吃子，和棋", "Hòa: lâu không ăn quân", "Remis: lama tanpa makan", "เสมอ ไม่มีการกินนาน"};
    words["ask_leave_hand"] = {"Leave now? You lose unless\nyou return before your time is up.", "现在离开？\n若未在限时内返回，本局判负。",
                               "Rời bàn ngay? Bạn sẽ thua ván này\nnếu không trở lại trước khi hết giờ.",
                               "Keluar sekarang? Anda kalah jika tidak\nkembali sebelum waktu Anda habis.",
                               "ออกตอนนี้หรือไม่ ถ้าไม่กลับมา\nก่อนหมดเวลา คุณจะแพ้ตานี้"};
    // Neighbouring literals join into one text, and only the commas part the languages; a lost
    // comma would move the later ones up by a place. The limits of 60 seconds and 120 moves are
    // plain text in all five.
    words["rules"] = {
        "Red begins, and colours alternate. Tap a piece and then its target, or drag it there.\n"
        "The general moves one step within its palace; the generals may never face each other along an open line. Advisors move one step diagonally within the palace. "
        "Elephants move two steps diagonally and never cross the river. Horses move one step straight and one diagonally. "
        "Chariots move along lines as far as they like. Cannons do so too, but capture by jumping over one piece. Soldiers move one step forward, and beyond the river also sideways. "
        "Elephants and horses can't jump.\n"
        "Whoever has no legal move, resigns or takes over 60 seconds for a move loses one stake. "
        "A position that comes for the third time is a draw, unless one side alone has given check all along: it loses. 120 moves without a capture are a draw.",
        "红方先走，双方轮流执红。点一下棋子再点目标，或直接拖动。\n"
        "将帅在九宫内走一步，双方将帅不得在无遮挡的直线上照面。士在九宫内斜走一步。象斜走两步，不能过河。马走日字。车沿直线任意走。炮走法同车，但须隔一子才能吃子。"
        "兵卒向前走一步，过河后也可横走。象被塞眼、马被绊腿时不能走。\n"
        "无子可走、认输或一步超过60秒者负，付一倍底注。同一局面出现三次为和棋；若仅一方一直在将军，则判其负。120步没有吃子为和棋。",
        "Đỏ đi trước, hai bên luân phiên cầm quân đỏ. Chạm vào quân rồi chạm vào ô đích, hoặc kéo quân đến đó.\n"
        "Tướng đi một bước trong cung; hai tướng không được đối mặt trên đường trống. Sĩ đi chéo một bước trong cung. Tượng đi chéo hai bước và không qua sông. "
        "Mã đi một bước thẳng rồi một bước chéo. Xe đi thẳng tùy ý. Pháo đi như xe nhưng phải nhảy qua một quân để ăn. Tốt tiến một bước, qua sông được đi ngang. Tượng và mã không nhảy qua quân.\n"
        "Ai hết nước đi, xin thua hoặc nghĩ quá 60 giây một nước sẽ thua một mức cược. Thế cờ lặp lại lần thứ ba là hòa, trừ khi chỉ một bên chiếu liên tục: bên đó thua. 120 nước không ăn quân là hòa.",
        "Merah mulai, dan warna bergantian. Ketuk bidak lalu tujuannya, atau seret ke sana.\n"
        "Jenderal melangkah satu petak di dalam istana; kedua jenderal tidak boleh berhadapan di garis terbuka. Penasihat melangkah satu petak diagonal di istana. "
        "Gajah melangkah dua petak diagonal dan tidak menyeberangi sungai. Kuda melangkah satu lurus lalu satu diagonal. Kereta bergerak lurus sejauh mungkin. "
        "Meriam juga, tetapi memakan dengan melompati satu bidak. Prajurit maju satu langkah, dan di seberang sungai juga ke samping. Gajah dan kuda tidak bisa melompat.\n"
        "Yang tidak punya langkah, menyerah, atau berpikir lebih dari 60 detik kalah satu taruhan. Posisi yang muncul ketiga kalinya berarti remis, kecuali hanya satu pihak yang terus memberi sekak: pihak itu kalah. "
        "120 langkah tanpa memakan berarti remis.",
        "ฝ่ายแดงเริ่มก่อนและสลับสีกันทุกตา แตะหมากแล้วแตะจุดหมาย หรือลากไป\n"
        "ขุนเดินหนึ่งก้าวในวัง ขุนทั้งสองห้ามเผชิญหน้ากันบนเส้นที่ว่าง องครักษ์เดินทแยงหนึ่งก้าวในวัง ช้างเดินทแยงสองก้าวและข้ามแม่น้ำไม่ได้ ม้าเดินตรงหนึ่งแล้วทแยงหนึ่ง "
        "เรือเดินตรงได้ไกลตามต้องการ ปืนใหญ่เดินเหมือนเรือแต่กินโดยข้ามหมากหนึ่งตัว ทหารเดินหน้าหนึ่งก้าว ข้ามแม่น้ำแล้วเดินข้างได้ ช้างและม้ากระโดดข้ามหมากไม่ได้\n"
        "ผู้ที่ไม่มีตาเดิน ยอมแพ้ หรือคิดเกิน 60 วินาทีต่อตา เสียหนึ่งเท่าของเดิมพัน ตำแหน่งซ้ำครั้งที่สามถือว่าเสมอ ยกเว้นฝ่ายเดียวที่รุกตลอดจะแพ้ เดิน 120 ครั้งโดยไม่มีการกินถือว่าเสมอ"};
}

void dress(MultiplayerLook& look) {
    look.scene = garden;
    look.more = [](Gallery& gallery) {
        addMarks(gallery);
        // Each letter here needs its character in piece(), which otherwise throws when the picture
        // is drawn. The function keeps its own copy of the letter, as the loop variable doesn't
        // last.
        for (const char letter : chessPieces)
            gallery.add(chessPicture(letter), [letter](cairo_t* c, const Wanted& wanted) {
                // Within this function the name hides the shape function disc().
                Figure disc(c, wanted.size);
                piece(disc, {wanted.size.w / 2, wanted.size.h / 2}, 68, letter);
                disc.outline({0x2a1408, .8}, 1);
                place(c, disc.canvas, 2);
            });
    };
    addWords(look.words);
}

}  // namespace art::p2p_chinesechess_multiplayer
