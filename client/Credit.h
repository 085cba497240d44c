// The player's balance, by the newest reply that states it.
//
// Replies may come in another order than their requests were sent in. So requests are numbered, each balance carries
// the number of its request, and `Credit` alone decides by these numbers which balance is the newest.
#pragma once

#include "client/Json.h"

class Credit {
public:
    operator Money() const { return value; }

    // Takes the balance from the reply to something that the player did, unless the reply to a later such request has
    // come already. If the reply to any later request has stated a balance, either of the two may be the newer: then
    // the lobby asks the server again.
    void take(const Balance&);
    void takePolled(const Balance&);  // from the reply to a poll; ignored if it is overtaken
    // Whether a reply that came earlier, but to a later request, has stated a balance.
    bool overtaken(const Balance& balance) const { return requestOf(balance) < newest; }

    int nextNumber() { return ++sent; }  // for a request that is sent now

private:
    // A balance without a request is as new as the next request's.
    int requestOf(const Balance& balance) const { return balance.request ? balance.request : sent + 1; }

    Money value = 0;
    int sent = 0;    // the number of the latest request
    int acted = 0;   // the latest request by which the player did something, and whose reply has come
    int newest = 0;  // replies to requests with lower numbers are older than `value`
};
