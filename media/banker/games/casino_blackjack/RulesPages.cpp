/*
 * Draws the page that explains blackjack over the game's own table picture. The aim of the game
 * comes first, with an ace and a jack beside it as the example of a hand that pays 3:2. Below,
 * rulesPage goes through movesTold from top to bottom and hands the entries to moveRow, which
 * takes the sign, colour and word of a row from its ButtonAct.
 */
#include "media/banker/games/casino_blackjack/Cellar.h"
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"
#include "media/tables/Cards.h"
#include "media/tables/RulesPage.h"

namespace art::casino_blackjack {

namespace {

// Five languages in the order English, Chinese, Vietnamese, Indonesian, Thai. A new text must keep
// this order.
constexpr Texts aimOfTheGame[] = {
    {"Bet on up to three records. Come nearer to 21 than the banker, but not over it. Pictures count 10, an ace 1 or 11.",
     "最多可在三张唱片上投注。点数比庄家更接近21且不超过即获胜。人头牌为10点，A为1点或11点。",
     "Cược tối đa ba ô. Hãy đến gần 21 hơn nhà cái nhưng không vượt quá. Lá hình là 10, Át là 1 hoặc 11.",
     "Pasang di 1 sampai 3 kotak. Dekati 21 melebihi bankir tanpa melewatinya. Gambar bernilai 10, As 1 atau 11.",
     "เดิมพันได้สูงสุดสามช่อง ทำแต้มให้ใกล้ 21 กว่าเจ้ามือ แต่ไม่เกิน ไพ่รูปนับ 10 เอซนับ 1 หรือ 11"},
    {"A win pays 1:1, a tie returns the bet. The banker's blackjack takes doubled and split bets too.",
     "获胜赔率1:1，和局退回投注。庄家为黑杰克时，加倍和分牌的投注也会输掉。",
     "Thắng trả 1:1, hòa hoàn cược. Blackjack của nhà cái ăn cả cược gấp đôi và cược tách.",
     "Menang dibayar 1:1, seri dikembalikan. Blackjack bankir juga mengambil taruhan ganda dan pisah.",
     "ชนะจ่าย 1:1 เสมอคืนเดิมพัน แบล็กแจ็กของเจ้ามือ กินเดิมพัน ที่ดับเบิลและแยกด้วย"}};

// The order of the entries is the order of the rows on the page.
constexpr std::pair<banker::ButtonAct, Texts> movesTold[] = {
    {banker::ButtonAct::hit, {"One more card.", "再要一张牌。", "Rút thêm một lá.", "Satu kartu lagi.", "รับไพ่เพิ่มหนึ่งใบ"}},
    {banker::ButtonAct::stand,
     {"No more cards. The banker stands on every 17.", "不再要牌。庄家17点停牌。", "Không rút nữa. Nhà cái dừng ở mọi 17.",
      "Tidak menambah kartu. Bankir berhenti di semua 17.", "ไม่รับไพ่เพิ่ม เจ้ามืออยู่ที่ 17 ทุกแบบ"}},
    {banker::ButtonAct::doubleDown,
     {"On any two cards: twice the bet, and one last card.", "任意两张牌时：投注加倍，只再发一张牌。",
      "Với hai lá bất kỳ: gấp đôi cược, rút một lá cuối.", "Pada dua kartu: taruhan ganda, satu kartu terakhir.",
      "เมื่อมีสองใบ: เพิ่มเดิมพันเท่าตัว รับอีกใบเดียว"}},
    {banker::ButtonAct::split,
     {"Two cards of one value become two hands, once. Split aces get one card each.", "两张同点数的牌可分成两手，限一次。分开的A各只发一张牌。",
      "Hai lá cùng điểm thành hai tay, một lần. Át đã tách chỉ nhận một lá.",
      "Dua kartu senilai menjadi dua tangan, sekali. As yang dipisah mendapat satu kartu.",
      "ไพ่แต้มเท่ากัน แยกเป็นสองมือได้หนึ่งครั้ง เอซที่แยก ได้มือละหนึ่งใบ"}},
    {banker::ButtonAct::insure,
     {"Against an ace, for half the bet. Pays 2:1 if the banker has blackjack.", "庄家明牌为A时可用一半投注购买。庄家为黑杰克时赔率2:1。",
      "Khi nhà cái có Át, bằng nửa cược. Trả 2:1 nếu nhà cái có blackjack.",
      "Melawan As, setengah taruhan. Dibayar 2:1 jika bankir blackjack.",
      "เมื่อเจ้ามือเปิดเอซ ใช้ครึ่งหนึ่งของเดิมพัน จ่าย 2:1 หากเจ้ามือได้แบล็กแจ็ก"}}};

void moveRow(const RulesPage& page, banker::ButtonAct act, const Texts& words, double y) {
    constexpr double size = 19, room = 620;
    const Point middle{84, y};
    const Drawing onTop = [&](cairo_t* c) { sign(c, signOf(act), middle, 12.5); };
    // An area without size, grown by 21, is a square of 42. The corner of 21 makes it a circle.
    button(page.c, Area{middle.x, middle.y, 0, 0}.grown(21), {.hue = hueOf(act), .corner = 21, .sign = onTop});
    page.odds(wordOf(act, page.language), {118, y}, 21);
    // The lines are counted with the same size and room that page.text gets below. A line beyond
    // the first raises the start by .72 of the size, which keeps the block level with the sign:
    // two lines start 13.68 higher.
    const auto lines = wrapped(in(words, page.language), {typeface::text, size}, room).size();
    page.text(words, {276, y - double(lines - 1) * size * .72}, room, size, 0);
}

}  // namespace

void rulesPage(cairo_t* c, std::string_view language) {
    const RulesPage page(c, look(), [language](cairo_t* c) { scene(c, language); }, language, tableWords::howTitle);
    double y = 158;
    // The next text starts from the height that page.text returns, so a translation with more
    // lines pushes it down.
    for (const Texts& words : aimOfTheGame) y = page.text(words, {64, y}, 630, 19, 0) + 5;
    card(c, {748, 204}, 68, {ace, Suit::spade}, -.14);
    card(c, {788, 206}, 68, {jack, Suit::spade}, .12);
    page.odds("3:2", {870, 206}, 34, .5);
    // The rows do not depend on the length of the texts above. They stand at 283, 328, 373, 428
    // and 487, with wider gaps below double and split.
    y = 283;
    for (const auto& [act, words] : movesTold) {
        moveRow(page, act, words, y);
        y += act == banker::ButtonAct::split ? 59 : act == banker::ButtonAct::doubleDown ? 55 : 45;
    }
}

}  // namespace art::casino_blackjack
