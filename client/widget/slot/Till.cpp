#include "client/widget/slot/Till.h"

#include "client/countUp.h"
#include "client/global.h"

bool Till::take(Money bet) {
    const bool enough = global.credit >= bet;
    header.setCredit(enough ? global.credit - bet : global.credit);
    follows = !enough;
    return enough;
}

void Till::settle() {
    follows = true;
    polled();
}

void Till::polled() {
    if (follows) header.setCredit(global.credit);
}

std::function<void(Money)> Till::gain() {
    return [this, before = header.getCredit()](Money moved) { header.setCredit(before + moved); };
}

void Till::count(Money amount, Money step, std::function<void(Money)> show, Done done) {
    cues.cue(slots::Event::count);
    countUp(round.scope, amount, step, std::move(show), [this, done = std::move(done)] {
        cues.cue(slots::Event::counted);
        done();
    });
}

void Till::pay(Money amount, Money step, std::function<void(Money)> source, Done done) {
    const auto show = [amount, source = std::move(source), gained = gain()](Money moved) {
        source(amount - moved);
        gained(moved);
    };
    count(amount, step, show, std::move(done));
}

void Till::pay(jackpotAnimation& jackpot, Money step, Done counted, Done gone) {
    cues.cue(slots::Event::count);
    const auto quiet = [this, counted = std::move(counted)] {
        cues.cue(slots::Event::counted);
        cues.cue(slots::Event::cashCounted);
        counted();
    };
    jackpot.payOut(step, gain(), quiet, std::move(gone));
}
