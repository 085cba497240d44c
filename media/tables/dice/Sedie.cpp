/*
 * Supplies what the sedie tables have in common: a fixed list of bets, the rules that explain
 * them, and drawings for the coins and the two amount frames. Bets, rules and coin pictures share
 * the face numbers 1 for white and 2 for red, so a look's token must draw the same colours for
 * them. The pieces are only registered here and drawn later, through a reference to the look,
 * which must therefore outlive the gallery.
 */
#include "media/tables/dice/Sedie.h"

#include "media/paint/Words.h"

namespace art::dice {

// The area must be one of the names in the list. The result refers to a static entry, so callers
// may keep it.
const SedieBet& sedieBet(std::string_view area) {
    constexpr int w = whiteFace, r = redFace;
    // Static, because the entries for even and odd keep pointers to these colours after the call
    // ends.
    static const Tones even{0x2f6ac8, 0x16357c}, odd{0xd8343a, 0x86101c};
    static const SedieBet bets[] = {
        {"all_white", {"4 WHITE", "四白", "4 TRẮNG", "4 PUTIH", "ขาว 4"}, {w, w, w, w}},
        {"all_red", {"4 RED", "四红", "4 ĐỎ", "4 MERAH", "แดง 4"}, {r, r, r, r}},
        {"triple_white", {"3 WHITE", "三白", "3 TRẮNG", "3 PUTIH", "ขาว 3"}, {w, w, w, r}},
        {"triple_red", {"3 RED", "三红", "3 ĐỎ", "3 MERAH", "แดง 3"}, {r, r, r, w}},
        {"double_double", {"2 AND 2", "两红两白", "SẤP ĐÔI", "2 DAN 2", "แดง 2 ขาว 2"}, {r, r, w, w}},
        {"even_number", {"EVEN", "双", "CHẴN", "GENAP", "คู่"}, {}, "0 · 2 · 4", &even},
        {"odd_number", {"ODD", "单", "LẺ", "GANJIL", "คี่"}, {}, "1 · 3", &odd}};
    return *std::ranges::find(bets, area, &SedieBet::area);
}

// The last two rules speak of either colour but take their odds from the red bet alone, so they
// hold for white only while both colours pay alike. The coins are examples: {2, 2, 1, 1} shows two
// reds, which is even.
std::vector<Rule> sedieRules() {
    return {
        {{"Even: none, two or four coins are red.", "双：红面为零、两或四枚。", "Chẵn: không có, có hai hoặc bốn đồng đỏ.",
          "Genap: nol, dua, atau empat koin merah.", "คู่: แดงศูนย์ สอง หรือสี่เหรียญ"}, {"even_number"}, {2, 2, 1, 1}},
        {{"Odd: one or three coins are red.", "单：红面为一或三枚。", "Lẻ: có một hoặc ba đồng đỏ.", "Ganjil: satu atau tiga koin merah.",
          "คี่: แดงหนึ่ง หรือสามเหรียญ"}, {"odd_number"}, {2, 1, 1, 1}},
        {{"Exactly three coins show the chosen colour.", "恰有三枚为所选颜色。", "Đúng ba đồng ra màu đã chọn.",
          "Tepat tiga koin berwarna pilihan.", "ออกสีที่เลือก สามเหรียญพอดี"}, {"triple_red"}, {2, 2, 2, 1}},
        {{"All four coins show the chosen colour.", "四枚均为所选颜色。", "Cả bốn đồng ra màu đã chọn.", "Keempat koin berwarna pilihan.",
          "ออกสีที่เลือก ทั้งสี่เหรียญ"}, {"all_red"}, {2, 2, 2, 2}}};
}

// A frame for an amount. The word at the left says what the amount is.
static void amountFrame(cairo_t* c, const Wanted& wanted, const Look& look, bool won) {
    const Size size = wanted.size;
    panel(c, {1, 1, size.w - 2, size.h - 3}, 9, look.panelHue(), look.rim(2));
    const std::string word = wordsOf(won ? "win" : "bets", wanted.language).text;
    // The word may take up to 40% of the width, which leaves the rest to the amount.
    const Font font = fitted(word, {typeface::heavy, 20}, Size{size.w * .4, 24});
    const Point middle = centred(word, font, {0, size.h / 2 - 1});
    // Adding half the word's width makes it start at 12 in every language, however long it is.
    label(c, word, font, {12 + widthOf(word, font) / 2, middle.y}, {.drop = 1});
}

void addSediePieces(Gallery& gallery, const Game& game) {
    for (const auto& [name, face] : {std::pair{"W", whiteFace}, {"R", redFace}})
        gallery.add(name, [face = face, &look = game.look](cairo_t* c, const Wanted& wanted) {
            // Tokens are laid out on 100 units, so a picture 50 wide draws them at half size.
            placed([&](cairo_t* c) { look.token(c, face); }, {}, wanted.size.w / 100)(c);
        });
    const tables::BarSpec& bar = game.spec.bar;
    for (const bool won : {false, true})
        gallery.add((won ? bar.win : bar.total).frame.key,
                    [won, &look = game.look](cairo_t* c, const Wanted& wanted) { amountFrame(c, wanted, look, won); });
}

}  // namespace art::dice
