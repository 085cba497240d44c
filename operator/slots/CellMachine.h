// Draws each cell alone, by how often its symbol is on the column's strip. Rare awards for one symbol all over the
// cells are decided first, and the window is made to fit.
#pragma once

#include "operator/slots/SlotMachine.h"

namespace standin {
class CellMachine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

protected:
    void stop(SlotSpin&, Random&, Name wanted) const override;

    int drawSymbol(const SlotSpin&, int column, Random&) const;  // for one of its cells
    int drawPlainSymbol(Random&) const;                          // that pays on lines
    int drawOther(int than, Random&) const;                      // the same, but for that one
    // So many cells show that symbol, wherever chance puts them, and the others any other that pays on lines.
    void fill(SlotSpin&, int symbol, int cells, Random&) const;
    struct Crowd {
        int symbol, cells;
    };
    Crowd fullest(const SlotSpin&) const;  // the symbol in most cells
    // Tells of the award. Its amount is the game's to add.
    void award(SlotSpin&, int symbol) const;

private:
    bool plain(int symbol) const;
};
}  // namespace standin
