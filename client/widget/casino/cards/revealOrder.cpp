#include "client/widget/casino/cards/revealOrder.h"

namespace tables {

std::vector<Reveal> revealOrder(const CardSpec& spec, const Bets& bets, bool autoMode, const Hands& hands) {
    const auto staked = [&](std::size_t side) { return bets.contains(spec.sides[side].id); };
    const auto squeezed = [&](std::size_t side) { return staked(side) && !autoMode; };

    const std::size_t first = staked(1) && !staked(0) ? 1 : 0, second = 1 - first;
    std::vector<Reveal> order{{first, false, squeezed(first)}, {second, false, squeezed(second)}};
    // Third cards come last, in the order in which they were drawn, since the second side's third card depends on the
    // first side's.
    for (const std::size_t side : {0u, 1u})
        if (hands.cards[side].size() > spec.sides[side].first.size()) order.push_back({side, true, squeezed(side)});
    return order;
}

}  // namespace tables
