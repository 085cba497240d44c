// The machine of games whose scatter is also the wild. When three of them win free games, a mystery symbol is drawn.
// From the next game on, this symbol pays on all lines, by the number of columns that show it.
#pragma once

#include "operator/slots/SlotMachine.h"

namespace standin {
class MysteryMachine : public SlotMachine {
public:
    explicit MysteryMachine(const slots::SlotSpec&);

    std::vector<Name> outcomes() const override { return {"lose", "win", "freegames", "mystery", "retrigger"}; }

private:
    void addFeatures(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;
    void finish(SlotDraw&, const SlotBet&, Random&) const override;
    Name drawMystery(SlotSpin&, Random&) const;
};
}  // namespace standin
