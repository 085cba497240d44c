// The rounds of a board on the server's clock: CONFIRM sends what was added, and the rest is dropped when bets close.
// Whatever fails, it asks for the table's round again.
#pragma once

#include "client/screens/board/Round.h"
#include "client/screens/casino/RoundTimer.h"
#include "client/widget/board/ClockFace.h"

namespace boards {

class BoardGame;

class SharedRound : public Round {
public:
    explicit SharedRound(BoardGame&);

    void begin(const Json& init, const Offer&) override;
    void opened() override;
    void tapped(Do) override;
    void released() override { showControls(); }
    void polled() override;

private:
    void join(const Json& init);
    void showControls();
    void notice(const Art*);  // null takes the notice away
    bool open() const;

    Bets unconfirmed() const;
    void dropUnconfirmed();
    void confirm();
    void readOwnBets(const Json& poll);

    void close();
    void present(const Json& reply);
    void nextRound();
    void askAgain();

    BoardGame& game;
    const ClockSpec& spec;
    RoundTimer timer;
    Scope round;
    Countdown& countdown;
    NodeLink veil;

    std::optional<Offer> offer;  // none from a result until the next round has come
    Bets confirmed;
    bool confirming = false, greets = false;
    bool resultShown = false;  // the last result is seen instead of the board
};

}  // namespace boards
