// Machines whose games have a stage in which the player picks. The list is dealt first; what it adds up to is the
// award.
#pragma once

#include "operator/slots/SlotMachine.h"
#include "records/slots/RevealSpec.h"

namespace standin {
// Gives a spin its bonus: a prize for each cover, and the free games, multiplier and money that the picks bring.
void dealStage(SlotSpin&, const slots::RevealSpec&, const SlotBet&, Random&);

// Three scatters of a paid spin lead to the stage. In its free games, if it brings any, they win more of those.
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

// Three scatters win free games; three wilds lead to the stage, in free games too.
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
