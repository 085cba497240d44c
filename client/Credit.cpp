/*
 * Decides whether a reply's balance replaces the stored one, and which later replies count as out
 * of date.
 */
#include "client/Credit.h"

#include "client/parameters/lobbyInfo.h"

void Credit::update(const Balance& balance) {
    if (!balance) return;
    // Must come before `staleBelow` rises, or a numbered balance would count as overtaken by
    // itself.
    const bool old = overtaken(balance);
    if (requestOf(balance) >= latestAction) {
        value = *balance;
        latestAction = requestOf(balance);
        staleBelow = latestRequest + 1;
    }
    if (old) lobbyInfo.askNow();
}

void Credit::updateFromPoll(const Balance& balance) {
    if (!balance || overtaken(balance)) return;
    value = *balance;
    staleBelow = requestOf(balance);
}
