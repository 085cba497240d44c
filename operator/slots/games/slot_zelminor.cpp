#include "records/slots/games/slot_zelminor.h"

#include "operator/slots/CellMachine.h"
#include "records/slots/payTable.h"

namespace standin::slot_zelminor {
namespace zelminor = slots::zelminor;

static int copies(const slots::SlotSpec& spec, slots::Text code, StripPlace place) {
    return code == slots::scatter ? 2 - place.column % 2 : moreCopies(spec, code, place);
}

class Machine : public CellMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : CellMachine(spec, copies) {}

    std::vector<Text> outcomes() const override {
        std::vector<Text> all = CellMachine::outcomes();
        all.insert(all.end(), {"allsame", "allsame-in-free", "win-burst", "lose-burst", "wild-reels"});
        return all;
    }

private:
    static constexpr int drawsPerAward = 8'000;
    static constexpr Text burst = "burst";

    void stop(SlotSpin& spin, Random& random, Text wanted) const override {
        CellMachine::stop(spin, random, wanted);
        const Text word = spin.game == 0 ? "allsame" : spin.game == 1 ? "allsame-in-free" : "";
        if (random.below(drawsPerAward) == 0 || (!wanted.empty() && wanted == word)) {
            const int symbol = drawPlainSymbol(random);
            fill(spin, symbol, spec.grid.columns * spec.grid.rows, random);
            award(spin, symbol);
            spin.brought = word;
        }
        if (spin.game == 0) return;
        const int luck = wanted == "wild-reels" ? 0 : random.below(10);
        std::vector<int> flags(spec.grid.columns);
        for (int reels = luck == 0 ? 2 : luck<6; reels> 0; --reels) flags[random.below(spec.grid.columns)] = 1;
        spin.own["bonusdata"]["wild_reel"] = flags;
    }

    void change(SlotSpin& spin, Random&) const override {
        const int wild = symbolOf(slots::wild);
        zelminor::Columns onTop{}, covered{};
        for (int column = 0; column < spec.grid.columns; ++column) {
            onTop[column] = spin.landed[column][0] == wild;
            covered[column] = spin.game > 0 && spin.own["bonusdata"]["wild_reel"][column] == 1;
        }
        const bool bursts = zelminor::signsBurst(onTop, covered, spin.game > 0);
        for (int column = 0; column < spec.grid.columns; ++column) {
            auto& cells = spin.cells[column];
            const auto end = cells.begin() + spec.grid.rows;
            if (covered[column])
                std::fill(cells.begin(), end, wild);
            else if (bursts && std::count(cells.begin(), end, wild) > 0)
                std::fill(cells.begin() + 1, end, wild);
        }
        if (bursts && spin.game == 0) spin.brought = burst;
    }

    void feature(SlotSpin& spin, const SlotBet& bet, Random& random, Text wanted) const override {
        CellMachine::feature(spin, bet, random, wanted);
        if (spin.brought == burst) spin.brought = spin.wins.empty() ? "lose-burst" : "win-burst";
        if (wanted == "wild-reels" && spin.game == 0 && spin.freeGames > 0) spin.brought = wanted;
    }

    // The award stands for all lines.
    void pay(SlotSpin& spin, const SlotBet& bet) const override {
        if (spin.bonus == 0) return CellMachine::pay(spin, bet);
        const Text code = spec.symbols[spin.landed[0][0]].code;
        spin.bonusAmount = slots::pays(spec, code, spec.grid.columns) * bet.total();
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_zelminor
