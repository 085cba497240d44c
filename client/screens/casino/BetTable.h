// The screen of every table on which the player lays chips on areas. What the table is stands in its record; what
// reveals the result is its stage; when bets are open decides its round.
#pragma once

#include "client/screens/casino/Casino.h"
#include "client/screens/casino/controls.h"
#include "client/screens/casino/DrawRound.h"
#include "client/screens/casino/replies.h"
#include "client/screens/casino/Settlement.h"
#include "client/widget/casino/chip_tray.h"
#include "client/widget/casino/RulesGuide.h"

namespace tables {

class BetTable : public Casino {
public:
    explicit BetTable(const TableSpec&);

    const TableSpec& spec;

    // ---- for the round
    const BetBook& book() const { return bets; }
    std::optional<Outcome> decoded(const Json& reply) const;
    void resetGame();  // the newest balance; no bets, chips or lights
    void enableBet();
    void disableBet();  // ends a touch that is still on an area
    void present(const Outcome&, Done);

private:
    void gameStart(const Json& reply) override;
    void updateGameInfo(const Json& onlineUsers, const Json& jackpot) override;
    void guideDisplay() override;

    void build(const Opening&);
    void connect();
    void enter(Phase);
    void order();  // what lies above what
    void showBets();

    void placeChip(BetArea&);
    void takeChips(BetArea&);
    void rebetChip();
    void clearBet();
    void soundChip();
    void changeChip(const ChipShown&);
    void pressed(Do);

    DrawRound round{*this};
    Phase phase = Phase::rules;
    bool revealing = false;
    Opening opening;
    std::optional<Bets> earlier;  // for REBET
    BetBook bets;
    Money currentStakeValue = 0;  // of the chosen chip
    BetAreas* areas = nullptr;
    History* history = nullptr;
    AmountBox* stakeBox = nullptr;
    chip_tray* tray = nullptr;
    BottomBar* bar = nullptr;
    Node *veil = nullptr, *front = nullptr;
    RulesGuide* guide = nullptr;
    std::unique_ptr<Stage> stage;
    std::unique_ptr<Settlement> settlement;
};

}  // namespace tables
