// Shows the balance in a slot's header. All amounts that count up or down in a slot are counted here, too. The server's
// balance is `global.credit`. While a round runs, the header shows the balance from before the round, minus the bet.
// Each count adds exactly its amount, and after the last count of a round the header shows the server's balance.
#pragma once

#include "client/widget/game_header.h"
#include "client/widget/jackpotAnimation.h"
#include "client/widget/slot/SlotCues.h"

class HeaderBalance {
public:
    // `whenSeen` calls a function once the player can see what it pays.
    HeaderBalance(game_header& header, Round& round, const SlotCues& cues, std::function<void(Fn)> whenSeen)
        : header(header), round(round), cues(cues), whenSeen(std::move(whenSeen)) {}

    // Shows the server's balance minus the bet, and hides the win of the draw until `showServerBalance`. If the balance
    // is too small, shows it in full and returns false.
    bool deduct(Money bet);
    void showServerBalance();
    void showPolled();           // shows a new balance, less a win that is still hidden
    void resultCame();           // the server's balance now includes a result that the player hasn't seen yet
    void resultCame(Money won);  // likewise, and shows a top-up that it includes, too
    void showTopUp();            // adds what that balance has gained since then, and gives away nothing of the result

    // Each of these functions counts an amount in steps, with the sound that the record names. The next round ends the
    // count.
    void count(Money amount, Money step, std::function<void(Money moved)> show, Done);
    // Counts an amount into the header's balance; `showRemainder` shows how much remains to be counted.
    void pay(Money amount, Money step, std::function<void(Money remaining)> showRemainder, Done);
    void pay(jackpotAnimation&, Money step, Done counted, Done gone);

private:
    std::function<void(Money moved)> headerAdder();

    game_header& header;
    Round& round;
    const SlotCues& cues;
    const std::function<void(Fn)> whenSeen;
    bool hidesWin = false;
    Money known = 0;     // the server's balance when the header last took account of it
    Money toppedUp = 0;  // the sum of all that `showTopUp` has added
};
