#include "client/widget/slot/FreeCounter.h"

#include "client/widget/slot/parts.h"

FreeCounter::FreeCounter(const slots::FreeCounter& spec) : games(add(spec.games)) {
    touchable(false);
    if (spec.multiplier.number.at.width <= 0) return;
    multiplier = add(spec.multiplier);
    showGames(true);
    const auto turn = [this] { showGames(!multiplied || !games.whole->visible()); };
    scope().motion().after(double(spec.turnTicks) / ticksPerSecond, turn, 0);
}

FreeCounter::Sign FreeCounter::add(const slots::FreeCounter::Sign& spec) {
    auto& whole = make<Node>();
    putArt(whole, spec.caption, spec.at);
    return {&whole, &put(whole, spec.number, "")};
}

void FreeCounter::showGames(bool on) {
    games.whole->visible(on);
    multiplier.whole->visible(!on);
}

void FreeCounter::setRemainingSpin(int count) { games.number->text(std::to_string(count)); }

void FreeCounter::setMultiplier(int times) {
    if (!multiplier.whole) return;
    multiplied = times > 0;
    multiplier.number->text(multiplied ? std::to_string(times) : "");
    if (!multiplied) showGames(true);
}
