// A column of chips. The topmost chip shows its value. Other players' chips are faint and show no value.
#pragma once

#include "client/widget/casino/Chips.h"

namespace tables {

class ChipStack : public Chips {
public:
    ChipStack(const ChipStyle&, const std::vector<Money>& stakes, Spot anchor, Whose = Whose::own);

    void show(Money amount) override;
    void clear() override;
    void growTo(Money amount) override;
    void lift(bool) override;

    void drop();  // the topmost chip falls onto the others

    bool empty() const override { return pile.children().empty(); }
    double rise() const override;
    Whose owner() const { return whose; }
    Area face() const;     // the topmost chip, without its edge
    Area valueAt() const;  // the number on the topmost chip
    Area column() const;   // the whole column
    void showValue(bool);

protected:
    // Narrower than the chips, so that players can still tap the borders between fields, on which they can bet, too.
    Rect touchArea() const override;
    void fly(Spot to, double seconds) override;

private:
    void drawRim(double highest);

    const Whose whose;
    Node& body;  // scales around the middle of the lowest chip
    Node &rim, &pile;
    Node* value = nullptr;
};

}  // namespace tables
