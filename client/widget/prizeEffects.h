// The effects behind and around a prize: a dark scene, turning rays, raining coins, and cheering figures.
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

// Covers the game with a dark scene, so that the player doesn't confuse the game's amounts with the prize.
class PrizeBackdrop : public Node {
public:
    // `scene` is drawn as large as the stage. Its lower edge lies on the lower edge of this node.
    PrizeBackdrop(double width, double height, const Picture& scene);

protected:
    void build() override;
};

class PrizeScene : public Node {
public:
    PrizeScene(double width, double height, int coins, const CashAwardSkin&);  // it takes no touch

protected:
    void build() override;

private:
    Node* rays = nullptr;
};

// Figures that rise from the lower edge of the stage and celebrate with the player. `foot` is the y of that edge in
// this node.
class Cheerers : public Node {
public:
    Cheerers(double foot, const CashAwardSkin&);  // they take no touch

protected:
    void build() override;
};

// If a win is many times its stake, lets coins rain for a moment over the area `there` of the node `over`, in front of
// all that the node holds.
void celebrate(Node& over, Money won, Money staked, const Area& there = tables::belowHeader,
               const CashAwardSkin& = cashAward);
