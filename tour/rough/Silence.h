// An operator that carries out what moves the player's money, and then doesn't tell of it. It does so twice for each
// action. Once, whoever asks again under its id is never told anything that can be read. Once, he hears nothing for 45
// seconds, then something that can't be read, and then the truth. Everything else is answered.
#pragma once

#include "tour/World.h"

#include <mutex>
#include <optional>
#include <set>
#include <string>
#include <vector>

struct Moved {
    Money paid = 0, won = 0, refunded = 0;
};
// What a request has moved from and to the player's accounts.
Moved movedBy(const standin::Ledger&, std::string_view request);

std::vector<Money> balancesAfter(const standin::Ledger&, std::string_view request);  // of the wallets that it has moved

class Silence {
public:
    explicit Silence(World&);
    ~Silence();

    bool begins();  // true: the player has just asked for something that he isn't told of. Waits until that is clear
    void end();

    // From `begins` to `end`.
    standin::Call call() const;
    bool forGood() const;        // what became of the call can never be read
    bool answered() const;       // he has been told the truth, or for the second time what can't be read
    Money chargedMore() const;   // to the player, by other requests
    bool cameBack(Money) const;  // tables that he has left have given him this amount of late

private:
    struct Kept {
        standin::Call call;
        standin::Clock::Time until;
        Money charged;
        bool forGood, garbled = false, answered = false;
    };
    standin::Script scriptFor(const standin::Call&);
    standin::Script nonsense(const standin::Call&);

    World& world;
    mutable std::mutex mutex;
    std::set<std::string> lost;            // requests whose first answer was lost
    std::set<std::string> idle;            // actions that once moved nothing: perhaps they don't know how to win
    std::set<std::string> garbled, tried;  // actions that were silenced for good, and for a while
    bool nextHasBalance = false;           // the next answer that can't be read tells the balance
    std::optional<Kept> kept;
};
