// This slot's own rules: nine equal cells win all lines at once. The reply contains this as a single win.
#include "operator/slots/CellMachine.h"
#include "records/slots/payTable.h"

#include <numeric>

namespace standin::cslot_tarquessel {
namespace {
int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    // Every strip gets four scatters, whatever its set or column.
    return code == slots::scatter ? 4 : moreCopies(spec, code, place);
}
}  // namespace

class Machine : public CellMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : CellMachine(spec, copies) {}

    std::vector<Name> outcomes() const override {
        std::vector<Name> all = CellMachine::outcomes();
        all.insert(all.end(), {"allsame", "allsame-in-free"});
        return all;
    }

private:
    static constexpr int drawsPerAward = 3'000;

    void stop(SlotSpin& spin, Random& random, Name wanted) const override {
        CellMachine::stop(spin, random, wanted);
        // A demand is met in the paid spin or in the first free game, depending on the word. Later
        // free games get full windows by chance alone.
        const bool asked = wanted == "allsame" ? spin.game == 0 : wanted == "allsame-in-free" && spin.game == 1;
        if (random.below(drawsPerAward) == 0 || asked) fill(spin, drawPlainSymbol(random), 9, random);
    }

    // Lets the base class pay the lines first, then merges them if there are at least as many wins
    // as lines and all have the same symbol. This looks at the wins and not at how the window came
    // about, so nine equal cells that the reels stop at by themselves are merged too.
    void pay(SlotSpin& spin, const SlotBet& bet) const override {
        CellMachine::pay(spin, bet);
        const auto differs = [&](const SlotWin& win) { return win.symbol != spin.wins.front().symbol; };
        if (std::ssize(spin.wins) < spec.lines.count || std::ranges::any_of(spin.wins, differs)) return;
        // `spin.amount` already holds the sum of the wins, so the single win takes it over and
        // nothing is added again.
        SlotWin all{.amount = spin.amount, .symbol = spin.wins.front().symbol, .cells = std::vector<int>(9)};
        std::iota(all.cells.begin(), all.cells.end(), 0);
        spin.wins = {all};
        spin.event = spin.game == 0 ? "allsame" : "allsame-in-free";
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::cslot_tarquessel
