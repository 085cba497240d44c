// A lottery company, its draws, and the draws on which it still takes bets.
#pragma once

#include "client/Fields.h"

#include <set>
#include <span>
#include <vector>

namespace fourd {

// Puts "2027-1-6" before "2027-1-10".
struct Earlier {
    bool operator()(const std::string& one, const std::string& other) const;
};

struct Result {
    std::string date, first, second, third;
    std::vector<std::string> special, consolation;

    void read(const Fields&);
};

struct Provider {
    std::string brand, name;
    bool placebet = false;
    std::string nomorebet = {};        // "19:00:00", in the device's zone
    std::set<std::string> dates = {};  // of the provider's draws: "2027-01-06"
    Result result = {};                // the result of the latest draw

    void read(const Fields&);  // all but the dates

    // Whether there is a draw on this day that still takes bets.
    bool takesBetsOn(const std::string& date, std::int64_t serverTime) const;
};

// Returns why bets on these dates aren't possible: only the first reason, or with `all` a reason for each such date.
std::vector<std::string> reasonsAgainstBets(const Provider&, std::span<const std::string> dates,
                                            std::int64_t serverTime, bool all = false);

}  // namespace fourd
