// What the client can ask for. A module is one file in `modules/` that lists its actions: `slot.cpp`
// defines `Module slotModule()`.
#pragma once

#include "operator/Context.h"
#include "operator/Player.h"

#include <nlohmann/json.hpp>

#include <functional>
#include <string_view>
#include <vector>

namespace standin {
using Json = nlohmann::json;

struct Field {
    enum Type { text, whole, list, object };

    std::string_view name;
    Type type;
};

struct Action {
    std::string_view module, name;
    std::vector<Field> fields;  // what the request must bring besides `version`; checked before `run`

    // Gives the game's or lobby's part of the reply, or `refused`.
    std::function<Json(Player& player, const Json& fields, Context& context)> run;

    // If set, the action serves this game alone, and goes before one of the same name that serves all games.
    std::string_view game = {};
    std::string_view suffix = {};  // is added to `name` in the request
};

using Module = std::vector<Action>;

Json refused(std::string_view error);

// The error code for the first field that is missing or wrong; empty when all are there.
std::string_view faultIn(const Json& fields, const std::vector<Field>& expected);

// Ends what the player has left open: a double-up, of which he keeps what he holds, and a choice of free games.
void collect(Player& player, Context& context);
void playOpenChoice(Player& player, Context& context);

// Plays to its end what the player has left in the middle: rounds against a banker, and a hand of video poker.
void finishBankerRounds(Player& player, Context& context);
void finishPokerHand(Player& player, Context& context);
}  // namespace standin
