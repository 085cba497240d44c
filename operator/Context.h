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

struct Context {
    const Brand& brand;
    Ledger& ledger;
    Jackpots& jackpots;
    SharedTables& tables;
    multiplayer::GameServer& games;
    Random& random;
    std::uint16_t port;  // where the game server listens
    Clock::Time now;
    std::string outcome{};  // scripted for this draw; mostly empty
    std::uint64_t seed = 1;
    std::time_t started = 0;  // when `now` was 0
};
}  // namespace standin
