#include "operator/slots/FeverMachine.h"

#include "operator/slots/wire.h"
#include "records/slots/payTable.h"

#include <algorithm>

namespace standin {
namespace {
constexpr double feverShare = 0.006;  // the share of all paid spins that win a fever
// The share of cells without the symbol that change to it in each further spin of a fever.
constexpr double newCellShare = 0.12;
}  // namespace

void FeverMachine::stop(SlotSpin& spin, Random& random, Name wanted) const {
    do CellMachine::stop(spin, random, wanted);
    while (mostFrequent(spin).cells >= fever.leastCells);  // a window that wins no award mustn't look as if it did
    const bool scripted = wanted == "fever" || wanted == "full-fever";
    if (!scripted && !(wanted.empty() && random.chance(feverShare))) return;
    const int symbol = drawPlainSymbol(random);
    fill(spin, symbol, fever.leastCells + random.below(3), random);
    award(spin, symbol);
    spin.event = scripted ? wanted : "fever";
}

void FeverMachine::addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const {
    if (spin.bonus == 0) return;
    Json& data = spin.own["bonusdata"];
    const int symbol = symbolOf(data["bonussymbol"].get<std::string>());
    const double newCells = wanted == "full-fever" ? 1 : newCellShare;
    spin.bonusAmount = playOn(data, spin.landed, symbol, newCells, bet, random);
}

Money FeverMachine::playOn(Json& data, SlotCells cells, int symbol, double newCells, const SlotBet& bet,
                           Random& random) const {
    const auto full = [&] {
        return std::all_of(cells.begin(), cells.begin() + spec.grid.columns, [&](const auto& column) {
            return std::count(column.begin(), column.begin() + spec.grid.rows, symbol) == spec.grid.rows;
        });
    };
    data["results"] = Json::array();
    for (int spins = 0; spins < fever.spins && !full(); ++spins)
        data["results"].push_back(spinAgain(cells, symbol, newCells, random));
    const SlotSpin lines = linesOf(cells, symbol, bet);
    data["paylinedata"] = winsJson(spec, lines.wins);
    data["totalwinpaylines"] = lines.wins.size();
    return lines.amount;
}

// Spins once more. Returns the new window, and where the symbol appeared or stayed.
Json FeverMachine::spinAgain(SlotCells& cells, int symbol, double chance, Random& random) const {
    Json data;
    for (int column = 0; column < spec.grid.columns; ++column) {
        const std::string key = std::to_string(column + 1);
        for (int row = 0; row < spec.grid.rows; ++row) {
            int& cell = cells[column][row];
            const bool stays = cell == symbol, comes = !stays && random.chance(chance);
            if (comes) cell = symbol;
            if (!stays && !comes) cell = drawOther(symbol, random);
            data["reels"][key].push_back(spec.symbols[cell].code);
            data["appear"][key].push_back(int(comes));
            data["onthereels"][key].push_back(int(stays));
        }
    }
    return data;
}

// Pays the lines that the symbol covers. All other cells get symbols that win nothing, since no three equal ones follow
// each other.
SlotSpin FeverMachine::linesOf(const SlotCells& cells, int symbol, const SlotBet& bet) const {
    const auto plain = slots::plainSymbols(spec);
    SlotSpin lines;
    for (int column = 0; column < spec.grid.columns; ++column) {
        int other = symbolOf(plain[std::size_t(column % 3)]);
        if (other == symbol) other = symbolOf(plain[3]);
        lines.cells[column] = cells[column];
        for (int& cell : lines.cells[column])
            if (cell != symbol) cell = other;
    }
    pay(lines, bet);
    return lines;
}
}  // namespace standin
