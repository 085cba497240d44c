#include "client/Credit.h"

#include "client/parameters/lobbyInfo.h"

void Credit::take(const Balance& balance) {
    if (!balance) return;
    const bool old = overtaken(balance);
    if (requestOf(balance) >= acted) {
        value = *balance;
        acted = requestOf(balance);
        newest = sent + 1;
    }
    if (old) lobbyInfo.askNow();
}

void Credit::takePolled(const Balance& balance) {
    if (!balance || overtaken(balance)) return;
    value = *balance;
    newest = requestOf(balance);
}
