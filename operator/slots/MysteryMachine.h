// Its scatter is also its wild. Three win free games, and each time that they do a mystery symbol is drawn, which from
// the next game on pays on all played lines for the columns in which it lies.
#pragma once

#include "operator/slots/SlotMachine.h"

namespace standin {
class MysteryMachine : public SlotMachine {
public:
    explicit MysteryMachine(const slots::SlotSpec&);

    std::vector<Name> outcomes() const override { return {"lose", "win", "freegames", "mystery", "retrigger"}; }

private:
    void feature(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;
    void finish(SlotDraw&, const SlotBet&, Random&) const override;
    Name scroll(SlotSpin&, Random&) const;
};
}  // namespace standin
