// The meters of the games' jackpots in a lobby. A game keeps its meter when it is listed again, so that no jackpot
// falls that nobody has won.
#pragma once

#include "client/widget/lobby/GameEntry.h"
#include "client/widget/lobby/RunningMeter.h"

#include <map>
#include <string>

class GameMeters {
public:
    // `seconds`: how long a jackpot that is new to the player counts up to its amount.
    explicit GameMeters(int seconds) : leadTicks(seconds * ticksPerSecond) {}

    // Passes the amount in the entry to the game's meter. Returns null if the game has no jackpot.
    RunningMeter* update(const GameEntry& entry) {
        if (!entry.active() || !entry.jackpot) return nullptr;
        const auto [found, isNew] = meters.try_emplace(entry.gameid, *entry.jackpot, step, leadTicks);
        if (!isNew) found->second.retarget(entry.jackpot);
        return &found->second;
    }
    void comeBack() {
        for (auto& [game, meter] : meters) meter.comeBack();
    }

private:
    static constexpr Money step = 2;

    const int leadTicks;
    std::map<std::string, RunningMeter> meters;  // by game
};
