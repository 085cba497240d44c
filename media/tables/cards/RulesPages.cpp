// The rules: five pages for baccarat, or one for dragon tiger. Shared tables have one more page at the beginning. The
// examples are computed by the same functions that deal the cards and mark results on the boards.
#include "media/tables/Cards.h"
#include "media/tables/cards/CardArt.h"
#include "media/tables/RulesPage.h"
#include "media/tables/SharedTables.h"
#include "rules/cards/baccarat.h"
#include "rules/cards/roads.h"

#include <utility>

namespace art::cardTable {

namespace {

// These texts give their words in English, Chinese, Vietnamese, Indonesian and Thai, in this
// order. A translation in the wrong place would appear in another language.
constexpr Texts paysTitle{"WHAT BETS PAY", "赔率", "TỶ LỆ TRẢ THƯỞNG", "PEMBAYARAN", "อัตราจ่าย"};
constexpr Texts thirdTitle{"THE THIRD CARD", "补牌规则", "LÁ BÀI THỨ BA", "KARTU KETIGA", "ไพ่ใบที่สาม"};
constexpr Texts squeezeTitle{"THE SQUEEZE", "咪牌", "NẶN BÀI", "MENGINTIP KARTU", "การลุ้นไพ่"};
constexpr Texts roadsTitle{"ROADS AND SHOE", "路单与牌靴", "BẢNG CẦU VÀ HỘP BÀI", "PAPAN HASIL", "เค้าไพ่และขอนไพ่"};
constexpr Texts onlyRoadsTitle{"THE ROADS", "路单", "BẢNG CẦU", "PAPAN HASIL", "เค้าไพ่"};

// Names the buttons DEAL and NEXT, so `howToPlay` takes it only for tables without a clock. The
// others get `nearestNineTogether`, which leaves the buttons out.
constexpr Texts nearestNine{
    "Bet on the hand that comes nearest to 9, then press DEAL. NEXT plays a hand without a bet.",
    "押点数最接近9的一方，然后按“发牌”。按“下一局”可不投注开牌。",
    "Cược vào bên gần 9 điểm nhất rồi nhấn CHIA BÀI. TIẾP mở một ván không cược.",
    "Pasang pada sisi yang paling dekat ke 9, lalu tekan BAGI. LANJUT bermain tanpa taruhan.",
    "เดิมพันฝั่งที่แต้ม ใกล้ 9 ที่สุด แล้วกด “แจกไพ่” กด “ถัดไป” เพื่อเล่น โดยไม่เดิมพัน"};
constexpr Texts nearestNineTogether{"Bet on the hand that comes nearest to 9.", "押点数最接近9的一方。", "Cược vào bên gần 9 điểm nhất.",
                                    "Pasang pada sisi yang paling dekat ke 9.", "เดิมพันฝั่งที่แต้ม ใกล้ 9 ที่สุด"};
constexpr Texts cardValues{
    "An ace counts 1, tens and pictures 0. Only the last figure of the sum counts.",
    "A为1点，10和人头牌为0点。点数只取总和的个位数。",
    "Át là 1 điểm, 10 và lá hình là 0. Chỉ tính chữ số cuối của tổng.",
    "As bernilai 1, sepuluh dan gambar 0. Hanya angka terakhir jumlahnya yang dihitung.",
    "เอซนับ 1 สิบและไพ่รูปนับ 0 นับเฉพาะ หลักหน่วย ของผลรวม"};
constexpr Texts tieReturns{"A tie returns the bets on Player and Banker.", "开出和局时，退回押闲和押庄的投注。",
                           "Khi Hòa, cược Nhà Con và Nhà Cái được hoàn lại.", "Jika Seri, taruhan Pemain dan Bankir dikembalikan.",
                           "เมื่อเสมอ คืนเดิมพัน เพลเยอร์และแบงเกอร์"};
constexpr Texts pairIs{"A pair: the first two cards of that side are of one rank.", "对子：该方的前两张牌相同（不论花色）。",
                       "Đôi: hai lá đầu của bên đó cùng hạng.", "Pasang: dua kartu pertama sisi itu berperingkat sama.",
                       "คู่: ไพ่สองใบแรก ของฝั่งนั้น มีหน้าเดียวกัน"};

// `thirdCard` prints these in order. The last one ends with a colon because the table of Banker's
// draws follows it, so it must stay last.
constexpr Texts whoDraws[] = {
    {"8 or 9 with two cards: nobody draws.", "任何一方两张牌为8或9点：双方都不补牌。", "Hai lá được 8 hoặc 9: không bên nào rút.",
     "8 atau 9 dengan dua kartu: tak ada yang menambah.", "สองใบได้ 8 หรือ 9: ไม่มีฝั่งใดจั่ว"},
    {"Player draws on 0 to 5. If he stands, Banker draws on 0 to 5.", "闲家0至5点补牌。闲家不补时，庄家0至5点补牌。",
     "Nhà Con rút khi 0–5. Nếu Nhà Con dừng, Nhà Cái rút khi 0–5.", "Pemain menambah pada 0–5. Jika tidak, Bankir menambah pada 0–5.",
     "เพลเยอร์จั่วเมื่อได้ 0–5 หากอยู่ แบงเกอร์จั่วเมื่อได้ 0–5"},
    {"Otherwise Banker draws against these third cards of Player:", "否则，闲家第三张牌为下列点数时，庄家补牌：",
     "Nếu không, Nhà Cái rút khi lá thứ ba của Nhà Con là:", "Selain itu Bankir menambah jika kartu ketiga Pemain:",
     "นอกนั้น แบงเกอร์จั่ว เมื่อใบที่สามของเพลเยอร์เป็น:"}};

constexpr Texts squeezeHow{
    "You open the cards of a side that you have bet on: drag upwards to peel, tap to rotate.",
    "您投注一方的牌由您亲手开：向上拖动咪牌，点击可转动牌。",
    "Bạn tự mở bài của bên mình đã cược: kéo lên để nặn, chạm để xoay lá bài.",
    "Anda membuka kartu sisi yang Anda pasang: geser ke atas untuk mengintip, ketuk untuk memutar.",
    "คุณเปิดไพ่ ฝั่งที่เดิมพันเอง: ลากขึ้นเพื่อแง้ม แตะเพื่อหมุนไพ่"};
constexpr Texts autoTurns{"With AUTO on, all cards turn over by themselves.", "开启“自动”后，所有牌自动翻开。",
                          "Khi bật TỰ ĐỘNG, mọi lá bài tự lật.", "Dengan OTOMATIS, semua kartu terbuka sendiri.",
                          "เมื่อเปิด “อัตโนมัติ” ไพ่ทุกใบจะเปิดเอง"};

constexpr Texts timeTurns{"When the clock runs out, they turn over by themselves.", "倒计时结束后，牌会自动翻开。",
                          "Khi hết giờ, bài sẽ tự lật.", "Saat waktu habis, kartu terbuka sendiri.", "เมื่อหมดเวลา ไพ่จะเปิดเอง"};

constexpr Texts roadsAre{
    "Left: a bead for each hand; dots are pairs. Right: a column for each run; a green stroke is a tie. Tap the board to put it away.",
    "左边珠盘路：每局一珠，小点表示对子。右边大路：连赢排成一列，绿线表示和局。点击路单可收起。",
    "Trái: mỗi ván một hạt, chấm nhỏ là đôi. Phải: mỗi chuỗi thắng một cột, gạch xanh là Hòa. Chạm bảng để thu lại.",
    "Kiri: satu manik tiap putaran; titik berarti pasang. Kanan: satu kolom tiap deret; garis hijau berarti Seri. Ketuk papan untuk menutupnya.",
    "ซ้าย: หนึ่งเม็ดต่อหนึ่งตา จุดคือไพ่คู่ ขวา: ชนะติดกัน อยู่แถวเดียวกัน ขีดเขียวคือเสมอ แตะกระดาน เพื่อเก็บ"};
constexpr Texts shoeEnds{
    "The black card announces the last hand of a shoe. Then you cut the new one: tap any of its cards.",
    "黑色切牌出现，即为本靴最后一局。随后请点击任意一张牌，为新的一靴切牌。",
    "Lá đen báo ván cuối của hộp bài. Sau đó bạn cắt hộp bài mới: chạm vào một lá bất kỳ.",
    "Kartu hitam menandai putaran terakhir. Lalu Anda memotong tumpukan baru: ketuk kartu mana saja.",
    "ไพ่สีดำบอกว่า เป็นตาสุดท้าย ของขอน จากนั้น ตัดไพ่ขอนใหม่ โดยแตะไพ่ใบใดก็ได้"};

constexpr Texts higherWins{
    "One card each; the higher wins. The ace is lowest, the king highest.", "龙虎各一张牌，大者胜。A最小，K最大。",
    "Mỗi bên một lá, lá cao hơn thắng. Át nhỏ nhất, K lớn nhất.", "Masing-masing satu kartu; yang lebih tinggi menang. As terendah, K tertinggi.",
    "ฝั่งละหนึ่งใบ ไพ่สูงกว่าชนะ เอซต่ำสุด คิงสูงสุด"};
// With a clock, `halfReturnsTogether` takes its place and drops the sentence about NEXT. A change
// to what a tie returns has to be made in both.
constexpr Texts halfReturns{
    "A tie returns half of the bets on Dragon and Tiger. NEXT plays a round without a bet.",
    "开出和局时，退回押龙和押虎的一半投注。按“下一局”可不投注开牌。",
    "Khi Hòa, hoàn một nửa cược Rồng và Hổ. TIẾP mở một ván không cược.",
    "Jika Seri, separuh taruhan Naga dan Macan kembali. LANJUT bermain tanpa taruhan.",
    "เมื่อเสมอ คืนครึ่งหนึ่งของ เดิมพันมังกรและเสือ กด “ถัดไป” เพื่อเล่น โดยไม่เดิมพัน"};

constexpr Texts halfReturnsTogether{"A tie returns half of the bets on Dragon and Tiger.", "开出和局时，退回押龙和押虎的一半投注。",
                                    "Khi Hòa, hoàn một nửa cược Rồng và Hổ.", "Jika Seri, separuh taruhan Naga dan Macan kembali.",
                                    "เมื่อเสมอ คืนครึ่งหนึ่งของ เดิมพันมังกรและเสือ"};

// Only one of the two texts is printed: the one about the clock if the table has a clock,
// otherwise the one about AUTO.
const Texts& whoElseTurns(const Game& game) { return game.spec.clock ? timeTurns : autoTurns; }

RulesPage pageOf(cairo_t* c, const Game& game, std::string_view language, const Texts& title) {
    return {c, game.look.table, game.stage, language, title};
}

// The field has the bet's own hue, with the name 18 units above the middle and the odds 20 below.
// The name gets the area's width less 70, so in a field of 252 a long translation has to fit into
// 182.
void betPays(const RulesPage& page, const Game& game, std::string_view id, const Area& area) {
    const BetWords& words = wordsOfBet(id);
    game.look.surface(page.c, area, 16, game.hueOf(id));
    headline(page.c, game, in(words.name, page.language), page.language, area.middle() - Point{0, 18}, 30, area.w - 70);
    page.odds(words.odds, area.middle() + Point{0, 20}, 27, .5);
}

void playingTogether(cairo_t* c, const Game& game, std::string_view language) {
    roundSteps(pageOf(c, game, language, tableWords::roundTitle));
}

void howToPlay(cairo_t* c, const Game& game, std::string_view language) {
    const RulesPage page = pageOf(c, game, language, tableWords::howTitle);
    page.step(1, tableWords::touchField, 182);
    page.step(2, game.spec.clock ? nearestNineTogether : nearestNine, 266);
    page.step(3, cardValues, 350);
    const Ink sum{.fill = {{0, 0xfffbe0}, {1, 0xffd75e}}};
    // `x` runs on through both hands, since `std::exchange` returns the old value and stores the
    // next. The first hand's cards are at 190 and 284 and its sum at 390. Another 160 units put
    // the second hand at 538 and 632, with its sum at 738. The sums show both rules about values:
    // 7 + 8 = 15 counts 5, and the king adds 0 to the 9.
    for (double x = 190; const char* names : {"7H 8S", "KD 9C"}) {
        const rules::Cards hand = *rules::cardsNamed(names);
        for (const rules::Card one : hand) card(c, {std::exchange(x, x + 94), 468}, 84, cardNamed(nameOf(one)));
        label(c, "= " + std::to_string(rules::baccarat::points(hand)), {typeface::heavy, 44}, {x + 12, 468}, sum);
        x += 160;
    }
}

void whatBetsPay(cairo_t* c, const Game& game, std::string_view language) {
    const RulesPage page = pageOf(c, game, language, paysTitle);
    // The fields start at 84, 354 and 624 and are 252 wide, so the row ends at 876 and leaves 84
    // units on both sides of the page. The two pairs in the next row are centred in the same way.
    for (double x = 84; const char* id : {"player", "tie", "banker"}) betPays(page, game, id, {std::exchange(x, x + 270), 156, 252, 116});
    for (double x = 219; const char* id : {"player_pair", "banker_pair"}) betPays(page, game, id, {std::exchange(x, x + 270), 286, 252, 116});
    // Each text starts 4 units below the height that `page.text` returned for the one before, so a
    // translation with more lines moves the rest down.
    for (double y = 436; const Texts* words : {&tieReturns, &pairIs, &tableWords::winComesBack}) y = page.text(*words, {480, y}, 830, 24) + 4;
}

void thirdCard(cairo_t* c, const Game& game, std::string_view language) {
    const RulesPage page = pageOf(c, game, language, thirdTitle);
    // The table below doesn't move with these texts. Its first row begins at 264, so the three
    // must end above that in every language.
    for (double y = 166; const Texts& words : whoDraws) y = page.text(words, {480, y}, 850, 22) + 2;
    // One row for each total of Banker, from y 284 to 509. By the rules of baccarat he draws alike
    // with 0, 1 and 2, so the first row, computed with 2, stands for all three.
    for (int points = 2; points <= 7; points++) {
        const double y = 284 + (points - 2) * 45;
        game.look.surface(c, {130, y - 20, 210, 40}, 20, game.look.sides[1]);
        headline(c, game, in(wordsOfBet("banker").name, language), language, {208, y}, 21, 110);
        page.odds(points == 2 ? "0–2" : std::to_string(points), {300, y}, 23, .5);
        for (int third = 0; third <= 9; third++) {
            const Point at{386. + third * 47, y};
            // Where Banker stands, the cell is only a faint plate without a figure. With 3 points
            // he draws against everything but an 8, so that row has a single faint cell.
            const bool draws = rules::baccarat::bankerDraws(points, third);
            painted(plate(at.x - 20, y - 19, 40, 38, 6), draws ? Colour(0xfffaf0) : Colour(0xffffff, .07))(c);
            if (draws) painted(lettering(std::to_string(third), {typeface::heavy, 24}, at), 0x1c1c30)(c);
        }
    }
}

// A card whose lower edge is peeled up, and the path of the finger.
void peeled(cairo_t* c, const Game& game, Point middle, double width) {
    // The lowest 26% of the card are folded up and cover the 26% above them. On a card 200 high,
    // the back shows from 0 to 96 and the flap from 96 to 148, and the rest stays empty but for
    // the arrow.
    const double height = width * cardHeight, lifted = height * .26;
    const Point corner{middle.x - width / 2, middle.y - height / 2}, fold{corner.x, corner.y + height - 2 * lifted};
    clipped(plate(corner.x, corner.y, width, height - 2 * lifted), placed([&](cairo_t* c) { dealtBack(c, width, game.look.back); }, corner))(c);
    // The flap is the upper strip of an ordinary face, since a card's lower edge, turned over,
    // looks like its upper edge.
    clipped(plate(fold.x, fold.y, width, lifted), placed([&](cairo_t* c) { dealtCard(c, width, {9, Suit::heart}); }, fold))(c);
    const Point foot{middle.x, corner.y + height - width * .04};
    const Shape arrow = moved(scaled(together({curve("0,0 0,-26"), curve("-10,-16 | 0,-26 | 10,-16")}), {}, width / 100, width / 100), foot);
    all({drawn(arrow, {0, .5}, width * .075), drawn(arrow, 0xffd75e, width * .045)})(c);
}

void theSqueeze(cairo_t* c, const Game& game, std::string_view language) {
    const RulesPage page = pageOf(c, game, language, squeezeTitle);
    peeled(c, game, {230, 270}, 150);
    cardBack(c, {480, 270}, 140, game.look.back, pi / 4);
    cardBack(c, {740, 270}, 140, game.look.back, pi / 2);
    // The inner call runs first, as an argument of the outer one. It prints how to squeeze, and
    // the height it returns places the second text.
    page.text(whoElseTurns(game), {480, page.text(squeezeHow, {480, 430}, 800, 24) + 8}, 800, 24);
}

void roadsAndShoe(cairo_t* c, const Game& game, std::string_view language) {
    const RulesPage page = pageOf(c, game, language, game.cards.showsShoe ? roadsTitle : onlyRoadsTitle);
    if (!game.cards.showsShoe) cairo_translate(c, 0, 76);  // into the middle of the page
    // These 14 results fill columns of 6, 6 and 2 beads. On the big road they make six runs: 2
    // banker, 3 player, 1 banker, 1 player, 4 banker and 2 player. The tie doesn't end the second
    // run, but marks its first ring. The six columns of that grid are then in use, so a seventh
    // run would find no free one.
    const std::vector<std::string> winners{"banker", "banker", "player", "tie", "player", "player", "banker", "player",
                                           "banker", "banker", "banker", "banker", "player", "player"};
    // Each name in `winners` needs a sign in the game's record, as the result of the search is
    // dereferenced without a test.
    const auto signOf = [&](const rules::RoadCell& cell) { return *std::ranges::find(game.roads.winners, cell.winner, &tables::RoadSign::name); };
    // The cells are 32 units apart and the signs 30 wide, which leaves 2 between them. The sixth
    // row starts at 324 and ends at 354, just above the sheet's edge at 360.
    const auto cornerOf = [](const rules::RoadCell& cell, double x) { return Point{x + 32 * cell.column, 164. + 32 * cell.row}; };
    painted(together({plate(70, 158, 106, 202, 6), plate(184, 158, 202, 202, 6)}), 0xfffefa)(c);
    for (const auto& cell : rules::beadRoad(winners, {6, 3}).cells)
        placed([&](cairo_t* c) {
            bead(c, game, signOf(cell), language);
            // `bead` draws a letter only if the sign has none in the record. The client writes the
            // others during the game, so the page has to add them here.
            label(c, std::string(signOf(cell).letter), {typeface::text, 18}, {15, 15}, {});
            // The second result also gets a pair's dot, as the text beside it explains dots. This
            // needs at least one entry in `pairs`.
            if (cell.row == 1 && cell.column == 0) pairMark(c, game.roads.pairs.back());
        }, cornerOf(cell, 76))(c);
    for (const auto& cell : rules::bigRoad(winners, {6, 6}).cells)
        placed([&](cairo_t* c) {
            roadRing(c, signOf(cell));
            if (cell.ties > 0) tieMark(c);
        }, cornerOf(cell, 190))(c);
    page.text(roadsAre, {412, 184}, 484, 23, 0);
    if (!game.cards.showsShoe) return;
    placed([](cairo_t* c) { cutCard(c, 96); }, {180, 388})(c);
    page.text(shoeEnds, {412, 412}, 484, 23, 0);
}

// All rules share one page here, so the peeled card is only 100 wide, and the words about the
// squeeze stand beside it from x 250 instead of below.
void dragonTiger(cairo_t* c, const Game& game, std::string_view language) {
    const RulesPage page = pageOf(c, game, language, tableWords::howTitle);
    page.text(higherWins, {480, 164}, 860, 22);
    for (double x = 84; const char* id : {"dragon", "tie", "tiger"}) betPays(page, game, id, {std::exchange(x, x + 270), 194, 252, 112});
    page.text(game.spec.clock ? halfReturnsTogether : halfReturns, {480, 334}, 840, 22);
    peeled(c, game, {160, 462}, 100);
    page.text(whoElseTurns(game), {250, page.text(squeezeHow, {250, 424}, 640, 22, 0) + 6}, 640, 22, 0);
}

}  // namespace

void addRules(Gallery& gallery, const Game& game) {
    using Page = void (*)(cairo_t*, const Game&, std::string_view);
    auto pages = game.cards.game == tables::CardSpec::baccarat
                           ? std::vector<Page>{howToPlay, whatBetsPay, thirdCard, theSqueeze, roadsAndShoe}
                           : std::vector<Page>{dragonTiger};
    // The page about shared rounds goes in front before the numbers are given out. Baccarat then
    // has six pages, with `howToPlay` as number 2, and dragon tiger has two.
    if (game.spec.clock) pages.insert(pages.begin(), playingTogether);
    // Numbers begin with 1. The closure keeps its own copy of `game`, because it runs after this
    // function has returned. `Game` itself holds references to the record and the look, so these
    // must outlive the gallery.
    for (int number = 0; const Page page : pages)
        addBelowHeader(gallery, numbered(game.spec.guide.page, ++number),
                       [game, page](cairo_t* c, std::string_view language) { page(c, game, language); });
}

}  // namespace art::cardTable
