// The server's data for a betting table: when the table opens, and about each round.
#pragma once

#include "client/Json.h"
#include "client/widget/casino/cards/Hands.h"
#include "records/tables/TableSpec.h"

#include <algorithm>
#include <optional>
#include <set>
#include <variant>

namespace tables {

struct Past {                                      // the latest results, the newest first
    std::vector<std::vector<std::string>> rounds;  // for each round its number, its faces, or the names of the winners
    std::vector<Money> counts = {};                // the counters of a road board, in the order of its record

    std::string_view at(std::size_t round) const {
        return rounds[round].empty() ? std::string_view() : rounds[round].front();
    }
};

struct Opening {
    std::vector<Money> stakes;  // the values of the chips
    Money stake = 0;            // the value of the chip that is chosen at first
    Bets limits;
    std::optional<Bets> rebet;  // the bets of an earlier visit
    Past history;
    Money minbet = 0;  // the balance that a player needs to place a chip
    ShoeNews shoe;
    Money leastRest = 0;  // if a limit cuts a chip, the least that must be left of the chip's value
};

using AreaIds = std::set<std::string, std::less<>>;

struct Pocket {
    Money number = 0;
};

struct Throw {
    std::vector<std::string> faces;
    std::vector<double> angles = {};  // in degrees; only where all players see the pieces lie alike
};

struct Outcome {
    unsigned kind = nothing | nobody;
    Money win = 0, refund = 0;
    std::vector<std::string> winners;           // the areas that light up
    AreaIds kept;                               // the areas whose bets aren't lost
    Bets staked, pays, refunds;                 // by area: what REBET will repeat, what is won, and what is returned
    int prize = 0;                              // the number of the item that is won; 0: none
    std::variant<Pocket, Hands, Throw> result;  // the result that the show reveals
    Past history;

    // At a shared table.
    struct {
        Money back = 0;  // the sum of what they win and get back
        Bets staked, pays;
    } others;
    AreaIds halved;  // the areas where all players get half of their bets back

    bool wins(Name area) const { return std::ranges::find(winners, area) != winners.end(); }
};

}  // namespace tables
