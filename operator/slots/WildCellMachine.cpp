/*
 * Adds two things to the spins of a `CellMachine`: rare windows full of one symbol, and free games
 * with wild columns. `stop` decides both and keeps the columns as flags in the spin's `own` data;
 * `change` reads these flags and covers the cells; `pay` then pays either the lines or, if the
 * spin has a bonus, the full window. So the steps must run in this order.
 */
#include "operator/slots/WildCellMachine.h"

#include "records/slots/payTable.h"

namespace standin {
namespace {
constexpr int drawsPerAward = 8'000;
}

int scattersOnOddColumns(const slots::SlotSpec& spec, Name code, StripPlace place) {
    return code == slots::scatter ? 2 - place.column % 2 : moreCopies(spec, code, place);
}

WildCellMachine::WildCellMachine(const slots::SlotSpec& spec, const Copies& copies) : CellMachine(spec, copies) {}

std::vector<Name> WildCellMachine::outcomes() const {
    std::vector<Name> all = CellMachine::outcomes();
    all.insert(all.end(), {"allsame", "allsame-in-free", "wild-reels"});
    return all;
}

void WildCellMachine::stop(SlotSpin& spin, Random& random, Name wanted) const {
    CellMachine::stop(spin, random, wanted);
    // Later free games have no word. The test for an empty `wanted` below is needed for them,
    // because an empty demand would equal the empty word and give an award each time.
    const Name word = spin.game == 0 ? "allsame" : spin.game == 1 ? "allsame-in-free" : "";
    if (random.below(drawsPerAward) == 0 || (!wanted.empty() && wanted == word)) {
        const int symbol = drawPlainSymbol(random);
        fill(spin, symbol, spec.grid.columns * spec.grid.rows, random);
        award(spin, symbol);
        spin.event = word;
    }
    if (spin.game == 0) return;
    const int luck = wanted == "wild-reels" ? 0 : random.below(10);
    std::vector<int> flags(spec.grid.columns);
    // Of ten equal chances, one gives two wild columns, five give one (luck 1 to 5) and four give
    // none. Both draws can hit the same column, which leaves just one wild.
    for (int reels = luck == 0 ? 2 : luck<6; reels> 0; --reels) flags[random.below(spec.grid.columns)] = 1;
    spin.own["bonusdata"]["wild_reel"] = flags;
}

bool WildCellMachine::covers(const SlotSpin& spin, int column) {
    // Paid spins have no flags, and `at` would throw for them, so the game number must be tested
    // first.
    return spin.game > 0 && spin.own.at("bonusdata").at("wild_reel").at(column) == 1;
}

void WildCellMachine::turnWild(SlotSpin& spin, int column, int fromRow) const {
    auto& cells = spin.cells[column];
    std::fill(cells.begin() + fromRow, cells.begin() + spec.grid.rows, symbolOf(slots::wild));
}

void WildCellMachine::change(SlotSpin& spin, Random&) const {
    for (int column = 0; column < spec.grid.columns; ++column)
        if (covers(spin, column)) turnWild(spin, column);
}

void WildCellMachine::pay(SlotSpin& spin, const SlotBet& bet) const {
    if (spin.bonus == 0) return CellMachine::pay(spin, bet);
    // Reads `landed`, not `cells`, because `change` may already have covered the first column with
    // wilds.
    const Name code = spec.symbols[spin.landed[0][0]].code;
    spin.bonusAmount = slots::pays(spec, code, spec.grid.columns) * bet.total();
}

void WildCellMachine::addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const {
    CellMachine::addFeatures(spin, bet, random, wanted);
    // The paid spin gets the event, and only if it has won free games, since the wild columns
    // appear in those.
    if (wanted == "wild-reels" && spin.game == 0 && spin.freeGames > 0) spin.event = wanted;
}
}  // namespace standin
