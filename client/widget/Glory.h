// The background of a prize: rays turn in front of a night scene, and coins rain.
#pragma once

#include "engine/display/Clip.h"
#include "engine/motion/Timer.h"
#include "records/Money.h"
#include "records/skins/awards.h"
#include "records/tables/TableSpec.h"

#include <vector>

class CoinRain : public Node {
public:
    CoinRain(double width, double height, int coins, const CashAwardSkin& = cashAward);  // it takes no touch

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

// Darkens the game, so that the player doesn't confuse its figures with those of the prize.
class Night : public Node {
public:
    // `scene` is as large as the stage, and ends at the node's foot.
    Night(double width, double height, const Picture& scene);

protected:
    void build() override;
};

class Glory : public Node {
public:
    Glory(double width, double height, int coins, const CashAwardSkin&);  // it takes no touch

protected:
    void build() override;

private:
    Node* rays = nullptr;
};

// Figures that celebrate with the player. They rise from `foot`, the lower edge of the stage in this node's units.
class Guests : public Node {
public:
    Guests(double foot, const CashAwardSkin&);  // they take no touch

protected:
    void build() override;
};

// If a bet has paid many times its stake, coins rain for a moment over the area `there`, in front of all that `over`
// holds so far.
void celebrate(Node& over, Money won, Money staked, const Area& there = tables::belowHeader,
               const CashAwardSkin& = cashAward);
