// A slot's side of a double-up: from GAMBLE to the count of what the panel collected.
#include "client/screens/slot/Slot.h"

using slots::Event;

void Slot::gambleBtnHandler() {
    till->follow(false);
    cues.cue(Event::doubleUp);
    round.queue.renew();  // nothing more follows from the win
    enter(Phase::asking);
    doubleUp.emplace(round.scope);
    doubleUp->initbonus(gameID, round.draw.matchId, round.draw.bonusId, [this](bool agreed) { gambleStart(agreed); });
}

void Slot::gambleStart(bool agreed) {
    if (!agreed) return enter(spec.controls.asks ? Phase::choosing : Phase::idle);  // the offer stands
    cues.cue(Event::doubleUpOpened);
    state.offered = false;
    bar->win(0);
    gambleGame = &add(makePanel(spec.doubleUp, *doubleUp, [this](Money collected) { gambleCallBack(collected); }));
    gambleGame->y(playArea.y);
    enter(Phase::doubling);
}

void Slot::gambleCallBack(Money collected) {
    const auto over = [this] {
        std::exchange(gambleGame, nullptr)->dispose();
        restartGame();
    };
    if (collected == 0) {
        cues.cue(Event::doubleUpLost);
        return over();
    }
    const Money step = spec.doubleUp.count.step(spec.doubleUp.countsByWin ? round.draw.amount : collected);
    const auto counted = [=, this] {
        till->settle();
        over();
    };
    till->pay(
        collected, step, [this](Money left) { gambleGame->setWinAmt(left); }, counted);
}
