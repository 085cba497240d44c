// Jackpots that grow with time, as if many people were playing.
#pragma once

#include "operator/Clock.h"
#include "records/Money.h"

#include <map>
#include <string>
#include <string_view>

namespace standin {
struct JackpotSize {
    Money start, perMinute;
};

constexpr JackpotSize grandJackpot{1'500'000, 7'200}, majorJackpot{180'000, 130}, minorJackpot{24'000, 45},
    miniJackpot{4'000, 12};

// The jackpots that lobbies show, larger than those of games. Between two polls, a lobby counts them up by itself. The
// amounts grow as fast as it counts, so that its counter never has to wait.
constexpr JackpotSize lobbyJackpot{3'000'000, 72'000}, tabbedLobbyJackpot{3'000'000, 19'800};

class Jackpots {
public:
    Money amount(std::string_view name, JackpotSize size, Clock::Time now) const;
    void restart(std::string_view name, Clock::Time now);  // called when somebody has won it

private:
    std::map<std::string, Clock::Time, std::less<>> started_;
};
}  // namespace standin
