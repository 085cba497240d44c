/*
 * Splits an amount by taking off one kind of chip after another, as often as its value fits. The
 * tray's colours get their values from the table's stakes, and fixed values fill up what is left.
 * `splitWithTakeBack` lays the tray's chips by its own rules and leaves the remainder to
 * `splitIntoChips` with an empty tray.
 */
#include "client/widget/casino/splitIntoChips.h"

#include <algorithm>
#include <ranges>

namespace tables {

namespace {

constexpr std::size_t most = 200;  // limits the chips in a stack, in case the server sends a huge amount

}  // namespace

std::vector<ChipShown> trayChips(const std::vector<Money>& stakes) {
    std::vector<ChipShown> tray;
    // Stakes and chips are paired by position up to the first chip with a fixed value, so the
    // tray's colours must stand first in `chips`.
    for (std::size_t i = 0; i < stakes.size() && i < chips.size() && chips[i].value == 0; ++i)
        tray.push_back({chips[i].art.key, stakes[i]});
    return tray;
}

std::vector<ChipShown> splitIntoChips(Money amount, const std::vector<Money>& stakes, Money redChip) {
    // The chips of the tray are used first, in the order of their colours, whatever their values. Then come the chips
    // of fixed value.
    std::vector<ChipShown> kinds = trayChips(stakes);
    std::ranges::reverse(kinds);
    for (const Chip& chip : chips)
        if (chip.value > 0)
            kinds.push_back({chip.art.key, redChip > 0 && chip.art.key == "chip_red" ? redChip : chip.value});

    std::vector<ChipShown> stack;
    for (const ChipShown& kind : kinds) {
        // A value of 0 would never lessen the amount and would fill the stack to its limit.
        if (kind.value <= 0) continue;
        for (; amount >= kind.value && stack.size() < most; amount -= kind.value) stack.push_back(kind);
    }
    return stack;
}

std::vector<ChipShown> splitWithTakeBack(Money amount, const std::vector<Money>& stakes) {
    const auto tray = trayChips(stakes);
    if (tray.size() < 2 || tray[0].value <= 0 || tray[1].value <= 0) return splitIntoChips(amount, stakes);
    const ChipShown &yellow = tray[0], &green = tray[1];

    std::vector<ChipShown> stack;
    const auto lay = [&](const ChipShown& kind, Money count) {
        // Lays no more than the limit allows, but the amount falls by the full count.
        stack.insert(stack.end(), std::min(std::size_t(count), most - stack.size()), kind);
        amount -= count * kind.value;
    };
    for (const ChipShown& large : tray | std::views::drop(2) | std::views::reverse) {
        if (large.value <= 0 || amount < large.value) continue;
        const Money rest = amount % large.value;
        // Takes one chip back if the rest is below a green and no multiple of a yellow. With 20,
        // 50 and 100, an amount of 130 leaves 30, so 1 - 1 = 0 large chips are laid.
        lay(large, amount / large.value - (rest < green.value && rest % yellow.value != 0));
    }
    // One green is laid if yellows can show the remainder exactly: 130 - 50 = 80 is four times 20.
    // For 60 it would leave 10, so three yellows are laid instead.
    if (amount >= green.value && (amount - green.value) % yellow.value == 0) lay(green, 1);
    if (amount > 0) lay(yellow, amount / yellow.value);
    for (const ChipShown& small : splitIntoChips(amount, {})) lay(small, 1);
    return stack;
}

}  // namespace tables
