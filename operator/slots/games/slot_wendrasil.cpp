// This slot's own rules: a scatter on the first reel and a wild on the last one win free games. In free games,
// butterflies win further ones. The reply contains these symbols as a win of line −1, which pays nothing.
#include "records/slots/games/slot_wendrasil.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_wendrasil {
using slots::wendrasil::butterfly;

int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    if (code == butterfly) return place.set == 0 ? 3 : 2;
    if (code == slots::wild) return place.set == 1 ? 4 : 2;
    return usualCopies(spec, code, place);
}

class Machine : public SlotMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : SlotMachine(spec, copies) {}

    std::vector<Name> outcomes() const override { return {"lose", "win", "freegames", "retrigger"}; }

private:
    void addFeatures(SlotSpin& spin, const SlotBet&, Random&, Name) const override {
        SlotWin cause = scatterWin(spin, spin.game == 0 ? slots::scatter : butterfly);
        if (spin.game == 0) {
            const int last = spec.grid.columns - 1;
            const SlotWin wilds = scatterWin(spin, slots::wild);
            if (!cause.won[0] || !wilds.won[last]) return;
            cause.won = {1};
            cause.won[last] = 1;
            cause.rows[last] = wilds.rows[last];
            spin.freeGames = slots::wendrasil::games;
        } else {
            if (count(spin, butterfly) < slots::wendrasil::fewestButterflies) return;
            spin.freeGames = count(spin, butterfly);
        }
        cause.line = -1;
        add(spin, cause, 0);
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_wendrasil
