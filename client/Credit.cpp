#include "client/Credit.h"

#include "client/parameters/lobbyInfo.h"

Credit& Credit::operator=(std::optional<Money> told) {
    if (!told) return *this;
    const bool old = overtaken();
    if (asked() >= acted) {
        value = *told;
        acted = asked();
        newest = sent + 1;
    }
    if (old) lobbyInfo.askNow();
    return *this;
}

void Credit::poll(std::optional<Money> told) {
    if (!told || overtaken()) return;
    value = *told;
    newest = asked();
}
