#include "client/widget/slot/addBonusToWinField.h"

void addBonusToWinField(const Playfield& field, Money win, Done done) {
    const Money amount = field.round.shown->bonusAmount;
    const auto afterbonusGame = [&field, done = std::move(done)] {
        field.lines.clear(field.round.inFree);
        done();
    };
    field.moneyCounter.count(
        amount, field.spec.counts.win.step(amount), [&field, win](Money moved) { field.bar.win(win + moved); },
        [&field, afterbonusGame] { field.round.clock.after(1, afterbonusGame); });
    field.cues.cue(slots::Event::bonusCount);
}
