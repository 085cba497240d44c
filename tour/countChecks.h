// Checks that the tour makes in every tick while a win is counted into the balance, or while a countdown runs.
#pragma once

#include "tour/World.h"

bool coinsRain(const World&);  // whether coins rain over the game, as they do after a win of many times the bet

// While a win is counted into the balance, the win field must show the rest of it.
class WinCountCheck {
public:
    // `balance` and `field` are the amounts on the screen, and `owned` is the balance at the end. Throws if the rest of
    // the win isn't right.
    void tick(Money balance, Money field, Money owned);

private:
    Money lastBalance = -1;
    // How often the balance has changed; each change may round off less than one unit, and the last one makes up for
    // it.
    int steps = 0;
};

// A countdown must go down second by second, in real seconds, and the last seconds must be called aloud.
class CountdownCheck {
public:
    // `call`: the sound that announces this second, "" if there is none. Throws if the countdown is wrong.
    void tick(const World&, int shown, const std::string& call);

private:
    int secondsLeft = 0;  // the number that the countdown showed last
    // Whether this number has appeared while the check was running. Otherwise nobody knows how long it was shown.
    bool seenFromStart = false;
    std::int64_t since = 0;
};
