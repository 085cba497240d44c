/*
 * Fills the grid of a slot machine that counts symbols in cells, and records a bonus for one
 * symbol. `stop` draws every cell at random, `fill` reworks a grid so that a symbol has a given
 * number of cells, `mostFrequent` counts, and `award` writes the bonus and its pattern into the
 * spin.
 */
#include "operator/slots/CellMachine.h"

#include "records/slots/cells.h"
#include "records/slots/payTable.h"

#include <algorithm>

namespace standin {
bool CellMachine::plain(int symbol) const {
    const Name code = spec.symbols[symbol].code;
    return !slots::isWild(code) && !slots::liesAnywhere(spec, code);
}

int CellMachine::drawSymbol(const SlotSpin& spin, int column, Random& random) const {
    return random.oneOf(sets[spin.terms.set][column]);
}

// Draws again until the symbol is plain, so the first column of the first set needs at least one
// such symbol, or this never returns.
int CellMachine::drawPlainSymbol(Random& random) const {
    for (;;)
        if (const int symbol = random.oneOf(sets[0][0]); plain(symbol)) return symbol;
}

// Needs a second plain symbol besides `than`, for the same reason.
int CellMachine::drawOther(int than, Random& random) const {
    for (;;)
        if (const int symbol = drawPlainSymbol(random); symbol != than) return symbol;
}

void CellMachine::stop(SlotSpin& spin, Random& random, Name) const {
    for (int column = 0; column < spec.grid.columns; ++column)
        for (int row = 0, scatters = 0; row < spec.grid.rows; ++row) {
            int& cell = spin.landed[column][row];
            do cell = drawSymbol(spin, column, random);
            while (cell == symbolOf(slots::scatterOf(spec)) && scatters++ > 0);  // at most one scatter in each column
        }
}

void CellMachine::fill(SlotSpin& spin, int symbol, int cells, Random& random) const {
    std::vector<int> places;
    for (int place = 0; place < spec.grid.columns * spec.grid.rows; ++place) places.push_back(place);
    random.shuffle(places);
    // Places are numbered column by column: with three rows, place 7 is column 2, row 1. The first
    // `cells` of the shuffled places get the symbol; elsewhere it is replaced, as are symbols that
    // aren't plain, so that the count is exact.
    for (const int place : places) {
        int& cell = spin.landed[place / spec.grid.rows][place % spec.grid.rows];
        if (cells-- > 0)
            cell = symbol;
        else if (cell == symbol || !plain(cell))
            cell = drawOther(symbol, random);
    }
}

CellMachine::SymbolCount CellMachine::mostFrequent(const SlotSpin& spin) const {
    std::vector<int> cells(spec.symbols.size());
    for (int column = 0; column < spec.grid.columns; ++column)
        for (int row = 0; row < spec.grid.rows; ++row) ++cells[spin.landed[column][row]];
    // If several symbols are equally frequent, the one with the lowest index is taken.
    const auto most = std::ranges::max_element(cells);
    return {int(most - cells.begin()), *most};
}

void CellMachine::award(SlotSpin& spin, int symbol) const {
    Json pattern;
    for (int column = 0; column < spec.grid.columns; ++column) {
        Json& rows = pattern.emplace_back();
        for (int row = 0; row < spec.grid.rows; ++row) rows.push_back(spin.landed[column][row] == symbol ? 1 : 0);
    }
    spin.bonus = 1;
    spin.own["bonus"] = slots::allSameBonus;
    spin.own["bonusdata"] = {{"bonussymbol", spec.symbols[symbol].code}, {"slotpattern", pattern}};
}
}  // namespace standin
