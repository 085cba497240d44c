// A server that carries out calls which move the player's money, but hides their results, at most twice for each
// action. One time the client never gets a reply that it can read, however often it repeats the call; some actions are
// spared this. The other time the client gets no reply for 45 seconds, then in games a reply that can't be read, and
// then the true one. Of all other calls, at most the first reply is lost.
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

// The balances of the wallets whose money the request has moved.
std::vector<Money> balancesAfter(const standin::Ledger&, std::string_view request);

class HiddenResults {
public:
    explicit HiddenResults(World&);
    ~HiddenResults();

    bool begins();  // True if the player has just made a call whose result is hidden. Waits until this is certain.
    void end();

    // These may be called between `begins` and `end`.
    standin::Call call() const;
    bool forGood() const;       // whether the result of the call can never be read
    bool answered() const;      // the client has got the true reply or, if `forGood`, the second one that can't be read
    Money chargedMore() const;  // what other requests have taken from the player
    bool cameBack(Money) const;  // whether this amount has just come back from tables that the player has left

private:
    struct Kept {
        standin::Call call;
        standin::Clock::Time until;
        Money charged;
        bool forGood, garbled = false, answered = false;
    };
    standin::Script scriptFor(const standin::Call&);
    standin::Script unreadableReply(const standin::Call&);

    World& world;
    mutable std::mutex mutex;
    std::set<std::string> lost;  // requests whose first reply was lost
    // Actions that have moved no money, perhaps because they can't be scripted to win.
    std::set<std::string> withoutMoney;
    std::set<std::string> hidden, delayed;  // actions whose result was hidden for good, or only came late
    bool nextHasBalance = false;            // the next reply that can't be read has the balance
    std::optional<Kept> kept;
};
