// What must hold in every tick while something is counted.
#pragma once

#include "tour/World.h"

bool coinsRain(const World&);  // over a game whose bets have paid many times themselves

// While a win is counted, what the balance still lacks stands in the win's field.
class CountWatch {
public:
    void tick(Money balance, Money field, Money owned);  // as they are shown, and what he has in the end; throws

private:
    Money before = -1;
    int steps = 0;  // of the count: each may lack a part of a unit, which the last one adds
};

// The seconds that are left go down one by one, each in its time, and the last of them are called.
class SecondsWatch {
public:
    void tick(const World&, int shown, const std::string& call);  // "": this one is silent; throws

private:
    int left = 0;
    bool whole = false;  // its second was seen from the start
    std::int64_t since = 0;
};
