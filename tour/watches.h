// What must hold in every tick while something is counted.
#pragma once

#include "tour/World.h"

bool coinsRain(const World&);  // over a game after a win of many times the bet

// While a win is counted into the balance, the win field must show the rest of it.
class CountWatch {
public:
    // `balance` and `field` are what is shown, `owned` is the balance at the end; throws.
    void tick(Money balance, Money field, Money owned);

private:
    Money before = -1;
    int steps = 0;  // of the count; each may lack a part of a unit, which the last one adds
};

// A countdown must go down second by second, each in its time, and the last seconds are called aloud.
class SecondsWatch {
public:
    // `call`: the sound of this second, "" if it has none; throws.
    void tick(const World&, int shown, const std::string& call);

private:
    int left = 0;
    bool whole = false;  // `left` has been seen since its second began
    std::int64_t since = 0;
};
