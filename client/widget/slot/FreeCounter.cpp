#include "client/widget/slot/FreeCounter.h"

#include "client/widget/slot/parts.h"

FreeCounter::FreeCounter(const slots::FreeCounterSpec& spec)
    : spec(spec), games(add(spec.games)), multiplier(add(spec.multiplier)), won(add(spec.won)) {
    touchable(false);
    show(games);
    if (spec.multiplier.caption.key.empty()) return;
    const auto turn = [this] {
        show(games.node->visible() && (multiplied || !multiplier.number) ? multiplier : games);
    };
    scope().clock().after(0.4, turn, 0);
}

FreeCounter::Sign FreeCounter::add(const slots::FreeCounterSpec::Sign& sign) {
    auto& node = make<Node>();
    if (!sign.caption.key.empty()) putArt(node, sign.caption, sign.at);
    const Area& at = sign.number.at;
    if (!sign.plate.key.empty()) putCentred(node, sign.plate, {at.x + at.width / 2, at.y + at.height / 2});
    return {&node, sign.number.at.width > 0 ? &put(node, sign.number, "") : nullptr};
}

void FreeCounter::show(const Sign& shown) {
    for (const Sign* sign : {&games, &multiplier, &won}) sign->node->visible(sign == &shown);
}

void FreeCounter::gamesWon(int count) {
    if (!won.number) return;
    won.number->text(std::to_string(count));
    show(won);
}

void FreeCounter::setRemainingSpin(int count) { games.number->text(std::to_string(count)); }

void FreeCounter::gameStarts() {
    if (spec.retreatsTo.x == 0) return;
    const slots::FreeCounterSpec::Sign& sign = spec.games;
    pivot(sign.at.x + sign.caption.width / 2.0, sign.at.y + sign.caption.height / 2.0);
    at(spec.retreatsTo.x, spec.retreatsTo.y);
    scale(0.5);
}

void FreeCounter::setMultiplier(int times) {
    if (!multiplier.number) return;
    multiplied = times > 0;
    multiplier.number->text(multiplied ? std::to_string(times) : "");
    if (!multiplied) show(games);
}
