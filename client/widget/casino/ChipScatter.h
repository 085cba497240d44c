// Chips that lie scattered over a part of the table, each with its value. Other players' chips are smaller.
#pragma once

#include "client/widget/casino/Chips.h"

namespace tables {

class ChipScatter;

// The data that the groups of scattered chips on one area share: the player's chips, other players' chips, and won
// chips.
struct ChipZone {
    Area area;  // all chips have their middles in here
    // The layer of the chips' values, above all chips: a value between two chips would cost two draw calls.
    Node& values;
    std::vector<ChipScatter*> heaps = {};  // the lowest first
};

class ChipScatter : public Chips {
public:
    ChipScatter(const ChipStyle&, const std::vector<Money>& stakes, Spot anchor, Whose, ChipZone&);

    void show(Money amount) override;
    void clear() override;
    void growTo(Money amount) override;  // adds chips; those that lie there already don't move

    void takeOver(ChipScatter&);  // takes all chips of the other group, without moving them
    void hideValuesUnder(const Area& column) const;

    bool empty() const override { return pieces.empty(); }

protected:
    void placeAt(Spot to) override;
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
    Node& values;  // the values on the chips of this group
    std::vector<Piece> pieces;
};

}  // namespace tables
