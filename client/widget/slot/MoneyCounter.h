// Counts the amounts that a slot has won, into the header's balance or from one field into another.
#pragma once

#include "client/widget/game_header.h"
#include "client/widget/jackpotAnimation.h"
#include "client/widget/slot/SlotCues.h"

class MoneyCounter {
public:
    // `whenSeen` calls a function once the player can see what it pays.
    MoneyCounter(game_header& header, Round& round, const SlotCues& cues, std::function<void(Fn)> whenSeen)
        : header(header), round(round), cues(cues), whenSeen(std::move(whenSeen)) {}

    // Each of these functions counts an amount in steps, with the sound that the record names. The next round ends the
    // count.
    void count(Money amount, Money step, std::function<void(Money moved)> show, Done);
    // Counts an amount into the header's balance; `showRemainder` shows how much remains to be counted.
    void pay(Money amount, Money step, std::function<void(Money remaining)> showRemainder, Done);
    void pay(jackpotAnimation&, Money step, Done gone);

private:
    game_header& header;
    Round& round;
    const SlotCues& cues;
    const std::function<void(Fn)> whenSeen;
};
