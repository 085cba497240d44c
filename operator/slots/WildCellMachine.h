// Free games cover columns with wilds, and one symbol in all cells is an award that stands for all lines.
#pragma once

#include "operator/slots/CellMachine.h"

namespace standin {
class WildCellMachine : public CellMachine {
public:
    WildCellMachine(const slots::SlotSpec&, const Copies&);

    std::vector<Name> outcomes() const override;

protected:
    void stop(SlotSpin&, Random&, Name wanted) const override;
    void change(SlotSpin&, Random&) const override;
    void pay(SlotSpin&, const SlotBet&) const override;
    void feature(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;

    static bool covers(const SlotSpin&, int column);
    void turnWild(SlotSpin&, int column, int fromRow = 0) const;
};

int scattersOnOddColumns(const slots::SlotSpec&, Name code, StripPlace);  // twice as many as on the others
}  // namespace standin
