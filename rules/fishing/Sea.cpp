/*
 * Computes where fish and shots are at a given time, and whether a shot hits. No state is kept
 * between calls: a fish's pose follows from its kind, way and age, and a shot's flight from its
 * seat, angle and age. For a fish, the age gives the distance swum, which is looked up on a course
 * of evenly spaced marks, then mirrored and shifted to a lane. A shot flies straight on, and its
 * path is folded back into the sea. Then strikes compares the two.
 */
#include "rules/fishing/Sea.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

namespace rules::fishing {

namespace {

double distance(Position a, Position b) { return std::hypot(a.x - b.x, a.y - b.y); }

// A smooth line through some points, divided into equal steps.
class Course {
public:
    static constexpr double step = 8;

    Course(std::initializer_list<Position> points) {
        const std::vector<Position> through(points);
        // The curve needs a neighbour on both sides of each piece, so the end points stand in for
        // those that don't exist.
        const auto point = [&](std::ptrdiff_t i) {
            return through[std::size_t(std::clamp<std::ptrdiff_t>(i, 0, std::ssize(through) - 1))];
        };
        marks.push_back(through.front());
        for (std::ptrdiff_t i = 0; i + 1 < std::ssize(through); ++i)
            for (double t = 0; t < 1; t += 1. / 512)
                add(between(point(i - 1), point(i), point(i + 1), point(i + 2), t));
    }

    double length() const { return step * double(marks.size() - 1); }
    Position at(double travelled) const {
        // Stays short of the last mark, so that the next one exists: with 100 marks, the place is
        // at most 98.999, between marks 98 and 99. Places before the start, such as a new fish's
        // tail, become the first mark.
        const double place = std::clamp(travelled / step, 0., double(marks.size()) - 1.001);
        const Position &from = marks[std::size_t(place)], &to = marks[std::size_t(place) + 1];
        const double share = place - std::floor(place);
        return {from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share};
    }

private:
    // A Catmull-Rom spline: it gives `from` at t = 0 and `to` at t = 1. The slope at each point is
    // half the difference of its neighbours, so that pieces join without a kink.
    static double between(double before, double from, double to, double after, double t) {
        return from + t / 2 *
                          (to - before +
                           t * (2 * before - 5 * from + 4 * to - after + t * (3 * (from - to) + after - before)));
    }
    static Position between(Position before, Position from, Position to, Position after, double t) {
        return {between(before.x, from.x, to.x, after.x, t), between(before.y, from.y, to.y, after.y, t)};
    }
    void add(Position spot) {
        // Keeps a sample only once it is a full step from the last mark. This makes speed along
        // the course even, however far apart the given points are.
        if (distance(marks.back(), spot) >= step) marks.push_back(spot);
    }

    std::vector<Position> marks;
};

// The lines along which fish swim. They begin and end so far outside of the sea that even the largest fish can't be
// seen there.
const std::vector<Course>& courses() {
    static const std::vector<Course> all{
        {{-150, 200}, {150, 240}, {480, 180}, {800, 260}, {1110, 210}},
        {{-150, 500}, {200, 430}, {500, 320}, {780, 220}, {1110, 110}},
        {{-150, 130}, {180, 200}, {420, 380}, {700, 430}, {1110, 330}},
        {{-150, 330}, {160, 190}, {400, 320}, {620, 460}, {860, 330}, {1110, 250}},
        {{-150, 180}, {260, 170}, {620, 200}, {750, 310}, {620, 430}, {260, 460}, {-150, 420}},
        {{-150, 420}, {300, 450}, {570, 380}, {560, 230}, {420, 180}, {330, 280}, {500, 400}, {800, 390}, {1110, 320}},
        {{180, 790}, {230, 560}, {380, 400}, {620, 310}, {900, 270}, {1110, 300}},
    };
    return all;
}

// The position of a shot that flies back and forth between 0 and `length`, after the distance `travelled`. Sets
// `forward` to whether the shot now flies away from 0.
double folded(double travelled, double length, bool& forward) {
    // Rounding down also brings negative distances into one round trip: with a length of 100, -30
    // becomes 170 and is folded to 30.
    const double round = travelled - 2 * length * std::floor(travelled / (2 * length));
    forward = round <= length;
    return forward ? round : 2 * length - round;
}

}  // namespace

int ways() { return int(courses().size()) * 4 * lanes; }

std::optional<Pose> poseOf(const Kind& kind, int way, double seconds) {
    constexpr double nose = 24, laneWidth = 26, steepest = 0.6, thinnest = 0.45;
    // The way is read as lane + lanes * (mirroring + 4 * course), which is why ways multiplies
    // these three counts.
    const auto mirrored = way / lanes % 4;
    const Course& course = courses()[std::size_t(way / lanes / 4) % courses().size()];
    // Makes the speed vary as 1 - surge * cos, without changing the distance over a whole second.
    // The squid, with 0.8, swims at 0.2 to 1.8 times its speed.
    const double thrust = kind.surge * std::sin(2 * std::numbers::pi * seconds) / (2 * std::numbers::pi);
    const double swum = kind.speed * (seconds - thrust);
    if (seconds < 0 || swum >= course.length()) return std::nullopt;

    const auto seen = [&](Position spot) {
        if (mirrored & 1) spot.x = seaWidth - spot.x;
        if (mirrored & 2) spot.y = seaHeight - spot.y;
        // Shifted after mirroring, so a lane lies to the same side on all mirrored courses.
        return Position{spot.x, spot.y + (way % lanes - lanes / 2) * laneWidth};
    };
    const Position at = seen(course.at(swum));
    if (kind.upright) return Pose{at, 0, 1};
    const Position tail = seen(course.at(swum - nose)), head = seen(course.at(swum + nose));
    // At least 1, so that the divisions below work even where head and tail meet in a turn. It is
    // never less than their distance, which keeps the argument of asin within -1 and 1.
    const double length = std::max(1., distance(tail, head));
    const double ahead = (head.x - tail.x) / length, facing = std::clamp(1.6 * ahead, -1., 1.);
    // The facing is negative when the fish swims to the left, which reverses the tilt for the
    // turned picture. It passes through 0 in a turn, so the tilt fades out and doesn't jump.
    return Pose{at, std::clamp(std::asin((head.y - tail.y) / length), -steepest, steepest) * facing,
                std::copysign(std::max(thinnest, std::abs(facing)), facing)};
}

Position cannonOf(int seat) {
    constexpr double fromSide = 300, fromEdge = 34;
    // Seats 1 to 4 go from the lower left to the lower right, the upper right and the upper left.
    const bool right = seat == 2 || seat == 3, above = seat > 2;
    return {right ? seaWidth - fromSide : fromSide, above ? fromEdge : seaHeight - fromEdge};
}

Flight flightOf(int seat, double angle, double seconds) {
    const double flown = muzzle + shotSpeed * seconds, dx = std::cos(angle), dy = std::sin(angle);
    const Position from = cannonOf(seat);
    bool right, down;
    const Position at{folded(from.x + dx * flown, seaWidth, right), folded(from.y + dy * flown, seaHeight, down)};
    // Each flag tells whether the direction on its axis is still the original one. After an odd
    // number of bounces it is false, and the sign changes.
    return {at, std::atan2(down ? dy : -dy, right ? dx : -dx)};
}

bool strikes(Position spot, const Kind& kind, const Pose& pose) {
    const double dx = spot.x - pose.at.x, dy = spot.y - pose.at.y;
    // Turns the offset into the fish's own axes, along and across its body. The hit area is an
    // ellipse, narrowed by the facing: a level minnow of 48 by 16 is hit up to 24 units along and
    // 8 across, or 12 along at a facing of 0.5.
    const double along = dx * std::cos(pose.tilt) + dy * std::sin(pose.tilt);
    const double across = dy * std::cos(pose.tilt) - dx * std::sin(pose.tilt);
    return std::hypot(2 * along / (kind.length * std::abs(pose.facing)), 2 * across / kind.height) <= 1;
}

}  // namespace rules::fishing
