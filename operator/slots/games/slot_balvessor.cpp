// This slot's own rules: three lords win free games, and each of these games draws a multiplier. Two lords win
// respins with a wild middle reel if there is also a bale, the wild, on one of the first four reels. Further free games
// are of the same type as the present ones.
#include "records/slots/games/slot_balvessor.h"

#include "operator/slots/WildReelMachine.h"

namespace standin::slot_balvessor {
int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    if (code == slots::wild) return place.column == 2 ? 2 : 1;
    const bool mayBeCovered = place.set == 1 && place.column == 2;
    return code == spec.scatterCode && mayBeCovered ? 0 : usualCopies(spec, code, place);
}

class Machine : public WildReelMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : WildReelMachine(spec, slots::balvessor::respinWilds, copies) {}

    std::vector<Name> outcomes() const override { return {"lose", "win", "multiplier", "retrigger", "respin"}; }

private:
    enum Type { ordinary, respin };

    void change(SlotSpin& spin, Random& random) const override {
        if (spin.game == 0) return;
        if (spin.terms.memory == respin) return WildReelMachine::change(spin, random);
        spin.own["multiplier"] = spin.terms.multiplier = random.oneOf(slots::balvessor::multipliers);
    }

    bool showsBale(const SlotSpin& spin) const {
        const PerColumn seen = scatterWin(spin, slots::wild).won;
        return std::count(seen.begin(), seen.begin() + spec.grid.columns - 1, 1) > 0;
    }

    void addFeatures(SlotSpin& spin, const SlotBet&, Random&, Name) const override {
        const int lords = count(spin, spec.scatterCode);
        if (lords < 2 || (lords == 2 && !showsBale(spin))) return;
        spin.freeGames = lords == 2 ? slots::balvessor::respins : spec.free.award;
        if (spin.game > 0) return;
        spin.next.memory = lords == 2 ? respin : ordinary;
        spin.own["bonusdata"]["gametype"] = lords == 2 ? slots::balvessor::respinType : "freespin";
        spin.event = lords == 2 ? "respin" : "multiplier";
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_balvessor
