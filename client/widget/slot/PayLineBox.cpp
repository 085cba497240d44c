/*
 * Shows a dark strip with the won line's name, the word for a win and the amount, and clears the
 * space that it covers. `showWin` fills the captions, decides whether the box is seen, and then
 * calls either `makeRoom` or `hide`. `makeRoom` looks at the nodes beneath the box and hands those
 * in the way to `moveAside`, which notes their place and scale in `movedNodes` before it shifts
 * them. `hide` needs these notes to put the nodes back.
 */
#include "client/widget/slot/PayLineBox.h"

#include "client/global.h"
#include "records/slots/celebration.h"

#include <algorithm>

namespace {

// Stands in the lit field at the right end of the box.
constexpr Caption wonAmount{
    .at = {0, 0, 95, 30}, .size = {25}, .colour = 0xffea00, .side = Side::Right, .font = "chineseFont"};

// The places of the words in the box. It is wider in languages with longer words.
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

// Returns how far the digits on a node reach down into an area, together with the plate behind them. Of a wide plate,
// such as a bar, only the part behind the digits counts.
double overhang(const Node& node, const Rect& area) {
    // Example: the area begins at y 600. Digits that end at 598 on a plate 120 wide, whose bottom
    // is at 612, give 12. On a bar 500 wide they give 598 + 6 - 600 = 4.
    constexpr double rim = 6, widestPlate = 400;
    if (!node.visible()) return 0;
    double deepest = 0;
    if (const auto* text = dynamic_cast<const Text*>(&node); text && !text->text().empty()) {
        const Rect ink = text->textBounds();
        const Point from = node.toStage({ink.x, ink.y}), to = node.toStage({ink.right(), ink.bottom()});
        if (from.x >= area.right() || to.x <= area.x || from.y >= area.y) return 0;
        const Rect own = node.bounds();
        // The text and its plate are siblings, so their bounds share the parent's coordinates. A
        // text without a picture behind its middle adds nothing.
        for (const auto& beside : node.parent()->children()) {
            const Rect plate = beside->bounds();
            const bool around = plate.contains({own.x + own.width / 2, own.y + own.height / 2});
            if (!around || !dynamic_cast<const Image*>(beside.get())) continue;
            const double bottom =
                plate.width < widestPlate ? node.parent()->toStage({plate.x, plate.bottom()}).y : to.y + rim;
            deepest = std::max(deepest, bottom - area.y);
        }
    }
    for (const auto& child : node.children()) deepest = std::max(deepest, overhang(*child, area));
    return deepest;
}

// Returns the visible part of a title. Its picture may be transparent at the sides.
Rect seenOf(const Node& title) {
    Rect seen = title.bounds();
    const auto* picture = dynamic_cast<const Image*>(&title);
    if (!picture || !picture->texture() || picture->texture().sprites().empty()) return seen;
    const auto sprites = picture->texture().sprites();
    // Example: a texture 400 wide is shown 200 wide, so the scale is 0.5. Sprites from 40 to 360
    // then give a visible part that starts 20 further right and is 160 wide.
    const double scale = seen.width / picture->texture().size().width,
                 left = std::ranges::min(sprites, {}, &Sprite::x0).x0,
                 right = std::ranges::max(sprites, {}, &Sprite::x1).x1;
    return {seen.x + left * scale, seen.y, (right - left) * scale, seen.height};
}

}  // namespace

PayLineBox::PayLineBox(const slots::SlotSpec& spec, Node* title) : show(spec.show), title(title) {
    const Layout layout = layoutFor(global.lang);
    auto& back = make<Quad>(layout.box.width, layout.box.height, 0x000000);
    back.x(layout.box.x);
    back.alpha(0.6);
    constexpr double rim = slots::winBoardRim;
    put(*this, slots::winBoard, {layout.box.x - rim, -rim, layout.box.width + 2 * rim, layout.box.height + 2 * rim});
    line = &put(*this, layout.line, "");
    label = &put(*this, layout.label, langTranslate("win"));
    amount = &put(*this, wonAmount);
    amount->x(layout.box.x + layout.box.width - 105);
    y(spec.payLineY);
    touchable(false);
    visible(false);
}

void PayLineBox::showWin(const slots::Win& win) {
    // Line numbers count from 1; 0 means scatters, and a negative number any other win. Such
    // another win is shown only if the game has words for it, and a win without an amount only if
    // `show.unpaid` is set.
    const Name key = win.line > 0 ? "lines" : win.line == 0 ? show.scatters : show.others;
    visible((win.line >= 0 || !key.empty()) && (win.amount > 0 || show.unpaid));
    const std::string words = key.empty() ? "" : langTranslate(key);
    showFitted(*line, layoutFor(global.lang).line, win.line > 0 ? words + " " + std::to_string(win.line) : words);
    showFitted(*amount, wonAmount, win.amount != 0 ? shownMoney(win.amount) : "");
    visible() ? makeRoom() : hide();
}

void PayLineBox::hide() {
    visible(false);
    // The list is emptied first, so a second call finds nothing to do. A running tween must be
    // cancelled, or it would go on moving the node away from its home. The link gives null for a
    // node that is gone.
    for (MovedNode& each : std::exchange(movedNodes, {})) {
        each.step.cancel();
        if (Node* node = each.node.get()) {
            node->at(each.home.x, each.home.y);
            node->scaleX(each.scale.x);
            node->scaleY(each.scale.y);
        }
    }
}

void PayLineBox::makeRoom() {
    constexpr double rim = slots::winBoardRim;
    const auto [left, top, width, height] = layoutFor(global.lang).box;
    const Rect own{left - rim, y() + top - rim, width + 2 * rim, height + 2 * rim};
    for (const auto& below : parent()->children()) {
        if (below.get() == this) return;
        // Several wins may be shown without `hide` between them. A node that was moved twice would
        // have its shifted place noted as its home.
        if (std::ranges::any_of(movedNodes, [&](const MovedNode& each) { return each.node.get() == below.get(); }))
            continue;
        if (below.get() == title) {
            constexpr double slight = 4,  // how far the box may cover the title's lower edge
                apart = 7;
            const Rect name = seenOf(*title);
            if (name.x >= own.x || name.right() <= own.x - apart || name.bottom() <= own.y + slight) continue;
            // Example: the box begins at 640, the title's visible part at 133 with a width of 625.
            // (640 - 7 - 133) / 625 = 0.8, so it ends at 633. The shift makes up for scaling
            // around the node's origin: the visible left and lower edges stay where they are.
            const double smaller = (own.x - apart - name.x) / name.width;
            moveAside(*title, {(name.x - title->x()) * (1 - smaller), (name.bottom() - title->y()) * (1 - smaller)},
                      smaller);
            continue;
        }
        double by = overhang(*below, own);
        if (by <= 0) continue;
        // The node may move up only as far as the header.
        const Rect place = below->bounds();
        // Example: a node that begins 9 below the top of the play area has room for 8, so an
        // overhang of 12 moves it by 8.
        if (const double room = place.y - playArea.y - 1; room > 0) by = std::min(by, room);
        for (const auto& each : parent()->children())  // all meters in a row move together
            if (each->bounds().y == place.y && each->bounds().height == place.height) moveAside(*each, {0, -by});
    }
}

void PayLineBox::moveAside(Node& node, Point by, double smaller) {
    const Point home{node.x(), node.y()}, scale{node.scaleX(), node.scaleY()};
    const auto step = scope().clock().tween(node, 0.2,
                                            {{Property::x, home.x + by.x},
                                             {Property::y, home.y + by.y},
                                             {Property::scaleX, scale.x * smaller},
                                             {Property::scaleY, scale.y * smaller}});
    movedNodes.push_back({NodeLink(&node), home, scale, step});
}
