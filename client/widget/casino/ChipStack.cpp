/*
 * Shows an amount as one column of chips, with a value only on the topmost. `show` always builds
 * the column anew, and `growTo` adds a short fall of the top chip to that. The chips and the rim
 * lie in `body`, which is scaled for lifting and flying while the node itself keeps its place and
 * size. The functions that measure the column derive its height from the number of nodes in
 * `pile`, so nothing else may be put there.
 */
#include "client/widget/casino/ChipStack.h"

#include "client/widget/put.h"

namespace tables {

namespace {

constexpr double fall = 30, fallSeconds = 0.14, held = 1.2, airborne = 1.22;

}  // namespace

ChipStack::ChipStack(const ChipStyle& style, const std::vector<Money>& stakes, Spot anchor, Whose whose)
    : Chips(style, stakes, anchor), whose(whose), body(make<Node>()), rim(body.make<Node>()), pile(body.make<Node>()) {
    touchable(style.holdTakesBack && whose == Whose::own);
    if (whose == Whose::others) pile.alpha(style.othersAlpha);
    // With the pivot in the middle of the lowest chip, scaling doesn't push the column aside.
    body.pivot(style.size / 2, style.size / 2);
    body.at(style.size / 2, style.size / 2);
    // The rim is drawn to the measures of the chip's art: with art 80 wide and chips of 40, the
    // scale is 0.5.
    rim.scale(style.size / chips.front().art.width);
}

void ChipStack::clear() {
    Chips::clear();
    lift(false);
    rim.clear();
    pile.clear();
    // The node went with the pile, and `showValue` must not touch it any more.
    value = nullptr;
}

void ChipStack::show(Money amount) {
    clear();
    worth = amount;
    const auto shown = split(amount);
    if (shown.empty() && !style.showsZero) return;
    // Starts one pitch too low, so that the first chip lies at 0. With a pitch of 4, three chips
    // lie at 0, -4 and -8.
    double y = style.pitch;
    for (const ChipShown& chip : shown)
        put(pile, {chip.picture, Media::Game}, {0, y -= style.pitch, style.size, style.size});
    if (whose != Whose::others) value = &putValue(pile, shown.empty() ? 0 : shown.back().value, {0, y}, style.size);
    if (whose == Whose::won) drawRim(y);
}

// Draws a golden rim around won chips, from the topmost chip down to the foot of the column.
void ChipStack::drawRim(double highest) {
    constexpr double aside = 5, above = 8;  // how far the rim extends beyond the chips
    const auto [width, height] = wonRim.size;
    // Converts to the rim's own scale: -8 at a scale of 0.5 gives -16. The height grows by the
    // same 16, so the lower end stays in place for any column.
    const double top = highest / rim.scaleX();
    put(rim, wonRim, {-aside, top - above, width, height - top});
}

void ChipStack::growTo(Money amount) {
    show(amount);
    drop();
}

void ChipStack::drop() {
    const auto parts = pile.children();
    // `show` adds the value last, so the last two nodes are the top chip and its value; other
    // players' columns have no value. The minimum covers a pile with fewer nodes, such as a lone
    // 0.
    for (const auto& part : parts.last(std::min<std::size_t>(whose != Whose::others ? 2 : 1, parts.size()))) {
        const double rest = part->y();
        part->y(rest - fall);
        scope().clock().tween(*part, fallSeconds, {{Property::y, rest}}, {.ease = sineIn});
    }
}

void ChipStack::lift(bool up) { body.scale(up ? held : 1); }

// Lets the chips fly. They get larger on the way, as if they came nearer to the player.
void ChipStack::fly(Spot to, double seconds) {
    Chips::fly(to, seconds);
    // Grows during the first half of the flight and shrinks back during the second.
    scope().clock().tween(body, seconds / 2, {{Property::scaleX, airborne}, {Property::scaleY, airborne}},
                          {.ease = sineOut, .repeat = 1, .back = true});
}

// Counts nodes, not chips: three chips and their value give four pitches.
double ChipStack::rise() const { return style.pitch * double(std::max<std::size_t>(1, pile.children().size())); }

Area ChipStack::face() const {
    constexpr double edge = 8;  // the width of a chip's edge, which has no value on it
    const Area all = column();
    return {all.x + edge, all.y + edge, style.size - 2 * edge, style.size - 2 * edge};
}

Area ChipStack::valueAt() const {
    constexpr double high = 12;
    const Area top = face();
    return {top.x, top.y + (top.height - high) / 2, top.width, high};
}

Area ChipStack::column() const {
    // In a pile with a value, the two pitches taken off are those of the value and the lowest
    // chip. Three chips leave 2 pitches, which is where the topmost lies.
    const double above = rise() - 2 * style.pitch;
    return {x(), y() - above, style.size, style.size + above};
}

void ChipStack::showValue(bool shown) {
    // Other players' columns and cleared ones have no value node.
    if (value) value->visible(shown);
}

Rect ChipStack::touchArea() const {
    constexpr double width = 30;
    // A strip 30 wide in the middle of the column, from above its top to its foot. An empty stack
    // takes no touches.
    return empty() ? Rect{} : Rect{(style.size - width) / 2, -rise(), width, style.size + rise()};
}

}  // namespace tables
