// A game in the list that the server sends to a lobby.
#pragma once

#include "client/Fields.h"

struct GameEntry {
    std::string gameid = {}, status = {}, type = {}, category = {};
    int multiplier = 0;
    int onlineUsers = 0;
    std::optional<std::int64_t> onlineBefore = {};  // the value of `onlineUsers` a while ago
    std::optional<Money> jackpot = {};              // a jackpot that grows with every bet
    bool isNew = false, feature = false;
    std::int64_t seq = 0;  // the game's place in the list

    bool active() const { return status == "active"; }
    void read(const Fields& fields) {
        fields("gameid", gameid)("status", status)("type", type)("category", category)("multiplier", multiplier);
        fields["onlineuser"]("current", onlineUsers)("previous", onlineBefore);
        fields["progjp"].amount("b", jackpot);
        fields("new", isNew)("feature", feature)("seq", seq);
    }
};
