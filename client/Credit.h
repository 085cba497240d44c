// The player's balance, as far as the server has told it.
//
// Answers overtake one another. So requests are numbered as they leave, and `apiManager` says whose answer is being
// heard. Whoever hears it only hands over the balance that it tells, if any: which is the newest is judged here.
#pragma once

#include "records/Money.h"

#include <optional>

class Credit {
public:
    operator Money() const { return value; }

    // Takes the balance from the answer to something that the player did, unless a later such answer has come already.
    // Where another answer has told a balance meanwhile, either may be the newer: then the lobby asks anew.
    void take(std::optional<Money> told);
    void takePolled(std::optional<Money> told);  // an answer to what the client asked by itself: only the newest counts
    bool overtaken() const { return asked() < newest; }  // a newer request's answer may have told the balance

    int nextNumber() { return ++sent; }          // the number of a request that leaves
    void hear(int request) { heard = request; }  // the request whose answer is being heard; 0: none

private:
    int asked() const { return heard ? heard : sent + 1; }  // outside an answer: as if asked after all requests

    Money value = 0;
    int sent = 0, heard = 0;
    int acted = 0;   // the latest answered request by which the player did something
    int newest = 0;  // answers to requests with lower numbers are older than `value`
};
