// A promotion with a lucky wheel of fifteen sectors. The server decides where the wheel stops.
#pragma once

#include "client/widget/bonus/TokenBonus.h"
#include "client/widget/bonus/WheelRun.h"
#include "engine/motion/Timer.h"
#include "engine/ui/CheckBox.h"

class WheelluckCashBonus : public TokenBonus {
public:
    explicit WheelluckCashBonus(const BonusSkin&);

    CheckBox* quickStop = nullptr;
    Node* wheel = nullptr;  // the part that turns, with the sectors

private:
    Node* buildGame(Node& into, const BonusReply&) override;
    void start() override;
    bool aimAt(const BonusReply&) override;
    void halt() override;

    void putSectors();
    void putQuickStop(Node& into);
    Node& putSpinButton(Node& into);
    void turn();

    std::vector<std::string> arrangement;  // what each sector holds: an amount, "0" or "respin"
    WheelRun run;
    Timer turning;
    int sector = 0;
    int peg = 0;       // the peg that the pointer passed last
    int sincePeg = 0;  // ticks since the pointer passed that peg
    std::string type;  // "lose": the round has won nothing
};
