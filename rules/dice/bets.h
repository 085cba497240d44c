// What the bets of the dice tables pay. Three dice are sic bo and its sisters, four coins are sedie (1 is white, 2 is
// red), and one number of four is fan tan or belangkai.
#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace rules::dice {

using Throw = std::vector<int>;  // the faces, from 1

std::vector<Throw> allThrows(int pieces, int faces);  // each as likely as the others

// So much for so much, beyond the stake that comes back. Nothing for it is a push.
struct Odds {
    int hundredths = 0, forStake = 1;
    int commission = 0;  // per cent of the win

    std::int64_t winOn(std::int64_t stake) const;  // parts of a unit stay with the house
    std::string text() const;                      // "30:1", "0.96:1", "1:3"; before the commission
};

// Nothing: the stake is lost.
std::optional<Odds> payout(std::string_view area, const Throw&);

// What the area may pay when it wins, the least first.
std::vector<Odds> oddsOf(std::string_view area, const std::vector<Throw>& throws);

// The faces that an area's id ends in: 2 and 4 for "two_dice_24". Those that only push stand last.
std::vector<int> facesOf(std::string_view area);
int winningFaces(std::string_view area);  // how many of them win, in fan tan and belangkai

}  // namespace rules::dice
