// Shines behind what a player has won: rays turn over the darkened game, and coins rain.
#pragma once

#include "engine/display/Clip.h"
#include "engine/motion/Timer.h"
#include "records/Money.h"

#include <vector>

class CoinRain : public Node {
public:
    CoinRain(double width, double height, int coins);  // it takes no touch

protected:
    void build() override { raining.start(); }

private:
    struct Coin {
        Clip* clip;
        double fall;  // units a tick
    };
    void throwIn(Coin&);
    void rain();

    const double wide, high;
    std::vector<Coin> coins;
    Timer raining;
};

class Glory : public Node {
public:
    Glory(double width, double height, int coins);  // it takes no touch

protected:
    void build() override;

private:
    Node& rays;
};

// Coins rain over the game for a moment when a bet has paid many times itself.
void celebrate(Node& screen, Money won, Money staked);
