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
    std::vector<Field> fields;  // must come with it, besides `version`; checked before `run`

    // The reply's own part, or `refused`.
    std::function<Json(Player& player, const Json& fields, Context& context)> run;

    std::string_view game = {};    // serves only this one, and comes before an action of its name that serves all
    std::string_view suffix = {};  // follows the name
};

using Module = std::vector<Action>;

Json refused(std::string_view error);

// The error code for the first field that is missing or wrong; empty when all are there.
std::string_view faultIn(const Json& fields, const std::vector<Field>& expected);

// Ends what the player has left open: a double-up, of which he keeps what he holds, and a choice of free games.
void collect(Player& player, Context& context);
void playOpenChoice(Player& player, Context& context);

// And what he has left in the middle: rounds against a banker, and a hand of video poker.
void finishBankerRounds(Player& player, Context& context);
void finishPokerHand(Player& player, Context& context);
}  // namespace standin
