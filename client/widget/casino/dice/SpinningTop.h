// Shows the rounds of the game belangkai, which is played with a spinning top. The top falls onto its dish, spins,
// staggers, and stops with the side in front that the server has drawn.
#pragma once

#include "client/widget/casino/Show.h"
#include "engine/display/Image.h"

namespace tables {

class SpinningTop : public Show {
public:
    SpinningTop(const TopSpec&, const DiceSpec&, ShowPlace);

    void reveal(const DrawResult&, Done) override;

private:
    void placeTop();
    void turnSides(double turned);

    const TopSpec& spec;
    const DiceSpec& dice;
    Node &widget, &top, &sign;
    std::vector<Image*> sides;
    Clock& clock;
    double front = 0;      // the side that is in front at the end
    double remaining = 0;  // the share of the spin that is still to come, from 1 to 0
};

}  // namespace tables
