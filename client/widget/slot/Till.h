// The balance in a slot's header, and all money that is counted on the screen.
//
// The server's balance is `global.credit`. While a round runs the header shows it as it was, less the bet; a count adds
// exactly its amount, and the last count of a round ends on the server's.
#pragma once

#include "client/widget/game_header.h"
#include "client/widget/jackpotAnimation.h"
#include "client/widget/slot/SlotCues.h"

class Till {
public:
    Till(game_header& header, Round& round, const SlotCues& cues) : header(header), round(round), cues(cues) {}

    bool take(Money bet);  // first reveals what the last spin won; false: the balance isn't enough
    void settle();         // shows the server's balance, and from then on what polls tell
    void follow(bool polls) { follows = polls; }
    void polled();

    // Each of these counts to the record's sound, and ends with the round.
    void count(Money amount, Money step, std::function<void(Money moved)> show, Done);
    void pay(Money amount, Money step, std::function<void(Money left)> source, Done);  // into the header
    void pay(jackpotAnimation&, Money step, Done counted, Done gone);

private:
    std::function<void(Money moved)> gain();

    game_header& header;
    Round& round;
    const SlotCues& cues;
    bool follows = true;
};
