/*
 * Puts a start and an end sound around each count; `pay` builds on `count` to move one amount
 * between two displays.
 */
#include "client/widget/slot/MoneyCounter.h"

#include "client/countUp.h"

void MoneyCounter::count(Money amount, Money step, std::function<void(Money)> show, Done done) {
    whenSeen([=, this] {
        cues.cue(slots::Event::count);
        countUp(round.scope, amount, step, show, [this, done] {
            cues.cue(slots::Event::counted);
            done();
        });
    });
}

void MoneyCounter::pay(Money amount, Money step, std::function<void(Money)> showRemainder, Done done) {
    // Both displays follow the same `moved`: after 30 of 100, the field shows 70 and the header
    // has gained 30.
    const auto show = [amount, showRemainder = std::move(showRemainder), add = header.adder()](Money moved) {
        showRemainder(amount - moved);
        add(moved);
    };
    count(amount, step, show, std::move(done));
}

// This one doesn't wait for `whenSeen`: the sound starts at once, and the jackpot does the
// counting.
void MoneyCounter::pay(jackpotAnimation& jackpot, Money step, Done gone) {
    cues.cue(slots::Event::count);
    const auto counted = [this] {
        cues.cue(slots::Event::counted);
        cues.cue(slots::Event::cashCounted);
    };
    jackpot.payOut(step, header.adder(), counted, std::move(gone));
}
