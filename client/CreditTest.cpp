/*
 * Plays two overlapping requests through `Credit`, in either order of their replies, and checks
 * which balance stays and how often the lobby is told to ask again.
 */
#include "client/Credit.h"

#include "client/parameters/lobbyInfo.h"

#include <gtest/gtest.h>

namespace {

// Two requests are under way at once. The balance is 1 in the reply to the first, and 2 in the reply to the second.
TEST(Credit, KeepsTheNewestBalanceEvenIfRepliesComeInAnotherOrder) {
    enum Kind { poll, bet };
    const struct {
        const char* name;
        Kind first, second;
        bool inOrder;
        Money credit;
        // Stays 0 unless a bet's reply is itself overtaken; polls are dropped silently.
        int asksAgain = 0;
    } cases[] = {
        {"two polls", poll, poll, true, 2},
        {"two polls whose replies come in reverse order", poll, poll, false, 2},
        {"a poll whose reply comes after that of a later bet", poll, bet, false, 2},
        {"a poll that was sent before the bet's reply came, and may lack the bet", bet, poll, true, 1},
        {"a bet whose reply comes after that of a later poll: either balance may be the newer", bet, poll, false, 1, 1},
        {"two bets whose replies come in reverse order: either balance may be the newer", bet, bet, false, 2, 1},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Credit credit;
        int asked = 0;
        lobbyInfo.askNow = [&] { ++asked; };
        // A new `Credit` numbers these 1 and 2. Each balance below has its request's number as its
        // amount, so the final credit tells which reply won.
        const int first = credit.nextNumber(), second = credit.nextNumber();
        for (const int request : {c.inOrder ? first : second, c.inOrder ? second : first}) {
            if ((request == first ? c.first : c.second) == bet)
                credit.update({request, request});
            else
                credit.updateFromPoll({request, request});
        }
        EXPECT_EQ(credit, c.credit);
        EXPECT_EQ(asked, c.asksAgain);
        // Drops the function set above, which refers to this round's `asked`.
        lobbyInfo = {};
    }
}

}  // namespace
