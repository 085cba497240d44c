#include "client/widget/casino/ChipStack.h"

#include "client/global.h"
#include "client/widget/casino/splitIntoChips.h"
#include "client/widget/put.h"

namespace tables {

namespace {

constexpr double valueRoom = 36;
constexpr Caption value{.at = {(chipSize - valueRoom) / 2, chipPitch, valueRoom, chipSize},
                        .size = {14},
                        .colour = 0x000000,
                        .side = Side::Centre,
                        .font = "chineseFont"};

constexpr double fall = 30, fallSeconds = 0.14, held = 1.2, airborne = 1.22, clearedAfter = 0.1;

}  // namespace

ChipStack::ChipStack(const std::vector<Money>& stakes, Spot anchor)
    : anchor(anchor), stakes(stakes), pile(make<Node>()) {
    at(anchor.x, anchor.y);
    pile.pivot(chipSize / 2, chipSize / 2);
    pile.at(chipSize / 2, chipSize / 2);
}

void ChipStack::show(Money amount) {
    landed.cancel();
    scope().motion().purge();
    at(anchor.x, anchor.y);
    lift(false);
    pile.clear();

    const auto chips = splitIntoChips(amount, stakes);
    for (std::size_t i = 0; i < chips.size(); ++i)
        put(pile, {chips[i].picture, Media::Game}, {0, -chipPitch * double(i), chipSize, chipSize});
    if (chips.empty()) return;
    auto& label = put(pile, value, shownMoney(chips.back().value));
    label.y(value.at.y - chipPitch * double(chips.size()));
    shrinkToBox(label);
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
    fly(anchor);
}

void ChipStack::flyTo(Spot point) {
    fly(point);
    landed = scope().motion().after(flightSeconds + clearedAfter, [this] { clear(); });
}

// Above all others, and nearer to the eye while it is in the air.
void ChipStack::fly(Spot to) {
    raise();
    Clock& clock = scope().motion();
    clock.tween(*this, flightSeconds, {{Property::x, to.x}, {Property::y, to.y}});
    clock.tween(pile, flightSeconds / 2, {{Property::scaleX, airborne}, {Property::scaleY, airborne}},
                {.ease = sineOut, .repeat = 1, .back = true});
}

int ChipStack::items() const { return std::max(1, int(pile.children().size())); }

Rect ChipStack::touchArea() const {
    constexpr double width = 30;
    return empty() ? Rect{} : Rect{(chipSize - width) / 2, -chipPitch * items(), width, chipSize + chipPitch * items()};
}

}  // namespace tables
