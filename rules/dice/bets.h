// The pays of bets at the dice tables. Sic bo and its variants use three dice, sedie four coins (1 is white, 2 is red),
// fan tan and belangkai one number from 1 to 4.
#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace rules::dice {

using Throw = std::vector<int>;  // the faces that were thrown, counted from 1

std::vector<Throw> allThrows(int pieces, int faces);  // all possible throws; each is equally likely

// A win pays `hundredths` / 100 for each `perStake` of the stake, and the stake is paid back in addition. Odds of 0 are
// a push: only the stake is paid back.
struct Odds {
    int hundredths = 0, perStake = 1;
    int commission = 0;  // the share of the win that the house keeps, in per cent

    std::int64_t winOn(std::int64_t stake) const;  // without the stake; rounded down
    std::string text() const;                      // without the commission, such as "30:1", "0.96:1" or "1:3"
};

// The odds that a bet on the area wins with this throw, or nothing if the bet loses.
std::optional<Odds> winningOdds(std::string_view area, const Throw&);

// All odds that the area can pay, the lowest first.
std::vector<Odds> oddsOf(std::string_view area, const std::vector<Throw>& throws);

// The faces at the end of the area's id: 2 and 4 for "two_dice_24". Faces with which a bet is only a push come last.
std::vector<int> facesOf(std::string_view area);
// For fan tan and belangkai: how many of the faces in the area's id win.
int winningFaces(std::string_view area);

}  // namespace rules::dice
