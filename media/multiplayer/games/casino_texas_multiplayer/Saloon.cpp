// A saloon's porch at sundown: the sun stands behind the far end of a leather-railed table, and lights it alone.
#include "media/multiplayer/HostLook.h"
#include "media/multiplayer/pokerWords.h"
#include "media/parts/Fittings.h"
#include "media/parts/Panels.h"
#include "media/parts/Scenery.h"
#include "media/tables/Cards.h"
#include "media/tables/Chips.h"
#include "media/tables/Felt.h"

namespace art::casino_texas_multiplayer {

constexpr std::uint32_t teal = 0x45bcc8;

constexpr Point sun{480, 92};
constexpr double sunRadius = 152;

static void mesa(cairo_t* c, double left, double right, double top) {
    const double slope = (150 - top) * .3, step = top + 26;
    painted(facet({{left - slope * 2, 150}, {left - slope, step}, {left, step - 4}, {left + 5, top + 6}, {left + 14, top}, {right - 16, top + 3},
                   {right - 5, top + 9}, {right, step + 4}, {right + slope, step + 10}, {right + slope * 2, 150}}), down(top, 150, {0x2c0a1c, 0x5a1420}))(c);
    drawn(curve({{left + 14, top}, {right - 16, top + 3}}), {0xff8a3c, .8}, 2)(c);
}

static void cactus(cairo_t* c, Point foot, double height) {
    const double arm = height * .24;
    painted(together({wire({foot, foot - Point{0, height}}, height * .16),
                      wire({foot - Point{0, height * .36}, {foot.x - arm, foot.y - height * .4}, {foot.x - arm, foot.y - height * .74}}, height * .11),
                      wire({foot - Point{0, height * .5}, {foot.x + arm, foot.y - height * .54}, {foot.x + arm, foot.y - height * .9}}, height * .11)}),
            0x24081a)(c);
}

static void sunset(cairo_t* c) {
    Layer prairie(c, Area{0, 0, 960, 190});
    filled(down(0, 160, {0x4a0c2c, 0xa81c24, 0xf05a1c}))(prairie);
    filled(around(sun, sunRadius * .8, 470, {{0, {0xffc050, .95}}, {.35, {0xff7a24, .5}}, {1, {0xd8301c, 0}}}))(prairie);
    painted(disc(sun, sunRadius), around(sun, sunRadius, {{0, 0xfffff0}, {.5, 0xfff2a0}, {.86, 0xffc848}, {1, 0xff9a28}}))(prairie);
    for (const auto& [y, half] : {std::pair{44., 250.}, {64., 190.}})  // thin clouds before it
        painted(leaf({480 - half, y}, {480 + half * .9, y + 3}, 3.6), {0xc83418, .8})(prairie);
    mesa(prairie, 60, 196, 62), mesa(prairie, 300, 346, 92), mesa(prairie, 700, 890, 54);
    painted(plate(0, 146, 960, 50), 0x24081a)(prairie);
    cactus(prairie, {606, 152}, 92);
    prairie.put(c);
}

static void saloon(cairo_t* c) {
    filled(0x140806)(c);
    sunset(c);
    Figure porch(c);
    Matter board = matter::wood;
    board.relief = Relief::bevelled, board.edge = 4;
    for (int plank = 0; plank < 9; ++plank)
        porch.add(board, plate(-10, 158 + plank * 55, 980, 54, 2), Colour(0x5a3018) * (.7 + .3 * noise(plank * 5.3, 2)), [plank](cairo_t* c) {
            for (int grain = 0; grain < 4; ++grain) {
                Line line;
                for (double x = -20; x < 1060; x += 60) line.push_back({x, 168 + plank * 55 + grain * 11 + 9 * noise(x / 130, plank * 7 + grain * .4)});
                drawn(curve(line), {0x140604, .25}, 1.6)(c);
            }
        });
    for (const double x : {-6., 936.}) porch.add(matter::wood, plate(x, -10, 30, 180, 4), 0x3a1a10);
    porch.add(matter::wood, plate(-10, -8, 980, 20, 4), 0x34160e);
    porch.canvas.put(c);
    filled(around({480, 150}, 120, 620, {{0, {0xff9a40, .5}}, {.4, {0x5a1c10, .3}}, {1, {0x0c0406, .78}}}))(c);
    sunset(c);

    const Area rail{84, 112, 792, 380}, cloth = rail.grown(-34);
    Figure table(c);
    table.add(matter::wood, plate(rail.grown(10), 200), 0x34160c);
    table.add(matter::hide, plate(rail, 190), down(112, 492, {0xc06a2c, 0x7a3a1c, 0x34160e}));
    table.add(matter::lacquer(4), plate(cloth.grown(5), 162), down(146, 470, {0xffc860, 0x7a4a20}));
    for (const double y : {129., 475.})
        for (const Node& stud : placesAlong({{270, y}, {690, y}}, 30)) rivet(table, stud, 3, metal::brass);
    place(c, table.canvas, 8);
    Layer baize(c, cloth);
    felt(baize, cloth, mix(teal, 0x0c5a68, .5), 0x062c38);
    Layer print = baize.blank();
    drawn(plate(cloth.grown(-22), 140), {0xd8fff8, .3}, 2)(print);
    for (int place = 0; place < 5; ++place) drawn(plate(280 + 81 * place, 248, 76, 108, 7), {0xd8fff8, .3}, 2)(print);
    weave(print);
    print.put(baize);
    filled(down(cloth.y, cloth.y + cloth.h, {{0, {0, 0}}, {.5, {0x04141c, .15}}, {1, {0x04101a, .7}}}))(baize);
    Layer path = baize.blank();  // the sun's way over the cloth
    painted(facet({{400, 130}, {560, 130}, {690, 470}, {270, 470}}), down(140, 460, {{0, {0xe87018, .9}}, {.3, {0xb04c10, .5}}, {1, {0x6a2408, 0}}}))(path);
    blur(path, 16);
    path.put(baize, 1, CAIRO_OPERATOR_ADD);
    fade(baize, painted(plate(cloth, 156), white));
    innerShadow(baize, {0x021418, .7}, {0, 4}, 9);
    baize.put(c);
    Layer edge(c);  // and its light along the far rail
    drawn(plate(rail.grown(-3), 187), along({0, 112}, {0, 250}, {{0, 0xfff0b0}, {.4, {0xffa838, .8}}, {1, {0xff8a28, 0}}}), 7)(edge);
    shadow(c, edge, 0xffa030, {0, 0}, 9, 2);
    edge.put(c);
}

// On a figure of 184 x 184.
static void hatOnAces(Figure& figure) {
    for (const auto& [x, y, colour, count] : {std::tuple{44., 156., ChipColour::teal, 5}, {136., 158., ChipColour::red, 4}, {90., 166., ChipColour::amber, 3}})
        figure.stamp([=](cairo_t* c) { chipStack(c, {x, y}, 27, "", colour, count); });
    figure.stamp([](cairo_t* c) { card(c, {62, 100}, 66, {ace, Suit::spade}, -.22); });
    figure.stamp([](cairo_t* c) { card(c, {114, 100}, 66, {ace, Suit::heart}, .2); });
    figure.add(matter::hide, blob("2,58 | 22,74 56,84 92,86 128,84 160,74 180,56 | 160,66 130,66 92,70 54,66 22,66"), down(50, 90, {0xd88a48, 0x8a4a20}));
    figure.add(matter::hide, blob("46,72 | 50,40 58,14 76,10 90,20 106,9 124,14 132,40 138,72 | 92,80"), down(8, 80, {0xe09a54, 0x9a5626}));
    figure.mark(drawn(curve("76,14 88,30 92,44"), {0x5a2a10, .6}, 4));
    figure.add(matter::silk, blob("47,60 | 92,70 137,60 | 139,73 | 92,83 45,73 |"), 0x1c7484);
    figure.add(matter::forged(metal::gold, 2), star({92, 72}, 5, 10, 4.6));
}

GameLook tile() { return {"casino_texas_multiplayer", "Texas Hold'em", 0xa8582a, teal, metal::gold, hatOnAces, typeface::saloon, "德州扑克",
                          "Poker Texas", "Poker Texas", "โป๊กเกอร์ เท็กซัส"}; }

static void sheriffStar(cairo_t* c, const Wanted& wanted) {
    Figure badge(c, wanted.size);
    const Point middle{20, 20};
    std::vector<Shape> parts{star(middle, 5, 17, 8)};
    for (int tip = 0; tip < 5; ++tip) parts.push_back(disc(middle + dial(tip * 2 * pi / 5, 16), 3));
    badge.add(matter::forged(metal::gold, 3), together(parts));
    badge.mark(lettering("D", {typeface::card, 14}, middle), 0x4a2408);
    badge.outline({0x2a1004, .9});
    place(c, badge.canvas, 1);
}

static void dollar(cairo_t* c, const Tones& metal, const char* sign) {
    Figure coin(c, Size{34, 34});
    coin.add(matter::forged(metal, 2.5), disc({17, 16}, 14));
    coin.add(matter::chased(metal, 1.2), ring({17, 16}, 11.5, 10.2));
    coin.mark(lettering(sign, {typeface::card, 17}, {17, 16}), {0x1c0c08, .9});
    coin.outline({0x1c0c08, .8});
    place(c, coin.canvas, 1);
}

void dress(HostLook& look) {
    look.scene = saloon;
    look.more = [glass = look.glass](Gallery& gallery) {
        gallery.add("dealer", sheriffStar);
        gallery.add("blind/1", [](cairo_t* c, const Wanted&) { dollar(c, metal::copper, "1"); });
        gallery.add("blind/2", [](cairo_t* c, const Wanted&) { dollar(c, metal::silver, "2"); });
        gallery.add("chip", [](cairo_t* c, const Wanted&) { blankChip(c, {24, 22}, 20, teal, .14); });
        gallery.add("track", [glass](cairo_t* c, const Wanted& wanted) { field(c, {0, 0, wanted.size.w, wanted.size.h}, 7, glass); });
    };
    look.words = pokerWords();
    look.words["stake"] = {"Blinds", "盲注", "Tiền mù", "Blind", "บลายด์"};
    look.words["rules"] = {
        "Everyone gets two cards of his own; five more are laid open for all: three, one, one. Before each you bet, and after the last.\n"
        "The two players after the dealer's star post the blinds, one and two stakes. Then check, call, raise or fold. "
        "A raise is at least as much as the last one. Who is all in can win from each only what he has bet himself.\n"
        "The best five of your seven cards count. From the top: straight flush, four of a kind, full house, flush, straight, three of a kind, two pairs, pair, high card. "
        "Equal hands share the pot.",
        "每人两张底牌，另有五张公共牌分三次翻开：三张、一张、一张。每次翻牌前及最后一张之后各投注一轮。\n"
        "庄家星徽之后的两位玩家先下盲注，分别为一倍和两倍底注。随后可过牌、跟注、加注或弃牌。加注额不得小于上一次加注。全下者从每家最多赢得自己所下的数额。\n"
        "从七张牌中取最好的五张。由大到小：同花顺、四条、葫芦、同花、顺子、三条、两对、一对、高牌。牌型相同则平分底池。",
        "Mỗi người nhận hai lá riêng; năm lá chung được mở dần: ba, một, một. Mọi người cược trước mỗi lần mở và sau lá cuối.\n"
        "Hai người ngồi sau ngôi sao nhà cái đặt tiền mù, một và hai mức cược. Sau đó xem, theo, tố hoặc úp. "
        "Mỗi lần tố ít nhất bằng lần tố trước. Ai tất tay chỉ thắng mỗi người bằng số mình đã cược.\n"
        "Tính năm lá tốt nhất trong bảy lá. Từ cao xuống: thùng phá sảnh, tứ quý, cù lũ, thùng, sảnh, bộ ba, hai đôi, một đôi, bài cao. Bài bằng nhau thì chia pot.",
        "Setiap pemain mendapat dua kartu sendiri; lima kartu bersama dibuka bertahap: tiga, satu, satu. Anda bertaruh sebelum tiap pembukaan dan setelah yang terakhir.\n"
        "Dua pemain setelah bintang bandar memasang blind, satu dan dua taruhan. Lalu cek, ikut, naikkan, atau tutup. "
        "Kenaikan paling sedikit sebesar kenaikan terakhir. Yang all-in hanya menang sebesar taruhannya dari tiap lawan.\n"
        "Lima kartu terbaik dari tujuh yang dihitung. Dari tertinggi: straight flush, four of a kind, full house, flush, straight, three of a kind, dua pasang, satu pasang, kartu tinggi. "
        "Kartu yang sama kuat membagi pot.",
        "ผู้เล่นได้ไพ่ของตัวเองคนละสองใบ ไพ่กลางห้าใบเปิดทีละขั้น สาม หนึ่ง หนึ่ง เดิมพันก่อนเปิดแต่ละขั้นและหลังใบสุดท้าย\n"
        "สองคนถัดจากดาวเจ้ามือวางบลายด์หนึ่งและสองเท่าของเดิมพัน จากนั้นเลือกผ่าน ตาม เกทับ หรือหมอบ การเกทับต้องไม่น้อยกว่าครั้งก่อน ผู้เทหมดหน้าตักชนะจากแต่ละคนได้เท่าที่ตนลง\n"
        "นับห้าใบที่ดีที่สุดจากเจ็ดใบ จากสูงสุด ได้แก่ สเตรทฟลัช โฟร์การ์ด ฟูลเฮาส์ สี เรียง ตอง สองคู่ หนึ่งคู่ ไพ่สูง ไพ่เท่ากันแบ่งกองกลาง"};
}

}  // namespace art::casino_texas_multiplayer
