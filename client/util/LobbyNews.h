// The server's news for a lobby, from its first reply and from each reply to a poll.
#pragma once

#include "client/widget/lobby/GameEntry.h"

struct LobbyNews {
    explicit LobbyNews(const Json& reply);

    bool accepted;
    std::string action = {};  // the request that the reply belongs to
    Balance balance = {};
    std::string notice = {};
    std::string bareNotice() const;  // without the blanks, bars and quotes at its ends
    struct {
        std::string type = {};  // empty: nothing was credited
        Money amount = 0;
    } credited = {};

    std::optional<std::vector<GameEntry>> games = {};
    std::optional<GameEntry> openGame = {};
    std::optional<Money> jackpot = {};
    std::optional<Money> tilesJackpot = {};    // the jackpot that `TileLobby` shows
    std::vector<std::string> promotions = {};  // the ids of the promotions that run
    bool treasureBox = false;

    // Only in the first reply.
    std::string username = {};
    std::optional<std::string> passwordPattern = {};
    bool multiwallet = false;
    std::vector<std::string> wallets = {};
    std::optional<std::vector<std::string>> banners = {};  // addresses of pictures
};
