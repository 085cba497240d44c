// The two mode buttons of the dice game gong ji bao. Where four squares of the table meet, two bets lie in the same
// place, one for each diagonal. The mode decides which of them gets the touches, and an arrow shows the mode.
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
    Timer keepingApart;
};

}  // namespace tables
