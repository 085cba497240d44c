#include "client/widget/casino/ChipStack.h"

#include "client/global.h"
#include "client/widget/casino/splitIntoChips.h"
#include "client/widget/put.h"

namespace tables {

namespace {

constexpr double valueShare = 0.65;  // of a chip's width
constexpr double fall = 30, fallSeconds = 0.14, held = 1.2, airborne = 1.22, clearedAfter = 0.1;

}  // namespace

ChipStack::ChipStack(const ChipStyle& style, const std::vector<Money>& stakes, Spot anchor)
    : style(style), anchor(anchor), stakes(stakes), pile(make<Node>()) {
    at(anchor.x, anchor.y);
    touchable(style.holdTakesBack);
    pile.pivot(style.size / 2, style.size / 2);
    pile.at(style.size / 2, style.size / 2);
}

void ChipStack::clear() {
    landed.cancel();
    scope().motion().purge();
    at(anchor.x, anchor.y);
    lift(false);
    pile.clear();
}

void ChipStack::show(Money amount) {
    clear();
    const auto shown = splitIntoChips(amount, stakes, style.redChip);
    if (shown.empty() && !style.showsZero) return;
    double y = style.pitch;
    for (const ChipShown& chip : shown)
        put(pile, {chip.picture, Media::Game}, {0, y -= style.pitch, style.size, style.size});
    const double room = style.size * valueShare;
    const Caption value{.at = {(style.size - room) / 2, y, room, style.size},
                        .size = {style.valueSize},
                        .colour = 0x000000,
                        .side = Side::Centre,
                        .font = "chineseFont"};
    shrinkToBox(put(pile, value, shownMoney(shown.empty() ? 0 : shown.back().value)));
}

void ChipStack::drop() {
    const auto parts = pile.children();
    for (const auto& part : parts.last(std::min<std::size_t>(2, parts.size()))) {
        const double rest = part->y();
        part->y(rest - fall);
        scope().motion().tween(*part, fallSeconds, {{Property::y, rest}}, {.ease = sineIn});
    }
}

void ChipStack::lift(bool up) { pile.scale(up ? held : 1); }

void ChipStack::flyIn(Spot from) {
    at(from.x, from.y);
    fly(anchor, style.flightIn);
}

void ChipStack::flyTo(Spot point) {
    fly(point, style.flight);
    landed = scope().motion().after(style.flight + clearedAfter, [this] { clear(); });
}

// Above all others, and nearer to the eye while it is in the air.
void ChipStack::fly(Spot to, double seconds) {
    raise();
    Clock& clock = scope().motion();
    clock.tween(*this, seconds, {{Property::x, to.x}, {Property::y, to.y}});
    clock.tween(pile, seconds / 2, {{Property::scaleX, airborne}, {Property::scaleY, airborne}},
                {.ease = sineOut, .repeat = 1, .back = true});
}

double ChipStack::rise() const { return style.pitch * double(std::max<std::size_t>(1, pile.children().size())); }

Rect ChipStack::touchArea() const {
    constexpr double width = 30;
    return empty() ? Rect{} : Rect{(style.size - width) / 2, -rise(), width, style.size + rise()};
}

}  // namespace tables
