// This slot's own rules: three scatters win free games; three queens open the bonus stage with the jars, in free games
// too.
#include "records/slots/games/slot_istrevan.h"

#include "operator/slots/stages.h"

namespace standin::slot_istrevan {
class Machine : public WildStageMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : WildStageMachine(spec, slots::istrevan::bonusGame) {}

    bool bonusInWin() const override { return true; }

    std::vector<Name> outcomes() const override {
        auto words = WildStageMachine::outcomes();
        words.push_back("bonus-and-games");
        return words;
    }

private:
    void stop(SlotSpin& spin, Random& random, Name wanted) const override {
        WildStageMachine::stop(spin, random, wanted);
        if (spin.game == 0 && wanted == "bonus-and-games") showTwoOfEach(spin, slots::scatter, slots::wild, random);
    }

    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        WildStageMachine::addFeatures(spin, bet, random, wanted);
        if (spin.game == 0 && spin.bonus > 0 && spin.freeGames > 0) spin.event = "bonus-and-games";
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_istrevan
