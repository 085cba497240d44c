// A village fair, with a board of red paper cuts on straw.
#include "media/lobby/heroes/critters.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Buttons.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/CardScenery.h"
#include "media/tables/dice/Tableware.h"

namespace art::casino_sicbo_gong_ji_bao {

using namespace dice;

// One red for the rosettes, the bowl's ornaments, the plate's fretwork and the arrows on the
// buttons.
constexpr Colour cutPaper = 0xc42a1c;
// `ricePaper` is the general colour of the fields, handed over in `look`; `redPaper` marks doubles
// and pairs, which pass it themselves.
const Tones redPaper{0xe0402a, 0xa81c14}, ricePaper{0xfffaea, 0xf6e2b4};
// The order is the face number, from tiger as 1 to fish as 6. `woodcutScenery` chooses its
// backgrounds by the same numbers, so a change here needs one there.
const std::vector<Creature> fairFolk{tiger, gourd, rooster, prawn, crab, fish};

// Drawn around the origin with all sizes as shares of `radius`, since the scene uses it at 114 and
// the tile at 62.
static Drawing rosette(double radius, Colour colour) {
    std::vector<Drawing> cuts{drawn(disc({}, radius * .66), colour, radius * .04)};
    for (int i = 0; i < 20; ++i) {
        // Twenty leaves stand 18 degrees apart, and a dot lies halfway between each two, 9 degrees
        // on. The dots reach just past the radius: .97 + .035 is 1.005.
        const double angle = i * pi / 10;
        cuts.push_back(painted(leaf(polar({}, angle, radius * .7), polar({}, angle, radius), radius * .085), colour));
        cuts.push_back(painted(disc(polar({}, angle + pi / 20, radius * .97), radius * .035), colour));
    }
    return all(cuts);
}

static void straw(Layer& scene) {
    // Tiles of 22 in 24 rows and 45 columns cover x from -8 to 982 and y from 64 to 592, past the
    // scene's right edge, so no gap shows there.
    constexpr double side = 22;
    // This dark ground stays visible between the blades as their shadow.
    filled(0x8a5a1c)(scene);
    for (int row = 0; row < 24; ++row)
        for (int column = 0; column < 45; ++column) {
            const Point at{column * side - 8, 64 + row * side};
            // Neighbouring tiles alternate like a chessboard between lying and standing blades,
            // which gives the weave.
            const bool across = (row + column) % 2;
            for (int blade = 0; blade < 4; ++blade) {
                const double off = blade * side / 4;
                // Darker at both ends than in the middle, so a blade seems to dip under its
                // neighbours. Each of the four gets 5.5 of the tile and fills 4.7 of it.
                const Tones tones{0xb07c2c, 0xf8d888, 0xc08c38};
                painted(across ? plate(at.x + .6, at.y + off + .4, side - 1.2, side / 4 - .8, 1) : plate(at.x + off + .4, at.y + .6, side / 4 - .8,
                    side - 1.2, 1),
                        across ? along(at, at + Point{side, 0}, tones) : along(at, at + Point{0, side}, tones))(scene);
            }
        }
    // Warm light near the plate that darkens towards the far edges. It covers the finished straw
    // only; rosette, kitten and board come later and keep their full colours.
    filled(around({152, 282}, 640, {{0, {0xffe0a0, .12}}, {.35, {0x4a2404, .06}}, {1, {0x2a1002, .6}}}))(scene);
    Layer sun(scene);
    placed(rosette(114, cutPaper), {152, 278})(sun);  // the plate hides this ornament while it lies there
    place(scene, sun, 2);
    // The kitten looks over the bowl until the bowl is lifted.
    greeter::putCritter(scene, greeter::blackKitten, {152, 190}, .7, 0x140818);
    // The area leaves room around the board, which spans x 326 to 950 and y 80 to 550, for its
    // edge and for what `place` adds.
    Figure board(scene, Area{310, 70, 650, 500});
    board.add(matter::lacquer(5), plate(326, 80, 624, 470, 14), down(80, 550, {0x7a1410, 0x500a0a}));
    place(scene, board.canvas, 4);
}

// The scenery behind a face's animal, in flat colours with bold lines, as in a woodcut.
static void woodcutScenery(cairo_t* c, const Area& area, int face) {
    // Indexed by `face - 1`, so `face` must be from 1 to 6; any other number would read outside
    // the array.
    constexpr std::uint32_t grounds[] = {0xf0a028, 0x8cc858, 0x58b8d8, 0x2c78b8, 0xf0c880, 0x38a898};
    const Colour ink = 0x2a1010;
    const auto [x, y] = area.middle();
    const double left = area.x, foot = area.y + area.h, right = area.x + area.w;
    // Everything is cut to the square less 5 on each side. The shapes below therefore run past the
    // edges on purpose, and their outlines show no ends at the sides.
    clipped(plate(area.grown(-5), 8), [&](cairo_t* c) {
        filled(grounds[face - 1])(c);
        // Fills first and draws the ink line over it, so later shapes cover both the colour and
        // the lines of earlier ones. The order of calls is the order of depth.
        const auto print = [&](const Shape& shape, Colour colour) {
            painted(shape, colour)(c);
            drawn(shape, ink, 2.4)(c);
        };
        const auto wave = [&](double top, Colour colour) {
            std::vector<Shape> crests;
            // Crests are 34 apart with a radius of 20, so neighbours overlap by 6. They are joined
            // with the water into one shape, and the ink follows the outer edge instead of ringing
            // each circle.
            for (double at = left - 20; at < right + 20; at += 34) crests.push_back(disc({at, top + 14}, 20));
            crests.push_back(plate(left, top + 14, area.w, foot - top));
            print(together(crests), colour);
            // Angles from pi to 2 * pi are the upper half here, as y grows downwards.
            for (double at = left - 20; at < right + 20; at += 34) drawn(together({arc({at, top + 14}, 13, pi, 2 * pi), arc({at, top + 14}, 7, pi, 2 * pi)}),
                0xf4fcff, 2)(c);
        };
        if (face == 1 || face == 3) {
            // The sun stands to the right for face 1 and to the left for face 3. Its rays run from
            // 40 to 52 around a disc of 34, leaving a gap of 6; they repeat the same centre, so
            // move both together.
            print(disc({x + (face == 1 ? 44 : -40), area.y + 48}, 34), 0xe03828);
            for (int i = 0; i < 16; ++i) drawn(curve({polar({x + (face == 1 ? 44 : -40), area.y + 48}, i * pi / 8, 40),
                polar({x + (face == 1 ? 44 : -40), area.y + 48}, i * pi / 8, 52)}), 0xe03828, 4)(c);
        }
        if (face == 1) print(blob({{left - 10, foot + 10, corner}, {left - 10, foot - 44}, {x - 20, foot - 62}, {right + 10, foot - 34},
            {right + 10, foot + 10, corner}}), 0x4c9c48);
        if (face == 1) {  // the tiger's tail and body; its head and paws are drawn later
            // The tail comes before the body, which covers its root.
            print(strand({{right - 34, foot - 62}, {right - 12, foot - 104}, {right - 30, foot - 128}, {right - 16, foot - 150}}, 16, 9), 0xf07c18);
            print(blob({{x - 10, foot - 70}, {x + 50, foot - 84}, {right - 22, foot - 50}, {right - 26, foot - 14}, {x, foot - 8}}), 0xf8941c);
            for (const double at : {34., 52., 68.}) painted(strand({{x + at, foot - 82 + at * .2}, {x + at + 6, foot - 60}, {x + at + 2, foot - 42}}, 9, 1),
                ink)(c);
        }
        // Nine leaves hang from the top edge 24 apart. Even and odd ones lean opposite ways, and
        // the lengths repeat as 56, 70 and 84.
        if (face == 2)
            for (int i = 0; i < 9; ++i) print(leaf({left + i * 24., area.y + 4}, {left + i * 24. + (i % 2 ? 22 : -16), area.y + 56. + i % 3 * 14}, 13),
                i % 2 ? 0x2c8c44 : 0x58ac4c);
        if (face == 3) {
            print(facet({{left - 10, foot + 10}, {left - 10, foot - 22}, {x - 60, foot - 46}, {x + 60, foot - 46}, {right + 10, foot - 22},
                {right + 10, foot + 10}}), 0x7c3c2c);
            // Floorboards: each line's far end moves 30 percent of the way to the middle, so the
            // lines draw together like rails in the distance.
            for (double at = left; at < right; at += 17) drawn(curve({{at, foot}, {lerp(at, x, .3), foot - 44}}), ink, 2)(c);
        }
        // The comma keeps both waves under the one condition. The nearer wave starts 28 lower and
        // is drawn second, so it overlaps the farther one.
        if (face == 4 || face == 6) wave(foot - 66, face == 4 ? 0x1c549c : 0x1c7c78), wave(foot - 38, face == 4 ? 0x3c8cd0 : 0x48b8a0);
        if (face == 5) {
            // The water fills the square down to its foot, and the sand after it covers the lower
            // part, leaving the sea as a band at the top.
            wave(area.y + 14, 0x38a0b8);
            print(blob({{left - 10, foot + 10, corner}, {left - 10, foot - 96}, {x, foot - 112}, {right + 10, foot - 92}, {right + 10, foot + 10, corner}}),
                0xf4d898);
            // Here too a comma joins two prints in one loop step: the coin, then the square hole
            // at its centre.
            for (const double side : {-1., 1.}) print(disc({x + side * 66, foot - 118}, 16), 0xffcc30),
                print(plate(x + side * 66 - 5, foot - 123, 10, 10), 0xc05818);
        }
        // Seeded by the face, so the squares differ from each other but each looks the same at
        // every redraw.
        SeededRandom chance(face);
        // Thin spots, as in a printed woodcut.
        for (int i = 0; i < 160; ++i) painted(disc({chance.between(left, right), chance.between(area.y, foot)}, chance.between(.4, 1.3)), {0xfff4d8, .35})(c);
    })(c);
}

static Shape doubleArrow(Point middle, double half, double turn) {
    // An arrow of half length 1 around the origin. It is scaled and turned there and moved last;
    // turning it after the move would swing it away from `middle`.
    const Shape flat = facet("-1,0 -.5,-.38 -.5,-.13 .5,-.13 .5,-.38 1,0 .5,.38 .5,.13 -.5,.13 -.5,.38");
    return moved(turned(scaled(flat, {}, half, half), {}, turn), middle);
}

static void medallion(const Board& board, int face, Point middle, double size) {
    // `size` is the full width, used for both the disc and the face on it, hence the half for the
    // radius.
    painted(disc(middle, size / 2), around(middle, size / 2, {{0, 0xfffbe8}, {.8, 0xffe8b4}, {1, 0xe0a850}}))(board.c);
    board.faces.bare(face, middle, size);
}

// A bet on two faces. Bets at the crossing of four squares have an empty field; all others show both faces.
static void pairBet(const Board& board, const std::string& area) {
    const Area box = board.box(area);
    const auto both = rules::dice::facesOf(area);
    // The kind of bet is read from the size of its box alone: 48 by 48 is a crossing, 44 by 44 an
    // outer corner, and the rest are told apart by their longer side. Changing these sizes in the
    // game's spec changes what is drawn here.
    const bool crossing = box.w == 48 && box.h == 48, outerCorner = box.w == 44 && box.h == 44, upright = box.h > box.w;
    const Point middle = box.middle();
    // Grown by 3 on each side, 48 becomes 54, and a corner radius of 27 makes that a circle.
    if (crossing) return board.field(box.grown(3), 27, &redPaper);
    // An outer corner becomes a circle in the same way, 50 wide with radius 25. Other bets are
    // pills 42 wide, ending 9 before each end of their box.
    board.field(outerCorner ? box.grown(3) : upright ? Area{middle.x - 21, box.y + 9, 42, box.h - 18} : Area{box.x + 9, middle.y - 21, box.w - 18, 42},
                outerCorner ? 25 : 21, &redPaper);
    // Half the way from the first face to the second. Upright and level bets set them 80 apart; in
    // an outer corner they lie on a slant, falling to the right for `two_dice_16` and rising for
    // the others.
    const Point apart = outerCorner ? Point{9, area == "two_dice_16" ? 10. : -10.} : upright ? Point{0, 40} : Point{40, 0};
    // `2. * end - 1` is -1 for the first face and 1 for the second. In an outer corner the centres
    // are about 27 apart at a size of 31, so the second overlaps the first.
    for (const int end : {0, 1}) medallion(board, both[std::size_t(end)], middle + apart * (2. * end - 1), outerCorner ? 31 : 39);
    // An outer corner has no room left for odds. Elsewhere 41 is free between the medallions, and
    // the odds may take 38 of it.
    if (outerCorner) return;
    board.odds(area, middle, 20, 38);
}

static void squares(const Board& board) {
    for (int face = 1; face <= 6; ++face) {
        const Area square = board.field(numbered("single_#", face)), strip = board.box(numbered("double_#", face));
        // The order is scenery, animal, then paws, so that the tiger stands in front of its body
        // and its paws lie over everything in the square.
        woodcutScenery(board.c, square, face);
        board.faces.bare(face, square.middle(), 138);
        if (face == 1)
            for (const Point paw : {Point{square.x + 30, square.y + 150}, {square.x + 142, square.y + 168}}) {
                // An area without size, grown by 30, is a box of 60 around the paw; the toes and
                // the outline fit within it.
                Figure foot(board.c, Area{paw.x, paw.y, 0, 0}.grown(30));
                foot.add(matter::fur, oval(paw, 21, 17), 0xffa030);
                for (const double toe : {-11., 0., 11.}) foot.add(matter::fur, oval(paw + Point{toe, 7}, 6.4, 8), 0xfff4e0);
                foot.outline({0x24100c, .95}, 1.5);
                place(board.c, foot.canvas, 2);
            }
        // The field leaves 26 free at the left of the strip and 4 at the right.
        board.field({strip.x + 26, strip.y, strip.w - 30, strip.h}, 13, &redPaper);
        // The medallions are larger than their strip.
        for (const double at : {48., 14.}) medallion(board, face, strip.middle() - Point{at, 0}, 36);
        // The text spans 7 to 69 right of the middle at most, while the nearer medallion ends at
        // 4, so they never touch.
        board.odds(numbered("double_#", face), strip.middle() + Point{38, 0}, 20, 62);
    }
    painted(plate(12, 422, 282, 25, 12), {0x500a0a, .9})(board.c);
    // The text limit of 266 leaves 8 free at each end of the plate, which runs from 12 to 294.
    board.singleOdds(singleName, {153, 434}, 18, 266);
    // This name stands above the two buttons for diagonals.
    board.print(board.say({"DIAGONAL", "对角", "ĐƯỜNG CHÉO", "DIAGONAL", "แนวทแยง"}), {157, 464}, 19, 266);
}

// The bowl's lid, made like a drum: lacquer with brass studs, a carved fish as a handle, and a tassel.
static void liddedBowl(Figure& figure) {
    const Disc foot{{125, 164}, 119, 107};
    const Matter brass = matter::cast(metal::brass);
    figure.add(matter::lacquered, foot.dome(140), around({90, 96}, 200, {0xff7a50, 0xc0281c, 0x6a0c10, 0x340408}),
        foot.times(1, 14).edgePattern(fret(17, 0xffd870), 18));
    // The studs go all the way round, also where the drum skin drawn next covers the lid.
    for (int i = 0; i < 22; ++i) figure.add(brass, disc(foot.times(.93, 30).at(i * 2 * pi / 22), 5));
    // Skin, ring and leaves share the second value of 36, which keeps them centred on each other.
    // Their shares of the foot go inwards: .78 for the skin, .7 for the ring, and .64 to .42 for
    // the leaves.
    figure.add(matter::lacquer(5), foot.times(.78, 36).shape(), around({100, 96}, 130, {0xfff4d0, 0xf0d8a0, 0xb88c50}));
    figure.mark(drawn(foot.times(.7, 36).shape(), cutPaper, 3));
    for (int i = 0; i < 16; ++i) figure.mark(leaf(foot.times(.42, 36).at(i * pi / 8), foot.times(.64, 36).at(i * pi / 8), 5), cutPaper);
    figure.mark([](cairo_t* c) {
        // On a layer of its own, so that `place` treats the fish alone as a raised piece.
        Layer carved(c);
        toned([](cairo_t* c) { stamp(c, creaturePicture(fish, scaleOf(c)), {125, 122}, 92); },
            {{0, 0x3c1c04}, {.4, 0xa8701c}, {.7, 0xf0c050}, {1, 0xfff4c0}})(carved);
        place(c, carved, 5);
    });
    figure.add(matter::silk, strand("196,150 214,176 210,212", 5, 12), 0xe0282c);
}

// Four squares that meet, with the two squares of a diagonal bet marked.
static Drawing diagonal(Point middle, double turn) {
    // Captures by value, because the drawing runs after this function has returned.
    return [=](cairo_t* c) {
        for (const double x : {-1., 1.})
            for (const double y : {-1., 1.}) {
                const Point at = middle + Point{x * 13, y * 12};
                // Since y grows downwards, `x * y` is positive at the upper left and lower right.
                // A turn of pi / 4 marks those two, along which the arrow then points; -pi / 4
                // marks the other two.
                const bool taken = x * y * turn > 0;
                painted(plate(at.x - 11, at.y - 10, 22, 20, 4), taken ? Colour(0xfff4d0) : Colour(0x500a0a, .5))(c);
            }
        painted(doubleArrow(middle, 17, turn), cutPaper)(c);
    };
}

static void modeButton(cairo_t* c, Size size, bool pressed, double turn) {
    // Leaves 3 free at the sides, 2 above and 6 below within the wanted size.
    const Area area{3, 2, size.w - 6, size.h - 8};
    button(c, area, {.hue = hue::red, .pressed = pressed, .metal = &metal::brass, .corner = 18,
                     .sign = diagonal(area.middle(), turn)});
}

static void addPairs(Gallery& gallery, const Game& game) {
    for (const tables::AreaRow& row : game.spec.areas) {
        // Rows without a label picture have nothing to draw here, and an empty key must not enter
        // the gallery.
        if (row.label.art.key.empty()) continue;
        // The first id stands for the row, so a row with a label needs at least one id.
        const std::string& area = row.ids.front();
        const Area box = placeOf(game.spec, area, tables::boxOf);
        // Where the label's corner lies on the board. `pairBet` draws in board coordinates, so its
        // drawing is moved back by this much: with a box at x 400 and an offset of 5, everything
        // shifts left by 405.
        const Point origin{box.x + row.label.by.x, box.y + row.label.by.y};
        // The drawing keeps its own copies of the game and the id, as it runs after the loop has
        // ended. The board is made anew at each call for the wanted language.
        gallery.add(keyOf(row.label, area), [=](cairo_t* c, const Wanted& wanted) {
            placed([&](cairo_t* c) { pairBet(Board(c, game, wanted.language), area); }, origin * -1)(c);
        });
    }
}

static void addOwn(Gallery& gallery, const Game& game) {
    addPairs(gallery, game);
    addFigure(gallery, "plate", [](Figure& figure) {
        const Disc rim{{145, 131}, 139, 124};
        dish(figure, rim, matter::lacquer(6), around(rim.centre, 170, {0xf8d070, 0xc8801c}), around(rim.centre, 120, {0x2a8a5a, 0x0e4a30}),
             rim.times(.9).edgePattern(fret(15, cutPaper), 44, 2 * pi));
    });
    addFigure(gallery, "bowl", liddedBowl);
    addDice(gallery, game, {.hue = {0xffffff, 0xfcf0d4, 0x9a7a4a}, .lookDown = 1.2});

    // Read without a test, so this look needs a game whose dice settings include crossings.
    const tables::CrossingSpec& crossings = *game.dice.crossings;
    // Each button gets two pictures, up and pressed. The sign of the angle must agree with the
    // direction of the mode, as `diagonal` picks the marked squares from it.
    for (const auto& [mode, turn] : {std::pair{crossings.left, pi / 4}, {crossings.right, -pi / 4}})
        for (const bool pressed : {false, true})
            gallery.add(pressed ? mode.down : mode.up.key,
                        [=, turn = turn](cairo_t* c, const Wanted& wanted) { modeButton(c, wanted.size, pressed, turn); });
    gallery.add(crossings.arrow.key, [](cairo_t* c, const Wanted& wanted) {
        // Without a turn the arrow lies level in the middle of the wanted size, 44 long.
        painted(doubleArrow({wanted.size.w / 2, wanted.size.h / 2}, 22, 0), 0xfff4d0)(c);
    });
}

Look look() {
    // The languages come in a fixed order, here and in the rules below: English, Chinese,
    // Vietnamese, Indonesian, Thai.
    const Texts where{"WHERE TO BET", "投注位置", "VỊ TRÍ ĐẶT CƯỢC", "TEMPAT BERTARUH", "ตำแหน่งเดิมพัน"};
    // These rules describe the drawn board, so they must follow the layout of `squares` and
    // `pairBet` if that changes.
    const Rule borders{{"A square is one face; the strip above or below it is its double.", "方格为单骰，其上方或下方的长条为对子。",
                        "Mỗi ô là một mặt; dải phía trên hoặc dưới ô là cược đôi.", "Kotak berarti satu sisi; pita di atas atau bawahnya berarti kembar dua.",
                        "ช่องสี่เหลี่ยมคือเต็ง แถบด้านบนหรือล่าง คือเบิ้ล"}};
    const Rule edges{{"Two faces lie on the border of their squares, or at the board's left edge.", "组合位于两格的边界，或在盘面左侧边缘。",
                      "Cược hai mặt nằm trên ranh giới hai ô, hoặc ở mép trái bàn.", "Dua sisi terletak di batas kedua kotak, atau di tepi kiri papan.",
                      "โต๊ดอยู่บนเส้นแบ่ง ของสองช่อง หรือขอบซ้ายของกระดาน"}};
    // The two buttons are those that `addOwn` draws for the crossings.
    const Rule modes{{"Where four squares meet, the two arrow buttons choose the diagonal.", "四格交汇处，用两个箭头按钮选择对角。",
                      "Nơi bốn ô gặp nhau, hai nút mũi tên chọn đường chéo.", "Di pertemuan empat kotak, dua tombol panah memilih diagonalnya.",
                      "จุดที่สี่ช่องบรรจบ ใช้ปุ่มลูกศรสองปุ่ม เลือกแนวทแยง"}};
    // The token ignores its face number, as `fairFolk` supplies the animals. The rules name no
    // triples, unlike a board that has fields for them.
    return {{"casino_sicbo_gong_ji_bao", 0xc4501c, 0x6a140c, 0xffd860, &metal::gold, wooden({0xb87a34, 0x7a4618, 0x42220a}), {}, typeface::fairground},
            straw, ricePaper, squares, [](cairo_t* c, int) { blankFace(c, {0xffffff, 0xfcf2d8, 0xf0d8a0}, 0xa87a3a); }, fairFolk, addOwn,
            {howToPlay(shakeRule), {where, {borders, edges, modes}}, {paysTitle, {singleRule(), twoRule(), doubleRule()}}}};
}

static void roosterOnTiger(Figure& figure) {
    figure.view({-7, -7}, 194);
    figure.mark([](cairo_t* c) {
        // Drawn from back to front. The rooster's centre is 58 above the tiger's, less than the 74
        // of their half sizes together, so it covers the top of the tiger and seems to stand on
        // it.
        placed(rosette(62, cutPaper), {90, 68})(c);
        stamp(c, creaturePicture(tiger, scaleOf(c)), {90, 91}, 84);
        stamp(c, creaturePicture(rooster, scaleOf(c)), {91, 33}, 64);
    });
}

TileLook tile() { return {"casino_sicbo_gong_ji_bao", "Gong Ji Bao", 0xe0901c, 0xc42a1c, metal::brass, roosterOnTiger, typeface::fairground, "公鸡宝"}; }

}  // namespace art::casino_sicbo_gong_ji_bao
