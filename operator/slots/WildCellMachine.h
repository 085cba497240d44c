// The machine of games whose free games cover columns with wilds. One symbol in all cells wins an award instead of all
// single lines.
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
    void addFeatures(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;

    static bool covers(const SlotSpin&, int column);
    void turnWild(SlotSpin&, int column, int fromRow = 0) const;
};

// The first, third and fifth column have twice as many scatters as the others.
int scattersOnOddColumns(const slots::SlotSpec&, Name code, StripPlace);
}  // namespace standin
