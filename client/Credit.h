// The player's balance, as the newest reply states it.
//
// Replies may come in another order than their requests were sent in. So requests are numbered, each balance carries
// the number of its request, and `Credit` alone decides by these numbers which balance is the newest.
#pragma once

#include "client/Json.h"

class Credit {
public:
    operator Money() const { return value; }

    // For the reply to something that the player did, such as a bet. The balance is ignored if a later such request
    // already has its reply. If the balance is `overtaken`, the lobby asks the server again, since either balance may
    // be the newer.
    void update(const Balance&);
    void updateFromPoll(const Balance&);  // for the reply to a poll; the balance is ignored if it is overtaken
    // Whether the balance may be out of date: a later request already has its reply, or the reply to something that the
    // player did has come since this balance was requested.
    bool overtaken(const Balance& balance) const { return requestOf(balance) < staleBelow; }

    int nextNumber() { return ++latestRequest; }  // for a request that is sent now

private:
    // A balance without a request counts as if the next request had brought it.
    int requestOf(const Balance& balance) const { return balance.request ? balance.request : latestRequest + 1; }

    Money value = 0;
    // Numbers of requests:
    int latestRequest = 0;  // the request that was sent last
    int latestAction = 0;   // the last of the player's bets, transfers and the like that has its reply
    int staleBelow = 0;     // balances from requests before this one may be out of date
};
