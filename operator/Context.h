// Everything that an action works with. Only one action runs at a time.
#pragma once

#include "operator/Clock.h"
#include "operator/Jackpots.h"
#include "operator/Ledger.h"
#include "operator/Random.h"
#include "records/Brand.h"

#include <cstdint>
#include <ctime>
#include <string>

namespace standin {
struct SharedTables;
namespace multiplayer {
class GameServer;
}

struct Ports {
    // `web` is for requests, packs and pages, `games` for the game server.
    std::uint16_t web, games;
};

struct Context {
    const Brand& brand;
    Ledger& ledger;
    Jackpots& jackpots;
    SharedTables& tables;
    multiplayer::GameServer& gameServer;
    Random& random;
    Ports ports;
    Clock::Time now;
    std::string outcome{};  // the outcome that a test demands; usually empty
    std::uint64_t seed = 1;
    std::time_t started = 0;  // the date and time when `now` was 0
    // The player's account that this request uses. It pays bets and gets wins, and the reply contains its balance.
    std::string account{};
    // The id of the present request; still empty while the `House` pays what earlier requests have left open.
    std::string request{};

    // Moves money, and records the present request's id with it.
    void move(std::string_view from, std::string_view to, Money amount, std::string_view reason) {
        ledger.move(from, to, amount, reason, request);
    }
};
}  // namespace standin
