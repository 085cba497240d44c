// The machines of games with a bonus stage in which the player uncovers prizes. The list of prizes that the player will
// find is drawn first, and their sum is the award.
#pragma once

#include "operator/slots/SlotMachine.h"
#include "records/slots/RevealSpec.h"

namespace standin {
// Draws a stage, and adds its prizes to the spin: free games, their multiplier and money.
void dealStage(SlotSpin&, const slots::RevealSpec&, const SlotBet&, Random&);

// The machine of games in which three scatters of a paid spin open the stage. If the stage wins free games, three
// scatters in one of these win further ones.
class ScatterStageMachine : public SlotMachine {
public:
    ScatterStageMachine(const slots::SlotSpec& spec, const slots::RevealSpec& stage)
        : SlotMachine(spec), stage(stage) {}

    std::vector<Name> outcomes() const override;

protected:
    void addFeatures(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;

private:
    const slots::RevealSpec& stage;
};

// The machine of games in which three scatters win free games, and three wilds open the stage, also in free games.
class WildStageMachine : public SlotMachine {
public:
    WildStageMachine(const slots::SlotSpec&, const slots::RevealSpec& stage);

    std::vector<Name> outcomes() const override;

protected:
    void stop(SlotSpin&, Random&, Name wanted) const override;
    void addFeatures(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;

private:
    const slots::RevealSpec& stage;
};
}  // namespace standin
