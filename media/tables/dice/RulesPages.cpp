// Draws the rules of a dice table. The texts come from the pages of the table's look, and the odds from the code that
// also computes the operator's payouts.
#include "media/tables/dice/DiceArt.h"
#include "media/tables/RulesPage.h"

namespace art::dice {

const Texts paysTitle{"WHAT WINS", "赔率表", "TỶ LỆ TRẢ THƯỞNG", "PEMBAYARAN", "อัตราจ่าย"};
// The # stands for the commission, which drawPage passes along with this text. At a commission of
// 0 the line is left out.
const Texts commissionRule{"The house's #% is already taken off these odds.", "以上赔率已扣除#%佣金。",
                           "Tỷ lệ trên đã trừ #% hoa hồng của nhà cái.", "Pembayaran di atas sudah dipotong komisi #%.",
                           "อัตราข้างต้นหักค่าน้ำ #% แล้ว"};

// These rules name no areas, so drawPage numbers them as steps 1 to 5 and shows no commission
// below them.
Page howToPlay(const Texts& round) {
    using namespace tableWords;
    return {howTitle, {{touchField}, {round}, {winComesBack}, {rebet}, {limit}}};
}

namespace {

// Takes the first odds of the first area and the last odds of the last area, so a rule with one
// area still gives a range if that bet has several odds. Equal texts are printed once. The rule
// must name an area.
std::string rangeOfOdds(const Game& game, const Rule& rule) {
    const std::string least = paidText(game.oddsOf(rule.areas.front()).front()), most = paidText(game.oddsOf(rule.areas.back()).back());
    return least == most ? least : least + " – " + most;
}

// Four faces get tokens of 176 / 4 = 44 units, while three stay at the limit of 56. A second line
// of words moves the first one up by 21 * .72, about 15 units, to keep the block level with y.
void betRule(const RulesPage& page, const Faces& faces, const Game& game, const Rule& rule, double y, double height) {
    constexpr double room = 470, size = 21;
    painted(plate(56, y - height / 2 + 3, 848, height - 6, 12), {0x000000, .28})(page.c);
    const double token = std::min(56., 176. / double(rule.faces.size()));
    faces.row(rule.faces, {158, y}, token, {token + 2, 0});
    const auto lines = wrapped(in(rule.words, page.language), {typeface::text, size}, room).size();
    page.text(rule.words, {264, y - double(lines - 1) * size * .72}, room, size, 0);
    // The length below is in bytes, and the dash of a range takes three of them.
    const std::string odds = rangeOfOdds(game, rule);
    page.odds(odds, {890, y}, odds.size() > 7 ? 25 : 32, 1);
}

void drawPage(cairo_t* c, const Game& game, const Page& content, std::string_view language) {
    const RulesPage page(c, game.look, [&](cairo_t* c) { game.table(c, language); }, language, content.title);
    const Faces faces(c, game.look, 60);
    const auto& last = content.rules.back().areas;
    const int commission = last.empty() ? 0 : game.oddsOf(last.front()).front().commission;
    // Four bets with a commission get rows of 356 / 4 = 89 units. The first is centred on 144 +
    // (356 - 267) / 2 = 188.5 and the last ends at 500, above the commission at 520. Few rules
    // stop at 120 each and stay centred.
    const double room = commission ? 356 : 394, height = std::min(120., room / double(content.rules.size()));
    double y = 144 + (room - height * double(content.rules.size() - 1)) / 2;
    int step = 0;
    for (const Rule& rule : content.rules) {
        rule.areas.empty() ? page.step(++step, rule.words, y) : betRule(page, faces, game, rule, y, height);
        y += height;
    }
    if (commission) page.text(commissionRule, {480, 520}, 800, 21, .5, commission);
}

}  // namespace

// The drawings keep a copy of the game but only a reference to the page, so the look's pages must
// stay in place as long as the gallery draws.
void addRules(Gallery& gallery, const Game& game) {
    int number = 0;
    for (const Page& page : game.look.pages)
        addBelowHeader(gallery, numbered(game.spec.guide.page, ++number),
                       [game, &page](cairo_t* c, std::string_view language) { drawPage(c, game, page, language); });
}

}  // namespace art::dice
