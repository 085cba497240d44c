// Gong ji bao's two mode buttons. Where four squares meet, both diagonals are bets; the mode says which of them a touch
// there means, and an arrow on the spot shows it.
#pragma once

#include "client/widget/casino/BetAreas.h"
#include "client/widget/PictureButton.h"

namespace tables {

class CrossingSwitch : public Node {
public:
    CrossingSwitch(const CrossingSpec&, BetAreas&);

private:
    struct Crossing {
        BetArea &falling, &rising;
        Node& arrow;
    };
    void choose(bool right);
    void showMode();
    void keepApart();

    PictureButton &leftBtn, &rightBtn;
    std::vector<Crossing> crossings;
    bool rightMode = false;
    Timer watch;
};

}  // namespace tables
