#include "client/Credit.h"

#include "client/parameters/lobbyInfo.h"

void Credit::take(std::optional<Money> told) {
    if (!told) return;
    const bool old = overtaken();
    if (asked() >= acted) {
        value = *told;
        acted = asked();
        newest = sent + 1;
    }
    if (old) lobbyInfo.askNow();
}

void Credit::takePolled(std::optional<Money> told) {
    if (!told || overtaken()) return;
    value = *told;
    newest = asked();
}
