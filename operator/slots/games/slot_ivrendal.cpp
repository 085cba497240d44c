// This slot's own rules: two balls of wool on the middle three reels win respins in which the middle reel is full of
// wilds. Three balls win a respin in which all three of these reels are full.
#include "records/slots/games/slot_ivrendal.h"

#include "operator/slots/SlotMachine.h"

#include <algorithm>

namespace standin::slot_ivrendal {

namespace record = slots::ivrendal;

int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    const bool special = code == record::wool || code == slots::scatter;
    const auto growth = std::ranges::find(record::growths, spec.grid.sets[place.set], &record::Growth::set);
    if (growth != std::end(record::growths)) {
        if (place.column + 1 < growth->first || place.column + 1 > growth->last)
            return special ? 0 : usualCopies(spec, code, place);
        return code == slots::wild ? 30 : 0;
    }
    if (code == record::wool) return place.column >= 1 && place.column <= 3 ? 1 : 0;
    return usualCopies(spec, code, place);
}

class Machine : public SlotMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : SlotMachine(spec, copies) {}

    std::vector<Name> outcomes() const override {
        return {"lose", "win", "freegames", "retrigger", "respin", "respin-and-games", "respin-in-free"};
    }

private:
    void stop(SlotSpin& spin, Random& random, Name wanted) const override {
        SlotMachine::stop(spin, random, wanted);
        const bool both = wanted == "respin-and-games" && spin.game == 0;
        if (both || (wanted == "respin-in-free" && spin.game == 1))
            for (const int column : {1, 2}) showAt(spin, record::wool, column, random.below(spec.grid.rows));
        // Shows two scatters beside the two balls. The remaining reel often shows the third one.
        if (both)
            for (const int column : {0, 4}) showAt(spin, slots::scatter, column, random.below(spec.grid.rows));
    }

    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        SlotMachine::addFeatures(spin, bet, random, wanted);
        spin.own["winnormal"] = spin.amount;
        const auto growth = std::ranges::find(record::growths, count(spin, record::wool), &record::Growth::balls);
        if (growth == std::end(record::growths)) return;
        SlotWin balls = scatterWin(spin, record::wool);
        balls.line = -1;
        add(spin, balls, 0);
        const auto set = std::ranges::find(spec.grid.sets, growth->set) - spec.grid.sets.begin();
        for (int i = 0; i < growth->respins; ++i) spin.respins.push_back(respin(std::size_t(set), bet, random));
        spin.event = spin.game > 0 ? "respin-in-free" : spin.freeGames > 0 ? "respin-and-games" : "respin";
    }

    // Respins always win something: they are drawn until they do.
    SlotSpin respin(std::size_t set, const SlotBet& bet, Random& random) const {
        SlotSpin spin;
        while (spin.amount == 0) {
            spin = {.terms = {.set = set}};
            SlotMachine::stop(spin, random, {});
            spin.cells = spin.landed;
            pay(spin, bet);
        }
        spin.own["winnormal"] = spin.amount;
        return spin;
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }

}  // namespace standin::slot_ivrendal
