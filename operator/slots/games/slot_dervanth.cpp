// This slot's own rules: three scatters win ten games on strips without the two cheapest symbols; three wilds win 15,
// 20 or 25 on strips with many wilds on the second and fourth reel.
#include "records/slots/games/slot_dervanth.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_dervanth {
constexpr std::size_t wildSet = 1, scatterSet = 2;

int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    if (place.set == scatterSet && (code == "I" || code == "J")) return 0;
    if (code != slots::wild) return usualCopies(spec, code, place);
    if (place.set == wildSet) return place.column % 2 == 1 ? 7 : place.column == 2;
    return place.column == 2 ? 2 : 1;
}

class Machine : public SlotMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : SlotMachine(spec, copies) {}

    std::vector<Name> outcomes() const override {
        return {"lose", "win", "wild-games", "scatter-games", "wilds-again", "change-of-reels", "wilds-unpicked"};
    }

private:
    // Brings about the three symbols that start a demanded series, on three different columns of
    // the paid spin. "wilds-unpicked" has to start with scatters, because it needs wilds that come
    // while the scatter strips are in play. What follows in the free games is left to chance.
    void stop(SlotSpin& spin, Random& random, Name wanted) const override {
        SlotMachine::stop(spin, random, wanted);
        if (spin.game > 0 || wanted.empty() || wanted == "lose" || wanted == "win") return;
        const Name first = wanted == "scatter-games" || wanted == "wilds-unpicked" ? slots::scatter : slots::wild;
        for (const int column : {0, 2, 3}) showAt(spin, first, column, random.below(spec.grid.rows));
    }

    void addFeatures(SlotSpin& spin, const SlotBet&, Random& random, Name) const override {
        const bool paid = spin.game == 0, onScatterSet = spin.terms.set == scatterSet;
        // Scatters are tested first, so a window with three of both wins the scatter games.
        if (count(spin, slots::scatter) >= 3) {
            spin.freeGames = slots::dervanth::scatterGames;
            spin.next.set = scatterSet;
            // Scatters during scatter games add games but change no reels, so they have no event.
            spin.event = paid ? "scatter-games" : onScatterSet ? "" : "change-of-reels";
        } else if (count(spin, slots::wild) >= 3) {
            // The amount is 0 because this win only shows which wilds have won the games.
            add(spin, scatterWin(spin, slots::wild), 0);
            spin.freeGames = random.oneOf(slots::dervanth::wildPick.values);
            spin.own["bonusdata"]["freespin"] = spin.freeGames;
            spin.event = paid ? "wild-games" : onScatterSet ? "wilds-unpicked" : "wilds-again";
        }
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_dervanth
