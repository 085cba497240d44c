// The rounds of a board that follow the server's clock. CONFIRM sends the chips that the player has added; unconfirmed
// chips are removed when the bets close. After a failure the client requests the table's round again.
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
    void notice(const Art*);  // null removes the notice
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

    std::optional<Offer> offer;  // empty from a result until the next round has been received
    Bets confirmed;
    bool confirming = false, greets = false;
    bool resultShown = false;  // the last result is visible instead of the board
};

}  // namespace boards
