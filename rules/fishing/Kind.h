// The kinds of fish in the fishing game: what each pays, how large it is and how it moves.
#pragma once

#include <span>
#include <string_view>

namespace rules::fishing {

struct Kind {
    std::string_view name;
    int multiple;           // catching the fish pays this many times the cost of the shot
    double length, height;  // of its body, in units of the sea
    double speed;           // in units a second
    int frequency;          // how often the fish comes, relative to the other kinds
    int school = 1;         // the most fish that come together
    // How unevenly the fish swims: with 0 it glides, and near 1 it moves in thrusts, one a second.
    double surge = 0;
    bool upright = false;  // the picture never tilts or turns around
};

std::span<const Kind> kinds();  // from the smallest prize to the largest

// Every kind of fish pays back this share of the cost of all shots at it.
inline constexpr double returnedShare = 0.96;
constexpr double chanceOf(const Kind& kind) { return returnedShare / kind.multiple; }

inline constexpr int mostPower = 10;      // the most stakes that a shot may cost
inline constexpr int shotsPerSecond = 5;  // a cannon can't fire faster
inline constexpr int mostInFlight = 20;   // the most shots of a cannon that may be on their way at once

}  // namespace rules::fishing
