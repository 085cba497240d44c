// A machine that draws a symbol for each cell separately, weighted by how often it is on the column's strip. Rare
// awards for many equal symbols are decided first; then the cells are filled to fit.
#pragma once

#include "operator/slots/SlotMachine.h"

namespace standin {
class CellMachine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

protected:
    void stop(SlotSpin&, Random&, Name wanted) const override;

    // Draws a symbol. The more often a symbol is on the column's strip, the likelier it is.
    int drawSymbol(const SlotSpin&, int column, Random&) const;
    int drawPlainSymbol(Random&) const;      // a symbol that pays on lines and is no wild
    int drawOther(int than, Random&) const;  // a plain symbol other than `than`
    // Puts the symbol into `cells` random cells, and other symbols that pay on lines into the rest.
    void fill(SlotSpin&, int symbol, int cells, Random&) const;
    struct SymbolCount {
        int symbol, cells;
    };
    SymbolCount mostFrequent(const SlotSpin&) const;  // the symbol in most cells
    // Adds an award for the symbol to the reply. The game must add the amount.
    void award(SlotSpin&, int symbol) const;

private:
    bool plain(int symbol) const;
};
}  // namespace standin
