#include "client/widget/casino/dice/ParityRoad.h"

#include "client/widget/put.h"
#include "rules/cards/roads.h"

#include <algorithm>

namespace tables {

void ParityRoad::show(const Json& throws) {
    std::vector<int> reds;  // the oldest first
    std::vector<std::string> groups;
    for (auto thrown = throws.rbegin(); thrown != throws.rend(); ++thrown) {
        const auto white = std::ranges::count(thrown->is_array() ? thrown->dump() : textOf(*thrown), 'W');
        reds.push_back(std::max(0, dice.pieces - int(white)));
        groups.emplace_back(white % 2 == 0 ? "even" : "odd");
    }

    entries->clear();
    const rules::Road road = rules::bigRoad(groups, {rows, spec.most});
    for (std::size_t i = 0; i < road.cells.size(); ++i) {
        const int column = road.cells[i].column - road.overflow;
        if (column < 0) continue;
        put(*entries, {std::to_string(reds[i]), Media::Game},
            {spec.first.x + spec.nextThrow.x * column, spec.first.y + spec.nextFace.y * road.cells[i].row,
             double(spec.entry.width), double(spec.entry.height)});
    }
}

}  // namespace tables
