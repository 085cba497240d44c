// An operator that carries out what moves the player's money, and then says nothing of it for 45 seconds: once for each
// action. Whoever asks again later, under its id, is told. Everything else is answered.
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
Moved movedBy(const standin::Ledger&, std::string_view request);  // from and to the player's accounts

std::vector<Money> balancesAfter(const standin::Ledger&, std::string_view request);  // of the wallets that it has moved

class Silence {
public:
    explicit Silence(World&);
    ~Silence();

    bool begins();  // the player has just asked for such a thing. Waits until that is clear
    void end();

    // Meanwhile.
    standin::Call call() const;
    bool told() const;
    Money chargedMore() const;   // to the player, by other requests
    bool cameBack(Money) const;  // that is what tables that he has left have given him of late

private:
    struct Kept {
        standin::Call call;
        standin::Clock::Time until;
        Money charged;
        bool told = false;
    };
    standin::Script scriptFor(const standin::Call&);

    World& world;
    mutable std::mutex mutex;
    std::set<std::string> lost;   // requests whose first answer was
    std::set<std::string> tried;  // actions
    std::set<std::string> idle;   // those that once moved nothing: perhaps they don't know how to win
    std::optional<Kept> kept;
};
