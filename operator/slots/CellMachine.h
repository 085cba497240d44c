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

    int drawSymbol(const SlotSpin&, int column, Random&) const;  // by how often each symbol is on the column's strip
    int drawPlainSymbol(Random&) const;                          // one that pays on lines, and is no wild
    int drawOther(int than, Random&) const;                      // a plain symbol that isn't `than`
    // Puts the symbol into `cells` cells at random places. All others then hold other symbols that pay on lines.
    void fill(SlotSpin&, int symbol, int cells, Random&) const;
    struct Crowd {
        int symbol, cells;
    };
    Crowd fullest(const SlotSpin&) const;  // the symbol in most cells
    // Tells the client that the symbol wins an award. Its amount is the game's to add.
    void award(SlotSpin&, int symbol) const;

private:
    bool plain(int symbol) const;
};
}  // namespace standin
