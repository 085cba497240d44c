// The rules of roulette, in six pages: how to bet, what numbers and groups pay, the zero, the buttons, and how much a
// win is. The pages show bets on the game's own cloth. The odds are computed from how many numbers a bet covers.
#include "media/tables/Chips.h"
#include "media/tables/RulesPage.h"
#include "media/tables/roulette/RouletteArt.h"
#include "media/tables/SharedTables.h"

namespace art::roulette {

namespace {

// Each Texts here gives its languages in the same order: English, Chinese, Vietnamese, Indonesian,
// Thai. A new text must keep that order, since the strings carry no language tag.
constexpr Texts numbersTitle{"BETS ON NUMBERS", "数字投注", "CƯỢC SỐ", "TARUHAN ANGKA", "เดิมพันตัวเลข"};
constexpr Texts groupsTitle{"BETS ON GROUPS", "组合投注", "CƯỢC NHÓM", "TARUHAN KELOMPOK", "เดิมพันกลุ่ม"};
constexpr Texts zeroTitle{"THE ZERO", "零", "SỐ 0", "ANGKA NOL", "เลขศูนย์"};
constexpr Texts betsTitle{"YOUR BETS", "您的投注", "CƯỢC CỦA BẠN", "TARUHAN ANDA", "เดิมพันของคุณ"};
constexpr Texts winsTitle{"YOUR WIN", "您的奖金", "TIỀN THẮNG", "KEMENANGAN", "รางวัลของคุณ"};

constexpr Texts spinRule{"Spin the wheel. The number on which the ball rests wins.", "转动轮盘，小球停下的数字获胜。",
     "Quay bánh xe. Số nơi bi dừng lại sẽ thắng.", "Putar roda. Angka tempat bola berhenti menang.",
     "หมุนวงล้อ ลูกบอลหยุดที่เลขใด เลขนั้นชนะ"};

constexpr Texts zeroRule{
    "The zero is green: neither red nor black, odd nor even, low nor high. When it comes, bets on groups lose.",
    "零为绿色，不属于红黑、单双、大小。开出零时，组合投注均输。",
    "Số 0 màu xanh: không đỏ, không đen, không chẵn, không lẻ. Khi ra số 0, các cược nhóm đều thua.",
    "Nol berwarna hijau: bukan merah, hitam, ganjil, atau genap. Saat nol keluar, taruhan kelompok kalah.",
    "เลขศูนย์เป็นสีเขียว ไม่นับเป็น แดง ดำ คู่ หรือคี่ เมื่อออกศูนย์ เดิมพันกลุ่มแพ้"};
// Shown by zero() only if the wheel's halfBackOnZero is set. It continues zeroRule, whose last
// sentence says that bets on groups lose.
constexpr Texts halfBack{"Of bets on red, black, odd and even you then get half back.",
                         "投注红、黑、单、双可退回一半。", "Cược đỏ, đen, chẵn, lẻ được hoàn lại một nửa.",
                         "Taruhan merah, hitam, ganjil, dan genap kembali separuh.", "เดิมพัน แดง ดำ คู่ คี่ ได้คืนครึ่งหนึ่ง"};
constexpr Texts zeroBets{"You can bet on the zero itself, and on its borders with other numbers.",
                         "您可以投注零，也可以投注零与相邻数字的边线。",
                         "Bạn có thể cược số 0 và các đường biên của nó.",
                         "Anda bisa bertaruh pada nol dan pada garis batasnya.", "คุณเดิมพันเลขศูนย์ และเส้นขอบของมันได้"};

constexpr Texts holdRule{"Hold a field to take its chips back.", "长按投注区可收回筹码。", "Giữ một ô để lấy lại chip.",
     "Tahan bidang untuk mengambil kembali keping.", "กดช่องค้างไว้ เพื่อนำชิปคืน"};

constexpr Texts holdUnconfirmed{"Hold a field to take back its chips that are not confirmed.", "长按投注区可收回未确认的筹码。",
     "Giữ một ô để lấy lại chip chưa xác nhận.", "Tahan bidang untuk mengambil keping yang belum dikonfirmasi.",
     "กดช่องค้างไว้ เพื่อนำชิปที่ยังไม่ยืนยันคืน"};
constexpr Texts doubleRule{"DOUBLE doubles all bets that are not confirmed.", "“加倍”将未确认的投注全部加倍。",
     "GẤP ĐÔI nhân đôi mọi cược chưa xác nhận.", "GANDAKAN melipatduakan semua taruhan yang belum dikonfirmasi.",
     "“สองเท่า” เพิ่มเดิมพัน ที่ยังไม่ยืนยัน เป็นสองเท่า"};
constexpr Texts faintChips{"The faint chips are those of the other players.", "半透明的筹码属于其他玩家。",
     "Chip mờ là của những người chơi khác.", "Keping yang samar milik pemain lain.", "ชิปสีจาง เป็นของผู้เล่นอื่น"};

// The # is filled in by yourWin() with the win alone, without the stake: 350 on a wheel that goes
// up to 36.
constexpr Texts winExample{"10 on one number: # and your 10 back.", "单个数字投注10：赢得#，并返还10。",
                           "Cược 10 vào một số: thắng # và nhận lại 10.", "10 pada satu angka: # dan 10 Anda kembali.",
                           "วาง 10 ที่เลขเดียว: ได้ # และคืน 10"};

constexpr Texts oneNumber{"1 number", "1个数字", "1 số", "1 angka", "1 เลข"};
// Used by pays() for two numbers or more, with the count in place of the #. A single number has
// its own text, as English needs another word form there.
constexpr Texts manyNumbers{"# numbers", "#个数字", "# số", "# angka", "# เลข"};

// ---------------------------------------------------------------- a page

class Page : public RulesPage {
public:
    // The lambda captures by value, so it holds its own copy of the Game, but of the language only
    // the view. The member game is a reference, so the caller's Game must outlive the page.
    Page(cairo_t* c, const Game& game, std::string_view language, const Texts& title)
        : RulesPage(c, game.look, [=](cairo_t* c) { game.cloth(c, language); }, language, title), game(game) {}

    // Turns the bets' ids into the middle points of their boxes, and leaves the drawing to the
    // base class. The chips keep the order of the bets, so a page must pass the same index to
    // pays() for its lettered chip to match.
    void cloth(const Area& part, const Area& room, const std::vector<std::string>& bets) const {
        std::vector<Point> chips;
        for (const std::string& bet : bets) chips.push_back(placeOf(game.spec, bet, tables::boxOf).middle());
        RulesPage::cloth(part, room, chips);
    }

    // A chip with the bet's letter, the odds, and how many numbers the bet covers.
    void pays(std::size_t bet, int numbers, Point at) const {
        letteredChip(bet, at);
        // The odds follow from the rule that a bet on all numbers but the zero would just return
        // the stake. With 36 numbers, a corner of 4 gives 36 / 4 - 1 = 8, so 8:1. The division is
        // between integers, so the count has to divide most() evenly.
        odds(std::to_string(most() / numbers - 1) + ":1", {at.x + 36, at.y - 9});
        text(numbers == 1 ? oneNumber : manyNumbers, {at.x + 37, at.y + 17}, 200, 16, 0, numbers);
    }

    Area fieldOf(std::string_view id) const { return placeOf(game.spec, id, tables::fieldOf); }
    // The bet that stands for a third of the numbers. A wheel with no more than 12 numbers uses a
    // line for it, which groups() then counts as most() / 3, that is 4 of 12.
    std::string group() const { return most() > 12 ? "dozen_2" : "line_2"; }
    // The highest number, which is also the count of numbers without the zero: 37 pockets give 36.
    int most() const { return int(game.wheel.pockets.size()) - 1; }

private:
    const Game& game;
};

// ---------------------------------------------------------------- what stands on the pages

// The area from the first field to the last, with the lines around it.
Area spanned(const Area& first, const Area& last) {
    // The first field must be the upper left one and the last the lower right one, or the width or
    // height comes out too small or negative. Fields at x 10 and x 100, each 30 wide, give a width
    // of 100 + 30 - 10 = 120.
    return Area{first.x, first.y, last.x + last.w - first.x, last.y + last.h - first.y}.grown(3);
}

void howToPlay(cairo_t* c, const Game& game, std::string_view language) {
    // A table with a clock shows the steps of a round instead, and leaves out the three steps, the
    // wheel and the chips below.
    if (game.spec.clock) return roundSteps(Page(c, game, language, tableWords::roundTitle));
    const Page page(c, game, language, tableWords::howTitle);
    const Texts howSteps[] = {tableWords::chooseChip, tableWords::touchField, spinRule};
    // The steps stand at 190, 288 and 386, which keeps them above the wheel, whose top is at 471 -
    // 57 = 414.
    for (int i = 0; i < 3; i++) page.step(i + 1, howSteps[i], 190 + i * 98);
    heartOfWheel(c, game, {480, 471}, 57);
    // The stacks lie in pairs at equal distances from the wheel's middle at 480, and grow from one
    // chip to four from left to right. The first entry names std::pair because the type can't be
    // deduced from bare braces.
    for (int count = 1; const auto& [x, colour] : {std::pair{196., ChipColour::amber}, {304., ChipColour::green},
                                                   {656., ChipColour::violet}, {764., ChipColour::red}})
        chipStack(c, {x, 497}, 28, "", colour, count++);
}

void numbers(cairo_t* c, const Game& game, std::string_view language) {
    const Page page(c, game, language, numbersTitle);
    std::vector<std::string> bets{"single_5", "split_v_1", "street_3", "corner_5"};
    // This bet stands beside the name of the group below it.
    if (page.most() > 12) bets.push_back(page.most() > 24 ? "line_2" : "line_1");
    const Area group = page.fieldOf(page.group());
    // The last area is put together from two fields: its right edge comes from number 12, its
    // lower edge from the group. The part of the cloth thus runs from number 3 down to the group's
    // name, and has room for the line's chip.
    page.cloth(
        spanned(page.fieldOf("single_3"), {page.fieldOf("single_12").x, group.y, page.fieldOf("single_12").w, group.h}),
        {64, 150, 560, 380}, bets);
    // Runs parallel to bets: single, split, street, corner, line. The 6 is reached only if the
    // line was added above, so a change in one list needs the same change in the other.
    constexpr int covered[] = {1, 2, 3, 4, 6};
    for (std::size_t i = 0; i < bets.size(); i++) page.pays(i, covered[i], {704, 184 + double(i) * 76});
}

void groups(cairo_t* c, const Game& game, std::string_view language) {
    const Page page(c, game, language, groupsTitle);
    // On a wheel up to 36 these are 12 and 18, which pays() turns into 2:1 and 1:1.
    const int third = page.most() / 3, half = page.most() / 2;
    const std::vector<std::string> bets{"column_2", page.group(), "red", "odd"};
    page.cloth({16, 142, 930, 394}, {64, 146, 832, 320}, bets);
    // The choice goes by position: the first two bets cover a third, the other two a half. A new
    // bet must be put on the right side of that border.
    for (std::size_t i = 0; i < bets.size(); i++) page.pays(i, i < 2 ? third : half, {150 + double(i) * 196, 506});
}

void zero(cairo_t* c, const Game& game, std::string_view language) {
    const Page page(c, game, language, zeroTitle);
    page.cloth(spanned(page.fieldOf("single_0"), page.fieldOf("single_1")), {64, 150, 300, 380},
               {"single_0", "split_h_02", "basket_1"});
    // text() returns the height at which the paragraph ends, and the next one starts 18 below it.
    // The paragraphs therefore stay apart however many lines a translation takes, and zeroBets
    // moves up if halfBack is left out.
    double y = page.text(zeroRule, {400, 186}, 490, 23, 0) + 18;
    if (game.wheel.halfBackOnZero) y = page.text(halfBack, {400, y}, 490, 23, 0) + 18;
    page.text(zeroBets, {400, y}, 490, 23, 0);
}

void yourBets(cairo_t* c, const Game& game, std::string_view language) {
    const Page page(c, game, language, betsTitle);
    const Texts betRules[] = {holdRule, tableWords::clear, tableWords::rebet, tableWords::limit};
    const Texts together[] = {holdUnconfirmed, doubleRule, faintChips, tableWords::limit};
    // Both lists must have four entries, since the loop counts to four for either. A table with a
    // clock gets the list that speaks of confirmed bets and other players.
    for (int i = 0; i < 4; i++) page.step(i + 1, (game.spec.clock ? together : betRules)[i], 184 + i * 94);
}

void yourWin(cairo_t* c, const Game& game, std::string_view language) {
    const Page page(c, game, language, winsTitle);
    chipStack(c, {300, 330}, 46, "10", ChipColour::red, 1);
    chipStack(c, {480, 330}, 46, "", ChipColour::amber, 6);
    chipStack(c, {660, 330}, 46, "", ChipColour::violet, 9);
    // The same odds as in pays(), times a stake of 10: with 12 numbers 10 * 11 = 110.
    page.text(winExample, {480, 430}, 780, 27, .5, 10 * (page.most() - 1));
    page.text(tableWords::winComesBack, {480, 486}, 780);
}

// A page's place in this list is its number less one, so a new order here changes which picture
// each number shows.
constexpr void (*pages[])(cairo_t*, const Game&, std::string_view) = {howToPlay, numbers,  groups,
                                                                      zero,      yourBets, yourWin};

}  // namespace

void addRules(Gallery& gallery, const Game& game) {
    const tables::GuideSpec& guide = game.spec.guide;
    // The smaller count wins: a guide of 4 pages gets the first four, and one of 8 gets the six
    // that exist. The lambda copies game and number, because it draws after this function has
    // returned.
    for (int number = 1; number <= std::min<int>(guide.pages, std::size(pages)); number++)
        addBelowHeader(gallery, numbered(guide.page, number),
                       [game, number](cairo_t* c, std::string_view language) { pages[number - 1](c, game, language); });
}

}  // namespace art::roulette
