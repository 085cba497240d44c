#include "client/widget/slot/FreeCounter.h"

#include "client/widget/slot/parts.h"

FreeCounter::FreeCounter(const slots::FreeCounter& spec) : spec(spec), games(add(spec.games)) {
    touchable(false);
    if (spec.multiplier.number.at.width <= 0) return;
    multiplier = add(spec.multiplier);
    showGames(true);
    const auto turn = [this] { showGames(!multiplied || !games.whole->visible()); };
    scope().motion().after(double(spec.turnTicks) / ticksPerSecond, turn, 0);
}

FreeCounter::Sign FreeCounter::add(const slots::FreeCounter::Sign& sign) {
    auto& whole = make<Node>();
    putArt(whole, sign.caption, sign.at);
    return {&whole, &put(whole, sign.number, "")};
}

void FreeCounter::showGames(bool on) {
    games.whole->visible(on);
    multiplier.whole->visible(!on);
}

void FreeCounter::setRemainingSpin(int count) { games.number->text(std::to_string(count)); }

void FreeCounter::gameStarts() {
    if (spec.retreatsTo.x == 0) return;
    const slots::FreeCounter::Sign& sign = spec.games;
    pivot(sign.at.x + sign.caption.width / 2.0, sign.at.y + sign.caption.height / 2.0);
    at(spec.retreatsTo.x, spec.retreatsTo.y);
    scale(0.5);
}

void FreeCounter::setMultiplier(int times) {
    if (!multiplier.whole) return;
    multiplied = times > 0;
    multiplier.number->text(multiplied ? std::to_string(times) : "");
    if (!multiplied) showGames(true);
}
