// A promotion with six closed chests, of which the player may open one.
#pragma once

#include "client/widget/bonus/BonusGame.h"
#include "client/widget/bonus/ChestBox.h"

#include <vector>

class TreasureMultiBoxBonus : public BonusGame {
public:
    using BonusGame::BonusGame;

    static std::unique_ptr<Node> overlayFactory();

    std::vector<ChestBox*> chests;  // empty until the pack is loaded

private:
    void bonusDisplay() override;
    void putChests();
    void showWaiting(bool);
    void lock(bool);
    void pick(ChestBox&);
    void reveal(const BonusReply&);
    void giveUp();

    Scope asking{scope()};
    Node* group = nullptr;  // the node that holds the chests; it can't be touched while they are locked
    ChestBox* chosen = nullptr;
    Node* hint = nullptr;
};
