// The server's data for a betting table: `Setup` when the player enters, and `DrawResult` about each round.
#pragma once

#include "client/Json.h"
#include "client/widget/casino/cards/Hands.h"
#include "records/tables/TableSpec.h"

#include <algorithm>
#include <optional>
#include <set>
#include <variant>

namespace tables {

struct PastRounds {  // the latest results, with the newest first
    // For each round the winning number, the faces of the dice, or the names of the winners.
    std::vector<std::vector<std::string>> rounds;
    std::vector<std::int64_t> counts = {};  // the counters beside a road board, in the order of its record

    std::string_view at(std::size_t round) const {
        return rounds[round].empty() ? std::string_view() : rounds[round].front();
    }
};

struct Setup {
    Bets limits;
    std::optional<Bets> rebet;  // the bets of an earlier visit, which REBET repeats
    PastRounds history;
    Money minbet = 0;  // the balance that a player needs to place a chip
    ShoeNews shoe;
    Money leastRest = 0;  // if an area's limit cuts a chip, the least part of its value that may be placed
};

using AreaIds = std::set<std::string, std::less<>>;

struct Pocket {
    std::int64_t number = 0;
};

struct Throw {
    std::vector<std::string> faces;
    // In degrees, for each face; empty unless all players must see the pieces at the same angles.
    std::vector<double> angles = {};
};

struct DrawResult {
    unsigned kind = playerUnpaid | nobodyPaid;
    Money win = 0, refund = 0;
    std::vector<std::string> winners;  // the areas that have won, and light up
    AreaIds kept;                      // the areas whose bets aren't lost
    Bets staked, pays, refunds;        // by area: the bets that REBET repeats, the wins, and the bets that are returned
    int prize = 0;                     // the number of a prize other than money; 0: none
    Money jackpot = 0;                 // in money; the player sees it only in his balance, at the end of the round
    std::variant<Pocket, Hands, Throw> result;  // the result to reveal
    PastRounds history;

    // The sums of all other players at a shared table.
    struct {
        Money back = 0;  // all that they win and get back
        Bets staked, pays;
    } others;
    AreaIds halved;  // the areas where all players get half of their bets back

    bool wins(Name area) const { return std::ranges::find(winners, area) != winners.end(); }
};

}  // namespace tables
