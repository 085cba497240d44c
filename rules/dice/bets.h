// What the bets of the dice tables pay. Three dice are sic bo and its sisters, four coins are sedie (1 is white, 2 is
// red), and one number of four is fan tan or belangkai.
#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace rules::dice {

using Throw = std::vector<int>;  // the faces that were thrown, counted from 1

std::vector<Throw> allThrows(int pieces, int faces);  // all are equally likely

// A win pays `hundredths` / 100 for each `forStake` of the stake, which comes back besides. Odds of 0 are a push.
struct Odds {
    int hundredths = 0, forStake = 1;
    int commission = 0;  // per cent of the win that the house keeps

    std::int64_t winOn(std::int64_t stake) const;  // parts of a unit stay with the house
    std::string text() const;                      // before the commission: "30:1", "0.96:1", "1:3"
};

// What the throw pays a bet on the area. Nothing: the stake is lost.
std::optional<Odds> payout(std::string_view area, const Throw&);

// All odds that the area may pay when it wins, the lowest first.
std::vector<Odds> oddsOf(std::string_view area, const std::vector<Throw>& throws);

// The faces that the area's id ends in: 2 and 4 for "two_dice_24". Those with which a bet is only a push stand last.
std::vector<int> facesOf(std::string_view area);
// How many of the faces in the area's id win, in fan tan and belangkai.
int winningFaces(std::string_view area);

}  // namespace rules::dice
