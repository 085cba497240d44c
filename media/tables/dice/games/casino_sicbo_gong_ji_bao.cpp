// A village fair: a board of red paper cuts, laid on straw.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Buttons.h"
#include "media/parts/Scenery.h"
#include "media/tables/dice/Ware.h"

namespace art::casino_sicbo_gong_ji_bao {

using namespace dice;

constexpr Colour cutPaper = 0xc42a1c;
const Tones redPaper{0xe0402a, 0xa81c14}, ricePaper{0xfffaea, 0xf6e2b4};
const std::vector<Creature> fairFolk{tiger, gourd, rooster, prawn, crab, fish};

static Drawing rosette(double radius, Colour colour) {
    std::vector<Drawing> cuts{drawn(disc({}, radius * .66), colour, radius * .04)};
    for (int i = 0; i < 20; ++i) {
        const double angle = i * pi / 10;
        cuts.push_back(painted(leaf(polar({}, angle, radius * .7), polar({}, angle, radius), radius * .085), colour));
        cuts.push_back(painted(disc(polar({}, angle + pi / 20, radius * .97), radius * .035), colour));
    }
    return all(cuts);
}

static void straw(Layer& scene) {
    filled(around({420, 300}, 640, {0xe8a834, 0xb87414, 0x5e3408}))(scene);
    Dice chance(6);
    for (int i = 0; i < 2600; ++i) {
        const Point at{chance.between(-40, 960), chance.between(60, 600)};
        const Point to = polar(at, chance.between(-.7, .7), chance.between(40, 110));
        drawn(curve({at + Point{1, 2}, to + Point{1, 2}}), {0x4a2404, .2}, 3)(scene);
        drawn(curve({at, to}), {0xffe08a, chance.between(.1, .45)}, chance.between(1.4, 2.8))(scene);
    }
    filled(around({420, 300}, 300, 640, {{0, {0x2a1002, 0}}, {1, {0x2a1002, .55}}}))(scene);
    placed(rosette(168, cutPaper), {152, 282})(scene);
    Figure board(scene, Area{310, 70, 650, 500});
    board.add(matter::lacquer(5), plate(326, 80, 624, 470, 14), down(80, 550, {0x7a1410, 0x500a0a}));
    place(scene, board.canvas, 4);
}

static Shape doubleArrow(Point middle, double half, double turn) {
    const Shape flat = facet("-1,0 -.5,-.38 -.5,-.13 .5,-.13 .5,-.38 1,0 .5,.38 .5,.13 -.5,.13 -.5,.38");
    return moved(turned(scaled(flat, {}, half, half), {}, turn), middle);
}

// On a border both squares are at hand; a bet that wraps around shows its faces.
static void pairBet(const Board& board, const std::string& area) {
    const Area box = board.box(area);
    const auto both = rules::dice::facesOf(area);
    const bool crossing = box.w == 48 && box.h == 48, outerCorner = box.w == 44 && box.h == 44, upright = box.h > box.w;
    const Point middle = box.middle();
    if (crossing) return board.field(box.grown(3), 27, &redPaper);
    board.field(outerCorner ? box.grown(3) : upright ? Area{middle.x - 21, box.y + 9, 42, box.h - 18} : Area{box.x + 9, middle.y - 21, box.w - 18, 42},
                outerCorner ? 25 : 21, &redPaper);
    if (outerCorner) return board.faces.row(both, middle, 28, {17, area == "two_dice_16" ? 17. : -17.});
    board.faces.row(both, middle, 37, upright ? Point{0, 80} : Point{80, 0});
    board.odds(area, middle, 20, 38);
}

static void squares(const Board& board) {
    for (int face = 1; face <= 6; ++face) {
        const Area square = board.field(numbered("single_#", face)), strip = board.box(numbered("double_#", face));
        placed(rosette(80, alpha(cutPaper, .8)), square.middle())(board.c);
        board.faces.bare(face, square.middle(), 122);
        board.field({strip.x + 26, strip.y, strip.w - 30, strip.h}, 13, &redPaper);
        board.faces.row({face, face}, strip.middle() - Point{32, 0}, 32, {33, 0});  // larger than their strip
        board.odds(numbered("double_#", face), strip.middle() + Point{38, 0}, 20, 62);
    }
    painted(plate(12, 446, 282, 25, 12), {0x500a0a, .9})(board.c);
    board.singleOdds(singleName, {153, 458}, 18, 266);
}

static void liddedBowl(Figure& figure) {
    const Round foot{{125, 164}, 119, 107};
    figure.add(matter::porcelain, foot.dome(140), around({96, 100}, 190, {0xf8d070, 0xe0901c, 0x8a480c}), foot.times(1, 14).beset(fret(17, cutPaper), 18));
    figure.add(matter::lacquered, foot.times(.8, 34).shape(), around({104, 100}, 130, redPaper),
               placed(rosette(84, 0xffe8b0), {125, 128}, 1, .9));
    figure.add(matter::cast(metal::brass), oval({125, 120}, 26, 23));
    figure.add(matter::cast(metal::brass), disc({125, 108}, 17));
}

// Four squares that meet, with the two that a bet on their crossing takes.
static Drawing diagonal(Point middle, double turn) {
    return [=](cairo_t* c) {
        for (const double x : {-1., 1.})
            for (const double y : {-1., 1.}) {
                const Point at = middle + Point{x * 13, y * 12};
                const bool taken = x * y * turn > 0;
                painted(plate(at.x - 11, at.y - 10, 22, 20, 4), taken ? Colour(0xfff4d0) : Colour(0x500a0a, .5))(c);
            }
        painted(doubleArrow(middle, 17, turn), cutPaper)(c);
    };
}

static void modeButton(cairo_t* c, Size size, bool pressed, double turn) {
    const Area area{3, 2, size.w - 6, size.h - 8};
    button(c, area, {.hue = hue::red, .pressed = pressed, .metal = &metal::brass, .corner = 18,
                     .sign = diagonal(area.middle(), turn)});
}

static void addPairs(Gallery& gallery, const Game& game) {
    for (const tables::AreaRow& row : game.spec.areas) {
        if (row.label.art.key.empty()) continue;
        const std::string& area = row.ids.front();
        const Area box = placeOf(game.spec, area, tables::boxOf);
        const Point origin{box.x + row.label.by.x, box.y + row.label.by.y};
        gallery.add(keyOf(row.label, area), [=](cairo_t* c, const Wanted& wanted) {
            placed([&](cairo_t* c) { pairBet(Board(c, game, wanted.language), area); }, origin * -1)(c);
        });
    }
}

static void pieces(Gallery& gallery, const Game& game) {
    addPairs(gallery, game);
    addFigure(gallery, "plate", [](Figure& figure) {
        const Round rim{{145, 131}, 139, 124};
        dish(figure, rim, matter::lacquer(6), around(rim.centre, 170, {0xf8d070, 0xc8801c}), around(rim.centre, 120, {0x2a8a5a, 0x0e4a30}),
             rim.times(.9).beset(fret(15, cutPaper), 44, 2 * pi));
    });
    addFigure(gallery, "bowl", liddedBowl);
    addDice(gallery, game, {.hue = {0xffffff, 0xfcf0d4, 0x9a7a4a}, .lookDown = 1.2});

    const tables::CrossingSpec& crossings = *game.dice.crossings;
    for (const auto& [mode, turn] : {std::pair{crossings.left, pi / 4}, {crossings.right, -pi / 4}})
        for (const bool pressed : {false, true})
            gallery.add(pressed ? mode.down : mode.up.key,
                        [=, turn = turn](cairo_t* c, const Wanted& wanted) { modeButton(c, wanted.size, pressed, turn); });
    gallery.add(crossings.arrow.key, [](cairo_t* c, const Wanted& wanted) {
        painted(doubleArrow({wanted.size.w / 2, wanted.size.h / 2}, 22, 0), 0xfff4d0)(c);
    });
}

Look look() {
    const Texts where{"WHERE TO BET", "投注位置", "VỊ TRÍ ĐẶT CƯỢC", "TEMPAT BERTARUH", "ตำแหน่งเดิมพัน"};
    const Rule borders{{"A square is one face; the strip above or below it is its double.", "方格为单骰，其上方或下方的长条为对子。",
                        "Mỗi ô là một mặt; dải phía trên hoặc dưới ô là cược đôi.", "Kotak berarti satu sisi; pita di atas atau bawahnya berarti kembar dua.",
                        "ช่องสี่เหลี่ยมคือเต็ง แถบด้านบนหรือล่าง คือเบิ้ล"}};
    const Rule edges{{"Two faces lie on the border of their squares, or at the board's left edge.", "组合位于两格的边界，或在盘面左侧边缘。",
                      "Cược hai mặt nằm trên ranh giới hai ô, hoặc ở mép trái bàn.", "Dua sisi terletak di batas kedua kotak, atau di tepi kiri papan.",
                      "โต๊ดอยู่บนเส้นแบ่ง ของสองช่อง หรือขอบซ้ายของกระดาน"}};
    const Rule modes{{"Where four squares meet, the two arrow buttons choose the diagonal.", "四格交汇处，用两个箭头按钮选择对角。",
                      "Nơi bốn ô gặp nhau, hai nút mũi tên chọn đường chéo.", "Di pertemuan empat kotak, dua tombol panah memilih diagonalnya.",
                      "จุดที่สี่ช่องบรรจบ ใช้ปุ่มลูกศรสองปุ่ม เลือกแนวทแยง"}};
    return {{"casino_sicbo_gong_ji_bao", 0xc4501c, 0x6a140c, 0xffd860, &metal::gold, wooden({0xb87a34, 0x7a4618, 0x42220a}), {}, typeface::fairground},
            straw, ricePaper, squares, [](cairo_t* c, int) { blankFace(c, {0xffffff, 0xfcf2d8, 0xf0d8a0}, 0xa87a3a); }, fairFolk, pieces,
            {howToPlay(shakeRule), {where, {borders, edges, modes}}, {paysTitle, {singleRule(), twoRule(), doubleRule()}}}};
}

static void roosterOnTiger(Figure& figure) {
    figure.view({-7, -7}, 194);
    figure.mark([](cairo_t* c) {
        placed(rosette(62, cutPaper), {90, 68})(c);
        stamp(c, drawnOnce(tiger, scaleOf(c)), {90, 91}, 84);
        stamp(c, drawnOnce(rooster, scaleOf(c)), {91, 33}, 64);
    });
}

GameLook tile() { return {"casino_sicbo_gong_ji_bao", "Gong Ji Bao", 0xe0901c, 0xc42a1c, metal::brass, roosterOnTiger, typeface::fairground, "公鸡宝"}; }

}  // namespace art::casino_sicbo_gong_ji_bao
