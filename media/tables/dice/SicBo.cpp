// The layout of sic bo, and the words of all games with three dice.
#include "media/tables/dice/Tableware.h"

namespace art::dice {

const Texts shakeRule{"Press DEAL. The cover is lifted from three dice, and their upper faces count.",
                      "按“开”揭盅，以三颗骰子朝上的一面为准。", "Nhấn MỞ. Nắp được nhấc lên, tính mặt trên của ba xúc xắc.",
                      "Tekan BUKA. Tutup diangkat, sisi atas ketiga dadu dihitung.", "กด “เปิด” เพื่อเปิดฝา แล้วนับหน้าบน ของลูกเต๋าสามลูก"};
// Heads the single odds at the foot of the board, which cover one, two or three matching dice.
const Texts singleName{"ONE, TWO, THREE DICE", "单骰 双骰 三骰", "MỘT, HAI, BA MẶT", "SATU, DUA, TIGA DADU", "หนึ่ง สอง สามลูก"};
const Texts doubleName{"DOUBLE", "对子", "ĐÔI", "KEMBAR DUA", "เบิ้ล"};
const Texts tripleName{"TRIPLE", "围骰", "BỘ BA", "KEMBAR TIGA", "ตอง"};
const Texts anyTripleName{"ANY TRIPLE", "全围", "BỘ BA BẤT KỲ", "SEMUA KEMBAR", "ตองรวม"};
const Texts twoName{"TWO FACES", "组合", "HAI MẶT", "DUA SISI", "โต๊ด"};

// The odds come from the area and the faces are only a picture, so a five can illustrate single_1.
// This relies on all six faces paying alike, as do the rules for doubles and triples below.
Rule singleRule() {
    return {{"One face: pays for every die that shows it.", "单骰：每颗开出该面的骰子赔一倍。", "Một mặt: trả cho mỗi xúc xắc ra mặt đó.",
             "Satu sisi: dibayar untuk tiap dadu yang menunjukkannya.", "เต็ง: จ่ายตามจำนวนลูก ที่ออกหน้านั้น"}, {"single_1"}, {5}};
}
// One pair stands for all of them here, and its faces match its area.
Rule twoRule() {
    return {{"Two faces: both must show.", "组合：两面都须开出。", "Hai mặt: phải ra cả hai.", "Dua sisi: keduanya harus muncul.",
             "โต๊ด: ต้องออกทั้งสองหน้า"}, {"two_dice_12"}, {1, 2}};
}
Rule doubleRule() {
    return {{"Double: at least two dice show this face.", "对子：至少两颗骰子开出该面。", "Đôi: ít nhất hai xúc xắc ra mặt này.",
             "Kembar dua: sedikitnya dua dadu menunjukkan sisi ini.", "เบิ้ล: ออกหน้านี้ อย่างน้อยสองลูก"}, {"double_1"}, {3, 3}};
}
Rule tripleRule() {
    return {{"Triple: all three dice show this face.", "围骰：三颗骰子都开出该面。", "Bộ ba: cả ba xúc xắc ra mặt này.",
             "Kembar tiga: ketiga dadu menunjukkan sisi ini.", "ตอง: ทั้งสามลูกออกหน้านี้"}, {"triple_1"}, {6, 6, 6}};
}
Rule anyTripleRule() {
    return {{"Any triple: all three dice are alike.", "全围：三颗骰子相同即可。", "Bộ ba bất kỳ: ba xúc xắc giống nhau.",
             "Semua kembar: ketiga dadu sama.", "ตองรวม: สามลูกเหมือนกัน หน้าใดก็ได้"}, {"any_triple"}, {4, 4, 4}};
}

// The seven bets are split over two pages because drawPage shares a fixed height among the rules
// of a page. With a commission, four rules get 89 units each, while seven would get only about 51.
std::vector<Page> sicBoPages() {
    // The example adds up to 1 + 2 + 4 = 7, which is small. Totals of 3 and 18 are missing from
    // the ranges because only triples make them.
    const Rule size{{"Small is a total of 4 to 10, big 11 to 17. Both lose to a triple.", "总点数4至10为小，11至17为大；开出围骰则大小皆输。",
                     "Xỉu là tổng 4 đến 10, Tài là 11 đến 17. Ra bộ ba thì cả hai đều thua.",
                     "Kecil berjumlah 4 sampai 10, besar 11 sampai 17. Keduanya kalah oleh kembar tiga.",
                     "ต่ำคือแต้มรวม 4 ถึง 10 สูงคือ 11 ถึง 17 ออกตองแพ้ทั้งคู่"}, {"bigsmall_s"}, {1, 2, 4}};
    // Of the 216 throws, 27 add up to 10 but only 3 to 4, so these two areas mark the ends of the
    // range of odds. The faces show another total, 3 + 5 + 6 = 14.
    const Rule total{{"Total: the three dice add up to this number.", "点数：三颗骰子之和等于该数。", "Tổng: ba xúc xắc cộng lại bằng số này.",
                      "Jumlah: ketiga dadu berjumlah angka ini.", "แต้มรวม: สามลูกรวมกัน ได้เลขนี้"},
                     {"three_total_10", "three_total_4"}, {3, 5, 6}};
    return {howToPlay(shakeRule), {paysTitle, {size, total, singleRule(), twoRule()}},
            {paysTitle, {doubleRule(), anyTripleRule(), tripleRule()}}};
}

namespace {

// Layers the box from back to front: field, figure with its sign, then the character on that sign.
// The figure is drawn around 0, 0, so the origin is moved to the point where the character will be
// centred.
void smallOrBig(const Board& board, void (*sign)(cairo_t*, bool), const char* area, const char* character, const Texts& name, const char* totals) {
    const Tones bright{{0, 0x8c1418}, {.22, 0xb8381c}, {.55, 0xffb850}, {.78, 0xd0581c}, {1, 0x7c1014}};
    const Area box = board.box(area);
    board.field(box, 10, &bright, 4);
    const double x = box.middle().x, heldAt = box.y + 118;
    cairo_save(board.c);
    cairo_translate(board.c, x, heldAt);
    // Comparing as string_view tests the text itself; two plain pointers would be compared by
    // address.
    sign(board.c, character == std::string_view("大"));
    cairo_restore(board.c);
    // In Chinese the name is the character already on the sign, so the heading is left out.
    if (board.say(name) != character) board.heading(board.say(name), {x, box.y + 24}, 25, box.w - 24);
    label(board.c, character, {"Noto Serif CJK SC Bold", 48}, {x, heldAt},
          {.fill = {{0, 0x8c1018}, {1, 0x3c040c}}, .line = {0xfff4c0, .7}, .lineWidth = 2, .shade = {0, 0}, .drop = 0});
    // Totals and odds stand below the chips and their amounts.
    board.print(totals, {x - 24, box.y + 176}, 20, 54);
    board.odds(area, {x + 23, box.y + 176}, 20);
}

// All bets of one kind have the same silk, with thin lines between them.
const Tones doublesSilk{0xd83048, 0xa81834, 0x6c0c24}, triplesSilk{0x9a48d0, 0x6c28a0, 0x3c1068}, pairsSilk{0x189a68, 0x0c7048, 0x04442c},
    singlesSilk{0x2c78d8, 0x1850a8, 0x0c2c68};

// Returns the box so that callers can draw the field and place the faces on it in one expression.
// The field must come first, or it would cover them.
Area quiet(const Board& board, const std::string& area, const Tones& silk) {
    const Area box = board.box(area);
    board.field(box, 6, &silk, 1.4);
    return box;
}

// Fills the boxes first and then lays one strip above them for the names and odds, which the boxes
// themselves don't show.
void topBand(const Board& board, void (*holder)(cairo_t*, bool)) {
    smallOrBig(board, holder, "bigsmall_s", "小", {"SMALL", "小", "XỈU", "KECIL", "ต่ำ"}, "4–10");
    smallOrBig(board, holder, "bigsmall_b", "大", {"BIG", "大", "TÀI", "BESAR", "สูง"}, "11–17");
    for (int face = 1; face <= 6; ++face) {
        // Doubles stand one above the other, 56 units apart and so 28 above and below the middle.
        // Triples lie side by side with smaller faces.
        board.faces.row({face, face}, quiet(board, numbered("double_#", face), doublesSilk).middle(), 46, {0, 56});
        board.faces.row({face, face, face}, quiet(board, numbered("triple_#", face), triplesSilk).middle(), 31, {32, 0});
    }
    // The face 0 stands for no particular number; pips() turns it into a question mark.
    board.faces.row({anyFace, anyFace, anyFace}, quiet(board, "any_triple", triplesSilk).middle(), 51, {0, 56});

    const Area sign{134, 77, 693, 25};
    painted(plate(sign, 8), alpha(board.game.look.shade * .4, .85))(board.c);
    drawn(plate(sign, 8), alpha(board.game.look.accent, .6), 1.2)(board.c);
    // The longest name stands in the middle. Its neighbours are moved away from it.
    const auto above = [&](const Texts& name, const char* area, double room, double aside = 0) {
        // Only the column comes from the box, as the height of 90 is that of the strip. The odds
        // belong to the named area, so one caption serves its whole group only while the group
        // pays alike.
        board.caption(name, area, {board.box(area).middle().x + aside, 90}, 18, room);
    };
    for (const char* area : {"double_2", "double_5"}) above(doubleName, area, 150);
    above(tripleName, "triple_1", 96, -12);
    above(tripleName, "triple_4", 96, 12);
    above(anyTripleName, "any_triple", 138);
}

}  // namespace

// Works down from the top band to the totals, the pairs and the single faces. Boxes are found by
// the beginning of their names, so a bet must keep its prefix to appear here.
void sicBoBoard(const Board& board, void (*sign)(cairo_t*, bool)) {
    topBand(board, sign);
    const Tones wood{0x5c2c14, 0x34160a, 0x1c0a04};
    for (const std::string& area : board.areas("three_total_")) {
        const Area box = board.box(area);
        board.field(box, 7, &wood);
        // Takes what follows the last underscore, so "three_total_10" gives "10".
        const std::string total = area.substr(area.rfind('_') + 1);
        // Rare totals have larger figures.
        const double paid = total == "4" || total == "17" ? 42 : total == "5" || total == "16" ? 38 : 34;
        // The figure must also fit the box with 6 units to spare on either side, which matters for
        // totals of two digits.
        label(board.c, total, fitted(total, {typeface::heavy, paid}, box.w - 12), {box.middle().x, box.y + 28},
              {.fill = {{0, 0xfffbe0}, {.5, 0xffd860}, {1, 0xd88a1c}}, .line = {0x240a02, .9}, .lineWidth = 2.4, .drop = 1.4});
        board.odds(area, {box.middle().x, box.y + 60}, 19, box.w - 8);
    }
    for (const std::string& area : board.areas("two_dice_"))
        board.faces.row(rules::dice::facesOf(area), quiet(board, area, pairsSilk).middle(), 44, {0, 52});
    const Area first = board.box("two_dice_12");
    // All pairs share one print of the odds, to the left of the first box. Centred 21 units before
    // it with room for 38, it ends 2 units short of the edge.
    board.odds("two_dice_12", {first.x - 21, first.middle().y}, 21, 38);
    for (const std::string& area : board.areas("single_")) {
        const Area box = quiet(board, area, singlesSilk);
        board.faces.token(rules::dice::facesOf(area).front(), box.middle(), 48);
        // A side of -1 also serves as the horizontal scale, so the left hook mirrors the right
        // one. At 50 units from the middle, both stay clear of the token, which reaches only 24.
        for (const double side : {-1., 1.}) placed(fret(22, alpha(board.game.look.accent, .6)), box.middle() + Point{side * 50, 0}, side, 1)(board.c);
    }
    // Printed once for all six boxes, with nearly the whole width of the stage, since the name and
    // several odds share the line.
    board.singleOdds(singleName, {480, 549}, 18, 900);
}

}  // namespace art::dice
