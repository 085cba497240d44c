// What an action works with. Only one action runs at a time.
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
    multiplayer::GameServer& games;
    Random& random;
    Ports ports;
    Clock::Time now;
    std::string outcome{};  // what a script wants of this draw; mostly empty
    std::uint64_t seed = 1;
    std::time_t started = 0;  // the calendar's time when `now` was 0
    std::string account{};    // the player's, from which bets are taken and to which wins go; replies tell its balance
    std::string request{};    // the id of the request that is carried out; empty: none yet

    // Moves money, and books it under the request that is carried out.
    void move(std::string_view from, std::string_view to, Money amount, std::string_view reason) {
        ledger.move(from, to, amount, reason, request);
    }
};
}  // namespace standin
