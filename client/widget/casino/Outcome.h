// What the operator tells a table of any kind: when it opens, and in each round.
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
    std::vector<std::vector<std::string>> rounds;  // for each round its number, its faces, or the names of what won
    std::vector<Money> counts = {};                // of a road board, as its record names them

    std::string_view at(std::size_t round) const {
        return rounds[round].empty() ? std::string_view() : rounds[round].front();
    }
};

struct Opening {
    std::vector<Money> stakes;  // the values of the chips
    Money stake = 0;            // the chip at first
    Bets limits;
    std::optional<Bets> rebet;  // of an earlier visit
    Past history;
    Money minbet = 0;  // with less on his balance a player places no chip
    ShoeNews shoe;
    Money leastRest = 0;  // the least that a limit may leave of a chip
};

using AreaIds = std::set<std::string, std::less<>>;

struct Pocket {
    Money number = 0;
};

struct Throw {
    std::vector<std::string> faces;
    std::vector<double> angles = {};  // in degrees, where all players are to see them lie alike
};

struct Outcome {
    unsigned kind = nothing | nobody;
    Money win = 0, refund = 0;
    std::vector<std::string> winners;  // areas that light up
    AreaIds kept;                      // areas whose stakes aren't lost
    Bets staked, pays, refunds;        // by area: what the next REBET repeats, what is won, what is handed back
    int prize = 0;                     // the number of the item that is won; 0: none
    std::variant<Pocket, Hands, Throw> result;  // what the show reveals
    Past history;

    // At a shared table.
    struct {
        Money back = 0;  // won or refunded
        Bets staked, pays;
    } others;
    AreaIds halved;  // half of everybody's stake comes back

    bool wins(Name area) const { return std::ranges::find(winners, area) != winners.end(); }
};

}  // namespace tables
