// The pages of rules: the steps of a round, the values of sets, and the bonuses. The code in rules/ computes the values
// and odds.
#include "media/banker/games/casino_domino/CountingHouse.h"
#include "media/dominoes/Tiles.h"
#include "media/tables/RulesPage.h"
#include "rules/domino/BankerRound.h"

namespace art::casino_domino {

namespace {

using namespace rules::domino;

constexpr Texts setsTitle{"TWO SETS", "两组牌", "HAI BỘ", "DUA SET", "สองชุด"};
constexpr Texts bonusTitle{"BONUS HANDS", "奖励牌型", "BÀI THƯỞNG", "KARTU BONUS", "มือโบนัส"};

// The four steps in the order of play. howPage numbers them by their position here.
constexpr Texts roundSteps[] = {
    {"Lay an ante on up to three boxes and press DEAL. Twice your antes must stay on your balance.",
     "最多可在三个位置下底注，然后按“发牌”。余额须保留底注的两倍。",
     "Đặt cược đầu vào tối đa ba ô rồi nhấn CHIA BÀI. Số dư phải còn gấp đôi số đã đặt.",
     "Pasang ante di 1 sampai 3 kotak, lalu tekan BAGI. Saldo harus tersisa dua kali ante.",
     "วางเดิมพันแรก ได้สูงสุดสามช่อง แล้วกด “แจกไพ่” ต้องเหลือยอดเงิน สองเท่าของเดิมพัน"},
    {"Each box gets three tiles. Drag one onto another to swap them: the higher set goes to the left.",
     "每个位置发三张牌。把一张牌拖到另一张上即可交换：较大的一组放在左边。",
     "Mỗi ô nhận ba quân. Kéo quân này lên quân kia để đổi chỗ: bộ cao hơn đặt bên trái.",
     "Tiap kotak mendapat tiga batu. Seret satu ke yang lain untuk menukar: set tertinggi di kiri.",
     "แต่ละช่องได้สามตัว ลากตัวหนึ่งไปทับอีกตัว เพื่อสลับที่ ชุดที่สูงกว่าอยู่ทางซ้าย"},
    {"CALL costs as much as the ante and brings a fourth tile. FOLD gives the ante up.",
     "“跟注”需再下与底注相同的金额，并发第四张牌。“弃牌”则输掉底注。",
     "THEO tốn bằng cược đầu và nhận quân thứ tư. BỎ thì mất cược đầu.",
     "IKUT seharga ante dan memberi batu keempat. MUNDUR melepaskan ante.",
     "“สู้” วางเพิ่มเท่าเดิมพันแรก และรับตัวที่สี่ “หมอบ” เสียเดิมพันแรก"},
    {"Lay your four tiles in two sets and press READY. If you beat the banker, both bets pay 1:1.",
     "把四张牌分成两组，然后按“确定”。胜过庄家时，两份投注均按1:1赔付。",
     "Xếp bốn quân thành hai bộ rồi nhấn XONG. Thắng nhà cái, cả hai cược trả 1:1.",
     "Susun empat batu menjadi dua set, lalu tekan SIAP. Jika menang, kedua taruhan dibayar 1:1.",
     "จัดสี่ตัวเป็นสองชุด แล้วกด “พร้อม” หากชนะเจ้ามือ ทั้งสองเดิมพันจ่าย 1:1"}};

constexpr Texts setIs{"A set is worth the last figure of its pips. 9 is the best.", "每组的点数取总点数的个位数，9点最大。",
                      "Điểm của một bộ là chữ số cuối của tổng số chấm. 9 là cao nhất.",
                      "Nilai set adalah angka terakhir jumlah titiknya. 9 yang terbaik.", "แต้มของชุด คือหลักหน่วยของผลรวมจุด 9 สูงที่สุด"};
constexpr Texts higherDecides{"The higher set decides, then the lower. If both are equal, the banker wins.",
                              "先比较大的一组，再比较小的一组。两组都相同时庄家赢。",
                              "So bộ cao trước, rồi đến bộ thấp. Nếu cả hai bằng nhau, nhà cái thắng.",
                              "Set tertinggi menentukan, lalu yang terendah. Jika keduanya sama, bankir menang.",
                              "เทียบชุดที่สูงกว่าก่อน แล้วจึงชุดที่ต่ำกว่า หากเท่ากันทั้งสองชุด เจ้ามือชนะ"};
// The text says that upper hands beat lower ones, so the rows of bonusExamples must run from the
// strongest bonus to the weakest.
constexpr Texts bonusIs{"They beat all other hands, the upper ones the lower, and always pay on the ante.",
                        "奖励牌型胜过其他所有牌，越靠上越大，且无论输赢都按底注赔付。",
                        "Thắng mọi bài khác, hàng trên thắng hàng dưới, và luôn trả theo cược đầu.",
                        "Mengalahkan yang lain, makin atas makin kuat, dan selalu dibayar atas ante.",
                        "ชนะมืออื่นทั้งหมด แถวบนชนะแถวล่าง และจ่ายตามเดิมพันแรกเสมอ"};

// One hand for each row of the bonus page. bonusPage works out the name and the odds from the
// tiles, so tiles that form another bonus would change the heading while the words beside it
// stayed the same. The third hand has 9 + 10 + 10 + 11 = 40 pips and the fourth 1 + 2 + 2 + 3 = 8.
const struct {
    const char* tiles;
    Texts words;
    // Passed to page.text for the # in the words. Both limits come from the rules, so the texts
    // follow a change there. Entries without a # leave it at 0.
    int number = 0;
} bonusExamples[] = {
    {"0_6 1_5 2_4 3_3", {"Six pips on each tile", "每张牌都是六点", "Mỗi quân sáu chấm", "Enam titik di tiap batu", "ทุกตัวมีหกจุด"}},
    {"1_1 2_2 4_4 5_5", {"Equal halves on each tile", "每张牌两端相同", "Mỗi quân hai nửa bằng nhau", "Kedua sisi tiap batu sama", "ทุกตัวมีสองด้านเท่ากัน"}},
    {"4_5 4_6 5_5 5_6", {"# pips or more", "总点数#或以上", "Từ # chấm trở lên", "# titik atau lebih", "รวม # จุดขึ้นไป"}, leastOfBig},
    {"0_1 0_2 1_1 1_2", {"# pips or fewer", "总点数#或以下", "Từ # chấm trở xuống", "# titik atau kurang", "รวมไม่เกิน # จุด"}, mostOfSmall}};

void howPage(const RulesPage& page) {
    // The steps stand at 192, 290, 388 and 486.
    for (int i = 0; i < 4; i++) page.step(i + 1, roundSteps[i], 192 + i * 98);
}

// Draws four tiles as two sets with the value of each set below it. The first two names form the
// left set, the last two the right one. With the middle at 260 the sets are centred at 184 and
// 336, and the tiles at 153, 215, 305 and 367.
void handWithValues(const RulesPage& page, const char* names, double middle) {
    // value() throws if the names cannot be read, so a slip in these constants does not pass
    // unnoticed.
    const Tiles tiles = tilesNamed(names).value();
    for (std::size_t set = 0; set < 2; set++) {
        const double x = middle + (set ? 76 : -76);
        for (std::size_t i = 0; i < 2; i++) domino(page.c, {x + (i ? 31 : -31), 310}, 66, tiles[2 * set + i]);
        page.odds(std::to_string(setsOf(tiles)[set]), {x, 402}, 38, .5);
    }
}

// The example shows that the higher set decides. On the left 3_6 and 4_6 have 19 pips, worth 9,
// and 1_2 and 5_6 have 14, worth 4. On the right both sets have 8. The left hand wins with 9
// against 8, although its lower set is worse. Other tiles must still suit the sign between the
// hands.
void setsPage(const RulesPage& page) {
    page.text(setIs, {480, 186}, 820);
    handWithValues(page, "3_6 4_6 1_2 5_6", 260);
    page.odds(">", {480, 310}, 64, .5);
    handWithValues(page, "2_4 1_1 2_2 0_4", 700);
    page.text(higherDecides, {480, 466}, 820);
}

void bonusPage(const RulesPage& page) {
    page.text(bonusIs, {480, 160}, 850, 20);
    // The loop runs over the bonuses of the rules but reads the examples by the same index, so a
    // further bonus there needs a further example here. The rows stand at 230, 317, 404 and 491.
    for (std::size_t row = 0; row < std::size(bonuses); row++) {
        const double y = 230 + double(row) * 87;
        const auto& [names, words, number] = bonusExamples[row];
        const Tiles tiles = tilesNamed(names).value();
        for (std::size_t i = 0; i < tiles.size(); i++) domino(page.c, {130 + double(i) * 44, y}, 44, tiles[i]);
        page.odds(wordOf(bonusOf(tiles), page.language), {330, y - 16}, 26);
        page.text(words, {330, y + 18}, 400, 21, 0, number);
        // Aligned to the right at 850, so that the odds end in one column whatever their number of
        // digits.
        page.odds(std::to_string(bonusPays(bonusOf(tiles))) + ":1", {850, y}, 38, 1);
    }
}

}  // namespace

void addRules(Gallery& gallery, const banker::BankerSpec& spec) {
    // Holds the spec by reference, and the pages draw it later as their background, so the spec
    // must outlive them.
    const Drawing table = [&spec](cairo_t* c) { scene(c, std::get<banker::DominoSpec>(spec.game)); };
    const std::pair<Texts, void (*)(const RulesPage&)> pages[] = {{tableWords::howTitle, howPage}, {setsTitle, setsPage}, {bonusTitle, bonusPage}};
    // The counter is raised before use, so the keys are numbered from 1 in the order of the array.
    for (int number = 0; const auto& page : pages)
        addBelowHeader(gallery, numbered(spec.guide.page, ++number), [=](cairo_t* c, std::string_view language) {
            // The drawing owns copies of the table and of this page's title and function, as the
            // local array is gone by the time it runs. The RulesPage lives until the page function
            // has returned.
            page.second(RulesPage(c, look(), table, language, page.first));
        });
}

}  // namespace art::casino_domino
