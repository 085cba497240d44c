// The bets that a player writes down for 4D draws, and their cost. Amounts are in hundredths, even if the brand shows
// no hundredths elsewhere.
#pragma once

#include "client/Json.h"

#include <array>
#include <vector>

namespace fourd {

std::string moneyDisplay(Money, bool forInput = false);  // "123.45"; for an input, 0 gives an empty text
std::optional<Money> stringToMoney(std::string_view);    // empty if the text is no amount; an empty text is 0

int permutations(std::string_view number);  // how many different orders the digits have

inline constexpr std::array<const char*, 3> stakeKinds{"B", "S", "SA"};

struct Slip {
    struct Line {
        std::string number;
        bool permute = false;
        std::array<Money, stakeKinds.size()> stakes{};

        Money cost() const;  // for one draw
    };
    std::vector<Line> lines;
    std::vector<std::string> providers, dates;

    Money costOf(const Line&) const;
    Money cost() const;
    Json betstakes() const;
};

}  // namespace fourd
