// A player's cannon, with the price of the next shot, and the player's name and money.
#pragma once

#include "client/widget/multiplayer/tableParts.h"

namespace multiplayer::fishing {

class Cannon : public Node {
public:
    Cannon(Point at, bool own);

    void show(const std::string& gunner, Money left);
    void showPower(int power, Money cost);
    void shoot(double angle);

private:
    Image &barrel, &flash;
    Node& plate;
    Text &name, &deposit, &price;
};

}  // namespace multiplayer::fishing
