// The fish of the sunken hall: what each pays, how large it is and how it moves.
#pragma once

#include <span>
#include <string_view>

namespace rules::fishing {

struct Kind {
    std::string_view name;
    int multiple;           // of the shot that catches it
    double length, height;  // of its body, in units
    double speed;           // units a second
    int often;              // against the others
    int school = 1;         // so many come together, at most
    double surge = 0;       // 0 glides, near 1 it moves in thrusts, one a second
    bool upright = false;   // it never tilts or turns about
};

std::span<const Kind> kinds();  // from the smallest prize to the largest

// Every kind gives back the same share of what is shot at it.
inline constexpr double returned = 0.96;
constexpr double chanceOf(const Kind& kind) { return returned / kind.multiple; }

inline constexpr int mostPower = 10;      // stakes that a shot may cost
inline constexpr int shotsPerSecond = 5;  // of a cannon
inline constexpr int mostInFlight = 20;   // of its shots at once

}  // namespace rules::fishing
