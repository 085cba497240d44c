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
        int asksAgain = 0;
    } cases[] = {
        {"two polls", poll, poll, true, 2},
        {"a poll that another has overtaken", poll, poll, false, 2},
        {"a poll from before a bet", poll, bet, false, 2},
        {"a poll that may have been answered before the bet was booked", bet, poll, true, 1},
        {"a bet that is answered late, and lacks what he has topped up since", bet, poll, false, 1, 1},
        {"a bet that a later one has overtaken, but may have been booked after it", bet, bet, false, 2, 1},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Credit credit;
        int asked = 0;
        lobbyInfo.askNow = [&] { ++asked; };
        const int first = credit.nextNumber(), second = credit.nextNumber();
        for (const int request : {c.inOrder ? first : second, c.inOrder ? second : first}) {
            if ((request == first ? c.first : c.second) == bet)
                credit.update({request, request});
            else
                credit.updateFromPoll({request, request});
        }
        EXPECT_EQ(credit, c.credit);
        EXPECT_EQ(asked, c.asksAgain);
        lobbyInfo = {};
    }
}

}  // namespace
