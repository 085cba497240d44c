#include "client/widget/slot/games/slot_marrovex_WildMovieList.h"
#include "tour/slots/GameChecks.h"

#include <algorithm>

namespace slot_marrovex_tour {

// A respin lists its wild cells row by row from 0; free games have a flag for each row of each column.
std::vector<slots::Cell> wildCells(const Json& data, int columns) {
    std::vector<slots::Cell> cells;
    if (data.is_array())
        for (const int cell : data) cells.push_back({cell % columns + 1, cell / columns + 1});
    const Json &locked = field(data, "wildlock"), &thrown = field(data, "wildposition");
    for (int column = 1; column <= columns; ++column) {
        const Json& rows =
            locked.is_array() ? locked.at(std::size_t(column - 1)) : field(thrown, std::to_string(column));
        for (int row = 1; row <= int(rows.size()); ++row)
            if (rows.at(std::size_t(row - 1)) != 0) cells.push_back({column, row});
    }
    return cells;
}

bool wildsLie(const Slot& slot, const Json& outcome) {
    const auto isList = [](const auto& child) { return dynamic_cast<const slot_marrovex_WildMovieList*>(child.get()); };
    const auto movies = std::ranges::find_if(slot.children(), isList);
    return std::ranges::all_of(wildCells(field(outcome, "bonusdata"), slot.playfield().spec.grid.columns),
                               [&](slots::Cell cell) { return isList(*movies)->has(cell); });
}

extern const GameChecks checks{.wilds = wildsLie};

}  // namespace slot_marrovex_tour
