/*
 * Supplies what tables with several players have in common, in two ways. Notices and area panels
 * are registered in the gallery as functions, which draw later and fit themselves to the size
 * wanted then. Round steps, sum fields and hands are drawn at once into the page, context or
 * figure that the caller passes. The registered notices hold a reference to the look, so it must
 * outlive them, while the panels carry copies of their values.
 */
#include "media/tables/SharedTables.h"

#include "media/parts/Limbs.h"
#include "media/tables/RulesPage.h"

namespace art {

namespace tableWords {
const Texts noMoreBets{"NO MORE BETS", "停止投注", "NGỪNG ĐẶT CƯỢC", "TARUHAN DITUTUP", "ปิดรับเดิมพัน"};
const Texts waiting{"WAITING FOR NEXT ROUND", "等待下一局", "CHỜ VÁN TIẾP THEO", "MENUNGGU PUTARAN BARU", "รอรอบถัดไป"};
const Texts roundTitle{"PLAYING TOGETHER", "同桌游戏", "CHƠI CÙNG NHAU", "BERMAIN BERSAMA", "เล่นด้วยกัน"};
// The order is the numbering on the page. The size of 4 is also in the header and in the loop of
// roundSteps().
const Texts roundSteps[4]{
    {"While the clock runs, touch a field to lay your chip there.", "倒计时期间，点击投注区放下筹码。",
     "Khi đồng hồ còn chạy, chạm vào một ô để đặt chip.", "Selama waktu berjalan, sentuh bidang untuk menaruh keping.",
     "ระหว่างนับถอยหลัง แตะช่องเพื่อวางชิป"},
    {"Press CONFIRM before the time is up: only confirmed bets play. You may confirm more than once.",
     "请在时间结束前按“确认”：只有已确认的投注才有效，可多次确认。",
     "Nhấn XÁC NHẬN trước khi hết giờ: chỉ cược đã xác nhận mới được tính. Có thể xác nhận nhiều lần.",
     "Tekan KONFIRMASI sebelum waktu habis: hanya taruhan terkonfirmasi yang ikut. Boleh lebih dari sekali.",
     "กด “ยืนยัน” ก่อนหมดเวลา เฉพาะเดิมพัน ที่ยืนยันแล้ว จึงมีผล ยืนยันได้หลายครั้ง"},
    {"CLEAR takes back what is not confirmed. REBET lays your last bets once more.", "“清除”收回未确认的筹码，“重押”重复上次的投注。",
     "XÓA lấy lại chip chưa xác nhận. CƯỢC LẠI đặt lại cược lần trước.",
     "HAPUS mengambil keping yang belum dikonfirmasi. ULANGI menaruh taruhan terakhir lagi.",
     "“ล้าง” นำชิปที่ยังไม่ยืนยันคืน “แทงซ้ำ” วางเดิมพันล่าสุดอีกครั้ง"},
    {"All players at the table get the same result, and you see their chips beside yours.", "同桌玩家的开奖结果相同，您也能看到他们的筹码。",
     "Mọi người cùng bàn có chung một kết quả, và bạn thấy chip của họ bên cạnh chip của mình.",
     "Semua pemain di meja mendapat hasil yang sama, dan keping mereka tampak di samping keping Anda.",
     "ผู้เล่นทุกคนในโต๊ะ ได้ผลเดียวกัน และคุณจะเห็นชิป ของผู้เล่นอื่นด้วย"}};
}  // namespace tableWords

void roundSteps(const RulesPage& page) {
    // The prefix tableWords:: is needed, because the plain name means this function here. The
    // steps stand at y 188, 286, 384 and 482.
    for (int i = 0; i < 4; i++) page.step(i + 1, tableWords::roundSteps[i], 188 + i * 98);
}

// ---------------------------------------------------------------- notices

namespace {

void notice(cairo_t* c, const TableLook& look, const Wanted& wanted, const Texts& texts, const Hue& hue) {
    // Leaves 34 free at each side, 22 above and 26 below. The ribbon ends use the free space at
    // the sides.
    const Area board{34, 22, wanted.size.w - 68, wanted.size.h - 48};
    const auto [x, y] = board.middle();
    Figure ends(c, wanted.size);
    // The outline describes the left end only, from x 4 to 70, with a notch at x 26. The board
    // starts at x 34 and is placed later, so it hides the inner part of the ribbon.
    ends.addPair(matter::silk, facet({{4, y - 24}, {70, y - 24}, {70, y + 62}, {4, y + 62}, {26, y + 19}}), glazed(y - 90, y + 70, hue));
    place(c, ends.canvas, 3);
    Layer sign(c);
    panel(sign, board, 20, hue, look.rim(5));
    drawn(plate(board.grown(-11), 11), alpha(toneAt(*look.metal, .8), .6), 1.4)(sign);
    place(c, sign, 4);
    const std::string words = in(texts, wanted.language);
    // Fitted to width and height at once, so a long translation gets smaller letters and still
    // stays inside the board.
    const Font font = fitted(words, look.face.at(54, 2, wanted.language), Size{board.w - 64, 62});
    metalLabel(c, words, font, centred(words, font, {x, y}), {.metal = &metal::gold, .line = hue.deep * .3, .lineWidth = 2.8});
}

// A head above shoulders, all in shares of `size`: about .83 high and .72 wide. The two points
// marked `corner` keep the lower edge angular while the shoulders are round.
Shape bust(Point middle, double size) {
    return together({disc(middle - Point{0, size * .2}, size * .21),
                     blob({{middle.x - size * .36, middle.y + size * .42, corner}, {middle.x - size * .24, middle.y + size * .12},
                           {middle.x + size * .24, middle.y + size * .12}, {middle.x + size * .36, middle.y + size * .42, corner}})});
}

}  // namespace

void addNotices(Gallery& gallery, const tables::ClockSpec& clock, const TableLook& look) {
    // Captures the look by reference. The caller must keep it alive as long as the gallery can
    // draw this notice; the same holds for the next one.
    gallery.add(clock.noMoreBet.key, [&look](cairo_t* c, const Wanted& wanted) {
        notice(c, look, wanted, tableWords::noMoreBets, {0xf0584c, 0x9c1424, 0x48061a});
    });
    gallery.add(clock.waiting.key, [&look](cairo_t* c, const Wanted& wanted) {
        notice(c, look, wanted, tableWords::waiting, {0x5a8ae8, 0x1c3488, 0x0a1444});
    });
}

// ---------------------------------------------------------------- on the areas

void addPlainPanels(Gallery& gallery, const TableGame& game, double corner) {
    for (const tables::AreaRow& row : game.spec.areas) {
        // The opacity is .52 / dim, so multiplied by dim it is .52 again: a dim of .8 gives .65. A
        // dim of zero is not allowed, and one below .52 would give more than 1. The shade is
        // worked out now, so the function doesn't need the game later.
        gallery.add(row.dark.art.key, [=, shade = alpha(game.look.shade * .16, .52 / game.spec.winMark.dim)](cairo_t* c, const Wanted& wanted) {
            painted(plate(0, 0, wanted.size.w, wanted.size.h, corner), shade)(c);
        });
        // One light is added per row, under the key of the row's first id, so a row must have at
        // least one id.
        gallery.add(keyOf(row.light, row.ids.front()), [corner](cairo_t* c, const Wanted& wanted) {
            goldLight(c, {0, 0, wanted.size.w, wanted.size.h}, corner);
        });
    }
}

// Fields for the sums of chips on a bet. One head marks the player's own sums, three heads mark the sums of others.
void totalFields(cairo_t* c, const tables::Totals& totals, const TableLook& look) {
    for (const ::Area* given : {&totals.own, &totals.confirmed, &totals.others}) {
        // A width of zero means that the table has no such field.
        if (given->width == 0) continue;
        const Area slot = areaOf(*given).grown(-1);
        const Point sign{slot.x + slot.h * .62, slot.y + slot.h * .47};
        painted(plate(slot, slot.h / 2), {0x04040c, .66})(c);
        drawn(plate(slot, slot.h / 2), alpha(toneAt(*look.metal, .7), .45), 1)(c);
        // Compares addresses, not contents, so fields with equal measures are still told apart.
        // Own and confirmed sums both get the single gold head.
        if (given != &totals.others) {
            painted(bust(sign, slot.h * .74), 0xffd75e)(c);
            continue;
        }
        // The two outer heads come first, smaller and darker, so that the middle one overlaps them
        // and seems to stand in front.
        for (const double side : {-1., 1.}) painted(bust(sign + Point{side * slot.h * .22, 0}, slot.h * .52), 0x8c9cc0)(c);
        painted(bust(sign + Point{0, slot.h * .06}, slot.h * .62), 0xe4ecff)(c);
    }
}

// ---------------------------------------------------------------- hands

void playersHand(Figure& figure, Point wrist, Point tips, int player) {
    constexpr std::uint32_t skins[] = {0xf6c8a0, 0xb87848, 0xeab080, 0x8a5434, 0xffd8b8, 0xd09460};
    constexpr std::uint32_t sleeves[] = {0xe0384c, 0xf4f0e8, 0x7c4ad8, 0xf0a020, 0x2f8ae0, 0x2fb060};
    const double length = distance(wrist, tips), angle = angleOf(wrist, tips);
    // The sleeve is designed for a hand of length 100 that points up from 0,0, so it is scaled and
    // turned around that point before it moves to the wrist. A length of 150 makes the 38 wide
    // sleeve 57 wide.
    const auto laid = [&](const Shape& shape) { return moved(turned(scaled(shape, {}, length / 100, length / 100), {}, angle + pi / 2), wrist); };
    // Skin and sleeve repeat after six players, and odd and even players get mirrored hands, so
    // player 6 looks like player 0. The number must not be negative, as it is used as an index.
    figure.add(matter::skin, openHand({wrist, angle, length, Colour(skins[player % 6]), player % 2 ? 1. : -1.}));
    // Added after the skin, so that the cuff covers the end of the hand at the wrist.
    figure.add(matter::cloth, laid(plate(-19, 0, 38, 46, 8)), Colour(sleeves[player % 6]), drawn(laid(curve("-19,9 19,9")), {0, .25}, length * .03));
}

}  // namespace art
