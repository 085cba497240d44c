// The simplest promotion: the player spends a token with a tap, waits for a moment, and sees the prize.
#pragma once

#include "client/widget/bonus/TokenBonus.h"
#include "engine/display/Clip.h"

class DrawBonus : public TokenBonus {
public:
    explicit DrawBonus(const BonusSkin& skin) : TokenBonus(skin, {"initprize", "drawprize"}) {}

private:
    Node* buildGame(Node& into, const BonusReply&) override;
    void start() override;
    bool aimAt(const BonusReply&) override;
    void halt() override;

    Node* shaken = nullptr;
    Clip* hero = nullptr;
};
