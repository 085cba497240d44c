// A game in which now and then one symbol fills many cells. Further spins follow, in which it stays wherever it comes,
// and the lines that it covers in the end are paid.
#pragma once

#include "operator/slots/CellMachine.h"
#include "records/slots/cells.h"

namespace standin {
class FeverMachine : public CellMachine {
public:
    FeverMachine(const slots::SlotSpec& spec, const slots::FeverSpec& fever, const Copies& copies = usualCopies)
        : CellMachine(spec, copies), fever(fever) {}

    std::vector<Name> outcomes() const override { return {"lose", "win", "fever", "full-fever"}; }

protected:
    void stop(SlotSpin&, Random&, Name wanted) const override;
    void feature(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;

    const slots::FeverSpec& fever;

    // Plays a fever's further spins, beginning with `cells`. In each of them the share `newCells` of the other cells
    // turns into the symbol. Returns what the lines pay that it covers in the end.
    Money playOn(Json& told, SlotCells, int symbol, double newCells, const SlotBet&, Random&) const;

private:
    Json spinAgain(SlotCells&, int symbol, double chance, Random&) const;
    SlotSpin linesOf(const SlotCells&, int symbol, const SlotBet&) const;
};
}  // namespace standin
