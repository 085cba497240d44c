// Calculates where fish and shots are, from the time and the game server's messages alone. So everybody at a table sees
// the same.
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
    // How far the picture is turned clockwise. The fish in the picture looks to the right.
    double tilt;
    double facing;  // 1: to the right; -1: to the left; in between, the fish is turning around
};

// The number of a fish's way selects one of several courses, which can be mirrored, and one of `lanes` lanes beside
// each other. So the fish of a school swim side by side.
inline constexpr int lanes = 5;
int ways();
// Where a fish is `seconds` after its start. Returns nothing if the fish hasn't arrived yet, or is gone.
std::optional<Pose> poseOf(const Kind&, int way, double seconds);

// ---- Shots, which bounce off the sea's edges

inline constexpr int seats = 4;
// `shotSpeed` is in units a second. A shot starts `muzzle` units from the middle of the cannon.
inline constexpr double shotSpeed = 620, muzzle = 56;
// Seats are counted from 1, in this order: lower left, lower right, upper right, upper left.
Position cannonOf(int seat);

struct Flight {
    Position at;
    double angle;  // clockwise from the right
};
Flight flightOf(int seat, double angle, double seconds);
bool strikes(Position, const Kind&, const Pose&);

}  // namespace rules::fishing
