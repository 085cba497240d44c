// Machines of games with a stage in which the player picks covers. The list of what he will find is dealt first; what
// it adds up to is the award.
#pragma once

#include "operator/slots/SlotMachine.h"
#include "records/slots/RevealSpec.h"

namespace standin {
// Deals a stage, and gives the spin what the picks bring: free games, their multiplier and money.
void dealStage(SlotSpin&, const slots::RevealSpec&, const SlotBet&, Random&);

// A game in which three scatters of a paid spin open the stage. In free games, if the stage brings any, three scatters
// win more free games.
class ScatterStageMachine : public SlotMachine {
public:
    ScatterStageMachine(const slots::SlotSpec& spec, const slots::RevealSpec& stage)
        : SlotMachine(spec), stage(stage) {}

    std::vector<Name> outcomes() const override;

protected:
    void feature(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;

private:
    const slots::RevealSpec& stage;
};

// A game in which three scatters win free games, and three wilds open the stage, in free games too.
class WildStageMachine : public SlotMachine {
public:
    WildStageMachine(const slots::SlotSpec&, const slots::RevealSpec& stage);

    std::vector<Name> outcomes() const override;

protected:
    void stop(SlotSpin&, Random&, Name wanted) const override;
    void feature(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;

private:
    const slots::RevealSpec& stage;
};
}  // namespace standin
