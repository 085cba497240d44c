// A lottery company, its draws, and the draws on which it still takes bets.
#pragma once

#include "client/Fields.h"

#include <set>
#include <span>
#include <vector>

namespace fourd {

struct Result {
    std::string date, first, second, third;
    std::vector<std::string> special, consolation;

    void read(const Fields&);
};

struct Provider {
    std::string brand, name;
    bool placebet = false;
    std::string nomorebet = {};        // "19:00:00", in the device's zone
    std::set<std::string> dates = {};  // of its draws: "2027-01-06"
    Result result = {};                // of the latest draw

    void read(const Fields&);  // all but the dates

    // A draw takes place that day, and still takes bets.
    bool open(const std::string& date, std::int64_t serverTime) const;
};

// Why bets on these dates aren't possible: the first reason, or with `all` one for each date.
std::vector<std::string> checkDates(const Provider&, std::span<const std::string> dates, std::int64_t serverTime,
                                    bool all = false);

}  // namespace fourd
