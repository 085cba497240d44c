// What the server tells a lobby: by the first reply, and by every poll after it.
#pragma once

#include "client/widget/lobby/GameEntry.h"

struct LobbyNews {
    explicit LobbyNews(const Json& reply);

    bool accepted;
    std::string action = {};  // which request it answers
    Balance balance = {};
    std::string notice = {};
    std::string bareNotice() const;  // without the blanks, bars and quotes at its ends
    struct {
        std::string type = {};  // empty: nothing was credited
        Money amount = 0;
    } credited = {};

    std::optional<std::vector<GameEntry>> lists = {};
    std::optional<GameEntry> game = {};  // the game that is open
    std::optional<Money> jackpot = {};
    std::optional<Money> tilesJackpot = {};  // in a lobby of tiles
    std::vector<std::string> market = {};    // promotions that run
    bool treasureBox = false;

    // Only the first reply tells these.
    std::string username = {};
    std::optional<std::string> pattern = {};  // that a new password must match
    bool multiwallet = false;
    std::vector<std::string> wallets = {};
    std::optional<std::vector<std::string>> banners = {};  // addresses of pictures
};
