/*
 * Shared behaviour of chips that lie on one spot: splitting a sum into chips, writing a value on a
 * chip, and flying. A flight in ends at `anchor`, while a flight out ends in `clear`, through the
 * delayed call in `landed`. `clear` cancels that call first, so a flight that is cut short can't
 * wipe chips that are shown later.
 */
#include "client/widget/casino/Chips.h"

#include "client/global.h"
#include "client/widget/put.h"

namespace tables {

Chips::Chips(const ChipStyle& style, const std::vector<Money>& stakes, Spot anchor)
    : style(style), anchor(anchor), stakes(stakes) {
    at(anchor.x, anchor.y);
}

std::vector<ChipShown> Chips::split(Money sum) const {
    return style.splitsWithTakeBack ? splitWithTakeBack(sum, stakes) : splitIntoChips(sum, stakes, style.redChip);
}

Node& Chips::putValue(Node& into, Money value, Spot corner, double size) const {
    constexpr double valueShare = 0.74;  // how wide the value is, as a share of the chip
    // The text box is centred across the chip: at a size of 50 it is 37 wide, with 6.5 left free
    // on each side.
    const double room = size * valueShare;
    const Caption caption{.at = {corner.x + (size - room) / 2, corner.y, room, size},
                          .size = {style.valueSize},
                          .colour = 0x000000,
                          .side = Side::Centre,
                          .font = "chineseFont"};
    auto& text = put(into, caption, shownMoney(value));
    shrinkToBox(text);
    return text;
}

void Chips::clear() {
    landed.cancel();
    // Before `placeAt`, or a running flight would carry the chips away again.
    scope().clock().purge();
    placeAt(anchor);
    worth = 0;
}

void Chips::flyIn(Spot from) {
    placeAt(from);
    fly(anchor, style.flightIn);
}

void Chips::flyTo(Spot point) {
    constexpr double clearedAfter = 0.1;
    fly(point, style.flight);
    landed = scope().clock().after(style.flight + clearedAfter, [this] { clear(); });
}

void Chips::fly(Spot to, double seconds) {
    raise();
    scope().clock().tween(*this, seconds, {{Property::x, to.x}, {Property::y, to.y}});
}

}  // namespace tables
