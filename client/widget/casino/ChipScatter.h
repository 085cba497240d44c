// Chips scattered at random over a part of the table, each with its value. Other players' chips are smaller.
#pragma once

#include "client/widget/casino/Chips.h"

namespace tables {

class ChipScatter;

// What all heaps of chips on one area share.
struct ChipZone {
    Area area;     // the middles of the chips lie in here
    Node& values;  // the layer of the values, above all chips; between chips, each value would cost two draw calls
    std::vector<ChipScatter*> heaps = {};  // the lowest first
};

class ChipScatter : public Chips {
public:
    ChipScatter(const ChipStyle&, const std::vector<Money>& stakes, Spot anchor, Whose, ChipZone&);

    void show(Money amount) override;
    void clear() override;
    void grow(Money amount) override;  // chips that lie there already stay in place

    void takeOver(ChipScatter&);  // takes over the other heap's chips, which stay in place
    void hideValuesUnder(const Area& column) const;

    bool empty() const override { return pieces.empty(); }

protected:
    void jump(Spot to) override;
    void fly(Spot to, double seconds) override;

private:
    struct Piece {
        ChipShown chip;
        Spot middle;  // the chip's place on the stage
        Node *picture, *value;
    };
    void scatter(Money, std::optional<Spot> from);
    void lay(const ChipShown&, Spot middle, std::optional<Spot> from);
    void hideCoveredValues() const;

    const Whose whose;
    ChipZone& zone;
    Node& values;  // the numbers on this heap's chips
    std::vector<Piece> pieces;
};

}  // namespace tables
