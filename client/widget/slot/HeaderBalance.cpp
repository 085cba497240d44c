/*
 * Keeps the header's figure apart from `global.credit` while a round has something left to reveal.
 * `deduct` takes off the bet and starts hiding the win. `resultCame` moves the reference `known`
 * past money that mustn't show yet, so that `showTopUp` adds just what came on top. The `pay`
 * functions let the header climb through `headerAdder`, which shares `toppedUp` with `showTopUp`.
 */
#include "client/widget/slot/HeaderBalance.h"

#include "client/countUp.h"
#include "client/global.h"

#include <algorithm>

bool HeaderBalance::deduct(Money bet) {
    const bool enough = global.credit >= bet;
    header.setCredit(enough ? global.credit - bet : global.credit);
    hidesWin = enough;
    return enough;
}

void HeaderBalance::showServerBalance() {
    hidesWin = false;
    showPolled();
}

void HeaderBalance::showPolled() {
    known = global.credit;
    if (global.credit < round.draw.amount) hidesWin = false;  // the player has moved out even some of the win
    header.setCredit(global.credit - (hidesWin ? round.draw.amount : 0));
}

void HeaderBalance::resultCame() { known = global.credit; }

void HeaderBalance::resultCame(Money won) {
    // With `known` at 100, a win of 50 and a server's balance of 170, `known` becomes 150, so the
    // header gains 20 and the 50 stay hidden.
    known += won;
    showTopUp();
}

void HeaderBalance::showTopUp() {
    const Money before = header.getCredit();
    // The player may have moved money out, too, even some of what the header still hides.
    header.setCredit(std::max<Money>(before + global.credit - known, 0));
    // Measured at the header, because the limit at 0 may have cut a loss short.
    toppedUp += header.getCredit() - before;
    known = global.credit;
}

// `before` leaves out `toppedUp`, which is read anew at each step, so a top-up during a count
// isn't overwritten. From a header of 90 with 20 topped up, `before` is 70. If 5 more come, a
// count of 10 shows 70 + 25 + 10 = 105.
std::function<void(Money)> HeaderBalance::headerAdder() {
    return [this, before = header.getCredit() - toppedUp](Money moved) { header.setCredit(before + toppedUp + moved); };
}

void HeaderBalance::count(Money amount, Money step, std::function<void(Money)> show, Done done) {
    whenSeen([=, this] {
        cues.cue(slots::Event::count);
        countUp(round.scope, amount, step, show, [this, done] {
            cues.cue(slots::Event::counted);
            done();
        });
    });
}

void HeaderBalance::pay(Money amount, Money step, std::function<void(Money)> showRemainder, Done done) {
    const auto show = [amount, showRemainder = std::move(showRemainder), gained = headerAdder()](Money moved) {
        showRemainder(amount - moved);
        gained(moved);
    };
    count(amount, step, show, std::move(done));
}

void HeaderBalance::pay(jackpotAnimation& jackpot, Money step, Done counted, Done gone) {
    cues.cue(slots::Event::count);
    const auto quiet = [this, counted = std::move(counted)] {
        cues.cue(slots::Event::counted);
        cues.cue(slots::Event::cashCounted);
        counted();
    };
    jackpot.payOut(step, headerAdder(), quiet, std::move(gone));
}
