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
    std::uint16_t web, games;  // of the requests, packs and pages; of the game server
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
    std::string outcome{};  // scripted for this draw; mostly empty
    std::uint64_t seed = 1;
    std::time_t started = 0;  // when `now` was 0
    std::string account{};    // of the player: it pays, is paid, and is what the reply tells
    std::string request{};    // that is carried out; empty: none yet

    // Booked under that request.
    void move(std::string_view from, std::string_view to, Money amount, std::string_view reason) {
        ledger.move(from, to, amount, reason, request);
    }
};
}  // namespace standin
