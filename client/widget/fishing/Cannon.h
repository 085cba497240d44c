// A cannon with what its next shot costs, its gunner's name and what he has left.
#pragma once

#include "client/widget/multiplayer/kit.h"

namespace multiplayer::fishing {

class Cannon : public Node {
public:
    Cannon(Point at, bool own);

    void show(const std::string& gunner, Money left);
    void load(int power, Money cost);
    void shoot(double angle);

private:
    Image &barrel, &flash;
    Node& plate;
    Text &name, &deposit, &price;
};

}  // namespace multiplayer::fishing
