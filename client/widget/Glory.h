// Shines behind what a player has won: rays turn over the darkened game, and coins rain.
#pragma once

#include "engine/display/Clip.h"
#include "engine/motion/Timer.h"

#include <vector>

class Glory : public Node {
public:
    Glory(double width, double height, int coins);  // it takes no touch

protected:
    void build() override;

private:
    struct Coin {
        Clip* clip;
        double fall;  // units a tick
    };
    void throwIn(Coin&);
    void rain();

    const double wide, high;
    Node& rays;
    std::vector<Coin> coins;
    Timer raining;
};
