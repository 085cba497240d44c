// Looks at all jackpots in a lobby in every tick. None may fall, since in the tour nobody wins one: players would take
// the meters for a fake.
#pragma once

#include "tour/LobbyJudge.h"

#include <map>
#include <string>

class JackpotWatch {
public:
    explicit JackpotWatch(const Visit&);
    ~JackpotWatch() { world.afterTick = {}; }
    JackpotWatch(const JackpotWatch&) = delete;

private:
    void look();  // throws if a jackpot has fallen
    template <class Game>
    void lookAtTiles();
    void compare(const std::string& game, const std::string& shown);

    World& world;
    const LobbyJudge judge;
    std::map<std::string, Money> seen;  // the latest amounts, by game; "" for the lobby's own jackpot
};
