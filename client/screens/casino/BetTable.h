// The screen of every table on which the player lays chips on areas. The record says what the table is, a
// `Show` reveals the result, and a `Round` decides when bets are open. The screen only builds these and sets the
// phase.
#pragma once

#include "client/screens/casino/Casino.h"
#include "client/screens/casino/controls.h"
#include "client/screens/casino/Round.h"
#include "client/screens/casino/Settlement.h"
#include "client/widget/casino/Betting.h"
#include "client/widget/casino/RulesGuide.h"

#include <map>

namespace tables {

class BetTable : public Casino {
public:
    explicit BetTable(const TableSpec&);

    const TableSpec& spec;

    // ---- for the round
    void enter(Phase);
    void dim(bool);        // puts the veil over the table, or takes it away
    void openRound(Done);  // the show shakes or deals
    void resetGame();      // the newest balance; no bets, chips or lights
    void disableBet();     // ends a touch that is still on an area
    void present(const Outcome&, Done);
    void presentRefusal(Done);

    Node& layer(Layer);

private:
    void gameStart(const Json& reply) override;
    void showBalance() override;
    void updateGameInfo(const GameEntry&) override;
    void guideDisplay() override;

    void buildTable();
    void buildRound();
    void connect();

    enum class Moment { atRest, showing, paying };
    void order(Moment);  // what lies above what

    Phase phase = Phase::rules;
    Moment moment = Moment::atRest;
    bool dimmed = false;
    bool gameStarted = false;  // the rules that covered the opened table have been read
    Opening opening;
    std::map<Layer, Node*> layers;
    History* history = nullptr;
    BottomBar* bar = nullptr;
    RulesGuide* guide = nullptr;
    Node* prizes = nullptr;  // above all layers, while the rounds go on
    std::unique_ptr<Betting> betting;
    std::unique_ptr<RoundDisplay> display;  // only at a shared table
    std::unique_ptr<Show> show;
    std::unique_ptr<Settlement> settlement;
    std::unique_ptr<Round> round;
};

}  // namespace tables
