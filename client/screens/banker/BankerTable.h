// The screen of the games against the banker. A round goes through bets, the deal, the player's turns, the banker's
// draw, the settlement of each box, the count of the win, and the removal of the cards.
#pragma once

#include "client/screens/banker/BankerGame.h"
#include "client/screens/banker/controls.h"
#include "client/screens/banker/replies.h"
#include "client/screens/casino/Casino.h"
#include "client/widget/banker/BankerBar.h"
#include "client/widget/casino/BetBook.h"
#include "client/widget/casino/chip_tray.h"
#include "client/widget/casino/OnlookerFigure.h"
#include "client/widget/casino/RulesGuide.h"
#include "engine/motion/Steps.h"

namespace banker {

class BankerTable : public Casino {
public:
    explicit BankerTable(const BankerSpec&);

    Box& box(Name id) { return game->box(id); }

private:
    void gameStart(const Json& reply) override;
    bool undecided() const override;
    void updateGameInfo(const GameEntry&) override;
    void guideDisplay() override;
    void connect();
    void act(ButtonAct);
    void enter(Phase, const std::vector<ButtonAct>& moves = {});

    // ---- bets
    void resetGame();
    void changeChip(const tables::ChipShown&);
    void placeChip(Name box);
    void clearBet();
    void rebetChip(const Bets&);
    void showBets();

    // ---- requests
    void dealCards();
    void playTurn(ButtonAct);
    void send(ButtonAct, Name action, Json fields);
    bool received(ButtonAct, const Json& reply);
    void askForDraw(double pauseAfterFailure, bool garbled = false);  // `garbled`: an earlier reply couldn't be read

    // ---- the round
    // The function starts an animation and returns its seconds. It is called once the player can see the table.
    void queueAnimation(std::function<double()>);
    void queueStep(Fn);
    void continueTurns(Phase turn = Phase::deciding);
    void settleRound(const DrawResult&);
    void countWin(Money winamt, Done);
    void showWin(Money);
    void newGame(bool rebet);
    Name current() const;  // the hand whose turn it is

    const BankerSpec& spec;
    Phase phase = Phase::rules;
    BetContext context{spec, {}};
    tables::BetBook book;
    Money currentStakeValue = 0, won = 0;
    Bets betsToRepeat;
    std::size_t currentPlayerTurn = 0;
    Steps steps{scope()};
    std::unique_ptr<BankerGame> game;
    BankerBar* bar = nullptr;
    tables::chip_tray* tray = nullptr;
    tables::RulesGuide* guide = nullptr;
    tables::OnlookerFigure* host = nullptr;
};

}  // namespace banker
