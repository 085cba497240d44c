// Where fish swim and shots fly. All of it follows from the time and from what the game server has announced, so that
// everybody at a table sees the same.
#pragma once

#include "rules/fishing/Kind.h"

#include <optional>

namespace rules::fishing {

struct Position {
    double x, y;
};

inline constexpr double seaWidth = 960, seaHeight = 640;

// ---- fish

struct Pose {
    Position at;  // the middle of the fish's body
    // How far the picture, which looks to the right, is turned clockwise.
    double tilt;
    double facing;  // 1: to the right, -1: to the left; between those it is turning about
};

// A fish's way is one of some courses, mirrored or not, in one of `lanes` lanes: the fish of a school swim side by
// side.
inline constexpr int lanes = 5;
int ways();
// Where a fish is `seconds` after it set out; nothing: it isn't there yet, or is gone.
std::optional<Pose> poseOf(const Kind&, int way, double seconds);

// ---- Shots, which bounce off the sea's edges

inline constexpr int seats = 4;
// The speed is in units a second; a shot begins `muzzle` units from the cannon's middle.
inline constexpr double shotSpeed = 620, muzzle = 56;
// Seats count from 1: below left, below right, above right, above left.
Position cannonOf(int seat);

struct Flight {
    Position at;
    double angle;  // clockwise from the right
};
Flight flightOf(int seat, double angle, double seconds);
bool strikes(Position, const Kind&, const Pose&);

}  // namespace rules::fishing
