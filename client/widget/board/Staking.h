// Places the player's chips on boxes: one chip for each tap, and one more every two ticks while the player holds a box.
#pragma once

#include "client/replies.h"
#include "client/widget/board/Board.h"
#include "client/widget/board/BoardBar.h"
#include "client/widget/casino/BetBook.h"
#include "client/widget/game_header.h"
#include "engine/motion/Timer.h"

namespace boards {

class Staking {
public:
    struct Views {
        Board& board;
        BoardBar& bar;
        game_header& header;
    };
    Staking(const BoardSpec&, const Stakes&, Money cap, Views, Scope&);  // `cap`: the most that one box may hold

    Signal<> released;

    void setPaidBets(const Bets&);  // replaces all bets by these, which the server has taken already
    // Places these bets in place of all others, even above the cap. If they cost too much, no bets are left. Then the
    // function shows a message and returns false.
    bool repeat(const Bets&);
    void enable(bool);  // false: also ends a touch that holds a box
    void nextChip();

    Bets bets() const;  // without entries of 0
    Money total() const { return book.total(); }

private:
    void hold(const Box&);
    void step();
    void placeChip();
    void endHold();
    void show();

    const BoardSpec& spec;
    const std::vector<Money> chips;
    const Money cap;
    std::size_t chip;
    Views views;
    tables::BetBook book;
    Money paid = 0;  // the sum of the bets that the server has taken
    const Box* held = nullptr;
    std::int64_t heldSince = 0;  // the tick
    Timer holding;
};

}  // namespace boards
