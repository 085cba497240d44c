#include "client/widget/slot/PayLineBox.h"

#include "client/global.h"

namespace {

// Words are longer in some languages.
struct Layout {
    Area box;
    Caption line, label;
};

Layout layoutFor(std::string_view language) {
    const FontSize words = fontSize(20, 1, 2, 0);
    if (language == "vi")
        return {{570, 0, 340, 30},
                {.at = {570, 0, 140, 30}, .size = words, .side = Side::Right},
                {.at = {720, 0, 80, 30}, .size = words}};
    if (language == "id")
        return {{620, 0, 300, 28}, {.at = {640, 0, 130, 30}, .size = words}, {.at = {730, 0, 100, 30}, .size = words}};
    return {{650, 0, 260, 30}, {.at = {660, 0, 90, 30}, .size = words}, {.at = {750, 0, 50, 30}, .size = words}};
}

}  // namespace

PayLineBox::PayLineBox(const slots::SlotSpec& spec) : show(spec.show) {
    const Layout layout = layoutFor(global.lang);
    auto& back = make<Quad>(layout.box.width, layout.box.height, 0x000000);
    back.x(layout.box.x);
    back.alpha(0.6);
    line = &put(*this, layout.line, "");
    label = &put(*this, layout.label, langTranslate("win"));
    amount = &put(
        *this, {.at = {800, 0, 100, 30}, .size = {25}, .colour = 0xffea00, .side = Side::Right, .font = "chineseFont"},
        "");
    y(spec.payLineY);
    touchable(false);
    visible(false);
}

void PayLineBox::name(const slots::Win& win) {
    const slots::Text key = win.line > 0 ? "lines" : win.line == 0 ? show.scatters : show.others;
    visible((win.line >= 0 || !key.empty()) && (win.amount > 0 || show.unpaid));
    const std::string words = key.empty() ? "" : langTranslate(key);
    line->text(win.line > 0 ? words + " " + std::to_string(win.line) : words);
    amount->text(win.amount != 0 ? shownMoney(win.amount) : "");
}
