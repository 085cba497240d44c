// The server's reply to a request of a promotion: the player's tokens, the list of winners, and the result of a round.
// Fields that the reply lacks are empty.
#pragma once

#include "client/Fields.h"

struct BonusReply {
    explicit BonusReply(const Json& reply, std::string_view token = {});

    std::string status = {};
    bool accepted() const { return status == "ok"; }
    Balance balance = {};
    std::optional<std::int64_t> tokens = {};
    std::vector<std::vector<std::string>> winners = {};  // for each winner a name and a prize
    std::vector<std::string> arrangement = {};           // what each sector of a wheel holds
    bool treasureBox = false;                            // a treasure box waits for the player

    // The result of a round.
    std::optional<Money> prize = {};
    std::string type = {};
    int sector = 0;                  // the sector on which the wheel stops, from 1
    std::vector<Money> others = {};  // what the other chests held
};
