// Where fish swim and shots fly. All of it follows from what was announced and the time, so that everybody at a table
// sees the same.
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
    Position at;    // the middle of its body
    double tilt;    // clockwise, of the picture that looks to the right
    double facing;  // 1 to the right, -1 to the left; between those it is turning about
};

// Each way is one of some courses, mirrored or not, in one of some lanes: those of a school swim side by side.
inline constexpr int lanes = 5;
int ways();
std::optional<Pose> poseOf(const Kind&, int way, double seconds);  // since it set out; none: it isn't there, or gone

// ---- shots. They bounce off the sea's edges.

inline constexpr int seats = 4;
inline constexpr double shotSpeed = 620, muzzle = 56;  // units a second; from the cannon's middle
Position cannonOf(int seat);                           // from 1: below left, below right, above right, above left

struct Flight {
    Position at;
    double angle;  // clockwise from the right
};
Flight flightOf(int seat, double angle, double seconds);
bool strikes(Position, const Kind&, const Pose&);

}  // namespace rules::fishing
