// Chips thrown at random over a zone, each with its value. Those of other players are smaller.
#pragma once

#include "client/widget/casino/Chips.h"

namespace tables {

class ChipScatter;

// What all who throw chips on one area share.
struct ChipZone {
    Area area;                             // where a chip's middle may land
    Node& values;                          // above all chips: between them, each value would cost two draw calls
    std::vector<ChipScatter*> heaps = {};  // the lowest first
};

class ChipScatter : public Chips {
public:
    ChipScatter(const ChipStyle&, const std::vector<Money>& stakes, Spot anchor, Whose, ChipZone&);

    void show(Money amount) override;
    void clear() override;
    void grow(Money amount) override;  // what lies there stays

    void takeOver(ChipScatter&);  // takes the other's chips, where they lie
    void hideValuesUnder(const Area& column) const;

    bool empty() const override { return pieces.empty(); }

protected:
    void jump(Spot to) override;
    void fly(Spot to, double seconds) override;

private:
    struct Piece {
        ChipShown chip;
        Spot middle;  // on the stage
        Node *picture, *value;
    };
    void scatter(Money, std::optional<Spot> from);
    void lay(const ChipShown&, Spot middle, std::optional<Spot> from);
    void hideCoveredValues() const;

    const Whose whose;
    ChipZone& zone;
    Node& values;  // the figures on the chips, which move along with them
    std::vector<Piece> pieces;
};

}  // namespace tables
