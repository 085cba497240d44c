#include "client/widget/slot/PayLineBox.h"

#include "client/global.h"

#include <algorithm>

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

// How far figures come down into an area, with the rim of their field.
double overhang(const Node& node, const Rect& area) {
    constexpr double rim = 4;
    if (!node.visible()) return 0;
    double deepest = 0;
    if (const auto* text = dynamic_cast<const Text*>(&node); text && !text->text().empty()) {
        const Rect ink = text->textBounds();
        const Point from = node.toStage({ink.x, ink.y}), to = node.toStage({ink.right(), ink.bottom()});
        if (from.x < area.right() && to.x > area.x && from.y < area.y) deepest = to.y + rim - area.y;
    }
    for (const auto& child : node.children()) deepest = std::max(deepest, overhang(*child, area));
    return deepest;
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
    showFitted(*line, layoutFor(global.lang).line, win.line > 0 ? words + " " + std::to_string(win.line) : words);
    amount->text(win.amount != 0 ? shownMoney(win.amount) : "");
    visible() ? makeRoom() : nameNone();
}

void PayLineBox::nameNone() {
    visible(false);
    for (Risen& each : std::exchange(risen, {})) {
        each.rise.cancel();
        if (Node* node = each.node.get()) node->y(each.rest);
    }
}

void PayLineBox::makeRoom() {
    const Rect own = bounds(*parent());
    for (const auto& below : parent()->children()) {
        if (below.get() == this) return;
        if (std::ranges::any_of(risen, [&](const Risen& each) { return each.node.get() == below.get(); })) continue;
        double by = overhang(*below, own);
        if (by <= 0) continue;
        // What isn't under the header already stays clear of it.
        if (const double room = below->bounds().y - playArea.y - 1; room > 0) by = std::min(by, room);
        const double rest = below->y();
        risen.push_back({NodeLink(below.get()), rest, scope().motion().tween(*below, 0.2, {{Property::y, rest - by}})});
    }
}
