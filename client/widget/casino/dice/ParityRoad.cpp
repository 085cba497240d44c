/*
 * Counts the white coins of each throw, lets bigRoad() arrange the throws by parity, and draws a
 * mark in each cell that still fits.
 */
#include "client/widget/casino/dice/ParityRoad.h"

#include "client/widget/put.h"
#include "rules/cards/roads.h"

#include <algorithm>
#include <ranges>

namespace tables {

void ParityRoad::show(const PastRounds& past) {
    std::vector<int> reds;  // the oldest first
    std::vector<std::string> groups;
    for (const auto& thrown : past.rounds | std::views::reverse) {
        std::ptrdiff_t white = 0;
        for (const std::string& coins : thrown) white += std::ranges::count(coins, 'W');
        // With four coins of which one is white, the mark shows 3 and the group is "odd". `reds`
        // and `groups` grow together, because the cells below find their number by index.
        reds.push_back(std::max(0, dice.pieces - int(white)));
        groups.emplace_back(white % 2 == 0 ? "even" : "odd");
    }

    entries->clear();
    const rules::Road road = rules::bigRoad(groups, {rows, spec.most});
    for (std::size_t i = 0; i < road.cells.size(); ++i) {
        // Moves the road to the left, so that the oldest columns drop out when there are too many.
        const int column = road.cells[i].column - road.excessColumns;
        if (column < 0) continue;
        put(*entries, {std::to_string(reds[i]), Media::Game},
            {spec.first.x + spec.nextThrow.x * column, spec.first.y + spec.nextFace.y * road.cells[i].row,
             double(spec.entry.width), double(spec.entry.height)});
    }
}

}  // namespace tables
