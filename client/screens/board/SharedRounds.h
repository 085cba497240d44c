// The rounds of a board that follow the server's clock. CONFIRM sends the chips that the player has added; unconfirmed
// chips are removed when the bets close. After a failure the client requests the table's round again.
#pragma once

#include "client/screens/board/Rounds.h"
#include "client/screens/casino/RoundTimer.h"
#include "client/widget/board/Countdown.h"

namespace boards {

class BoardGame;

class SharedRounds : public Rounds {
public:
    explicit SharedRounds(BoardGame&);

    void start(const Json& init, const Offer&) override;
    void showOpened() override;
    void tapped(ButtonAct) override;
    void boxReleased() override { showControls(); }
    bool undecided() const override { return confirming || timer.state() == RoundTimer::State::closed; }

private:
    void join(const Json& init);
    void showControls();
    void showNotice(const Art*);  // null removes the notice
    bool betsOpen() const;

    Bets unconfirmed() const;
    void dropUnconfirmed();
    void confirm();
    void readOwnBets(const Json& poll);

    void closeBets();
    void present(const Json& reply);
    void nextRound();
    void requestNextLater();

    BoardGame& game;
    const ClockSpec& spec;
    RoundTimer timer;
    Scope roundScope;
    Countdown& countdown;
    NodeLink shownNotice;

    std::optional<Offer> offer;  // empty from a result until the next round has been received
    Bets confirmed;
    bool confirming = false, openSoundDue = false;
    bool resultShown = false;  // the last result is visible instead of the board
};

}  // namespace boards
