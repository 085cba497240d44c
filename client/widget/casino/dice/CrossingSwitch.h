// The two mode buttons of gong ji bao. Where four squares meet, there are two bets, one for each diagonal. The mode
// decides which of the two bets takes the touches, and an arrow shows the mode.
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
