// The actions that a client can request. Each module is a file in `modules/` that lists its actions: `slot.cpp` defines
// `Module slotModule()`.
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
    std::vector<Field> fields;  // the fields that a request needs besides `version`; checked before `run`

    // Returns the game's or lobby's part of the reply, or `refused`.
    std::function<Json(Player& player, const Json& fields, Context& context)> run;

    // If set, the action is only for this game, and replaces the action of the same name that is for all games.
    std::string_view game = {};
    std::string_view suffix = {};  // the request's action is `name` followed by this
};

using Module = std::vector<Action>;

Json refused(std::string_view error);

// The error code for the first field that is missing or of a wrong type; empty if there is none.
std::string_view faultIn(const Json& fields, const std::vector<Field>& expected);

// Both end something that the player has left open: `collect` pays out the present win of a double-up, and
// `playOpenChoice` plays free games that still wait for a choice.
void collect(Player& player, Context& context);
void playOpenChoice(Player& player, Context& context);

// Both play a round to its end after the player has left: a round against a banker, or a hand of video poker.
void finishBankerRounds(Player& player, Context& context);
void finishPokerHand(Player& player, Context& context);
}  // namespace standin
