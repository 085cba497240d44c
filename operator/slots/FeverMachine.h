// The machine of games in which one symbol sometimes fills many cells: a fever. Further spins follow. In these, the
// symbol stays wherever it appears; at the end, the lines that it covers are paid.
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
    void addFeatures(SlotSpin&, const SlotBet&, Random&, Name wanted) const override;

    const slots::FeverSpec& fever;

    // Plays the further spins of a fever, beginning with `cells`. In each spin, the share `newCells` of the other cells
    // changes to the symbol. Returns the win of the lines that the symbol covers at the end.
    Money playOn(Json& data, SlotCells, int symbol, double newCells, const SlotBet&, Random&) const;

private:
    Json spinAgain(SlotCells&, int symbol, double chance, Random&) const;
    SlotSpin linesOf(const SlotCells&, int symbol, const SlotBet&) const;
};
}  // namespace standin
