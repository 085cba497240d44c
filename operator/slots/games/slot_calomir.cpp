// This slot's own rules: equal symbols on neighbouring reels pay in any row, once for each way through them. The reply
// describes a win as a list of cells.
#include "records/slots/games/slot_calomir.h"

#include "operator/slots/SlotMachine.h"
#include "records/slots/payTable.h"

namespace standin::slot_calomir {
using slots::calomir::levels;

// Wilds are rarest on the two outer columns, with one per strip. Inner columns have two in the
// sets of the levels, which come first, and four in the sets after them, which the free games use.
int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    if (code != slots::wild) return usualCopies(spec, code, place);
    const bool inner = place.column > 0 && place.column < spec.grid.columns - 1;
    return !inner ? 1 : place.set < levels ? 2 : 4;
}

class Machine : public SlotMachine {
public:
    // Looks up the pay table once for each symbol and length, so that `payWays` needs just an
    // index: three of a symbol are at index 2.
    explicit Machine(const slots::SlotSpec& spec) : SlotMachine(spec, copies) {
        for (const slots::Symbol& symbol : spec.symbols) {
            PerColumn& amounts = pays.emplace_back();
            for (int length = 1; length <= spec.grid.columns; ++length)
                amounts[length - 1] = slots::pays(spec, symbol.code, length);
        }
    }

    std::vector<int> levelStakes() const override {
        return {std::begin(slots::calomir::levelStakes), std::end(slots::calomir::levelStakes)};
    }

private:
    void pay(SlotSpin& spin, const SlotBet& bet) const override {
        for (int symbol = 0; symbol < std::ssize(spec.symbols); ++symbol)
            if (symbol != scatterSymbol) payWays(spin, symbol, bet);
        const int scatters = count(spin, slots::scatter);
        // Scatters pay by their number in the whole window and multiply the total bet, while ways
        // multiply the stake. The test above keeps the index from becoming -1.
        if (scatters > 0)
            addWin(spin, scatterSymbol, spec.grid.columns, pays[scatterSymbol][scatters - 1] * bet.total());
    }

    // Ways with only wilds are paid once, as wins of the wild itself.
    void payWays(SlotSpin& spin, int symbol, const SlotBet& bet) const {
        // Multiplies the matching cells of each column from the left until a column has none. If
        // three columns each show one A and one wild, there are 2 * 2 * 2 = 8 ways; one has only
        // wilds, so A is paid for 7 and the wild for 1.
        int length = 0, ways = 1, wildWays = 1;
        for (; length < spec.grid.columns; ++length) {
            const auto cells = std::span(spin.cells[length]).first(spec.grid.rows);
            const int wilds = static_cast<int>(std::ranges::count(cells, wildSymbol));
            // Wilds are counted already, so the wild itself must not count them a second time.
            const int own = symbol == wildSymbol ? 0 : static_cast<int>(std::ranges::count(cells, symbol));
            if (own + wilds == 0) break;
            ways *= own + wilds;
            wildWays *= wilds;
        }
        // If the columns show nothing but wilds, this leaves 0 ways, and `addWin` drops the win.
        if (symbol != wildSymbol) ways -= wildWays;
        const int times = slots::calomir::goldAt(bet.level, spec.symbols[symbol].code) ? slots::calomir::goldPays : 1;
        if (length > 0) addWin(spin, symbol, length, ways * times * pays[symbol][length - 1] * bet.stake);
    }

    void addWin(SlotSpin& spin, int symbol, int columns, Money amount) const {
        if (amount == 0) return;
        SlotWin win{.symbol = symbol};
        for (int column = 0; column < columns; ++column)
            for (int row = 0; row < spec.grid.rows; ++row)
                if (const int shown = spin.cells[column][row];
                    shown == symbol || (shown == wildSymbol && symbol != scatterSymbol))
                    win.cells.push_back(row * spec.grid.columns + column);
        add(spin, win, amount);
    }

    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        SlotMachine::addFeatures(spin, bet, random, wanted);
        // Levels count from 1, and their free games have sets of their own behind those of the
        // paid spins. Level 1 gets the set at index `levels`, level 2 the one after it.
        spin.next.set = levels + bet.level - 1;
    }

    const int wildSymbol = symbolOf(slots::wild), scatterSymbol = symbolOf(slots::scatter);
    std::vector<PerColumn> pays;  // by symbol: what one to five of it pay
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_calomir
