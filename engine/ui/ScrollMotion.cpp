#include "engine/ui/ScrollMotion.h"

#include <algorithm>
#include <cmath>

namespace {
constexpr double friction = 0.95;  // the share of a glide's speed that remains after a tick
constexpr double spring = 0.2;     // how strongly the position is pulled to its goal
constexpr double flick = 2;        // the least speed of a swipe that turns the page
constexpr double rest = 0.25;      // slower and nearer to the goal than this, the motion ends
}  // namespace

double ScrollMotion::clamped(double position) const { return std::clamp(position, 0., limits_.reach); }
double ScrollMotion::position() const { return clamped(at); }

void ScrollMotion::limits(const Limits& limits) {
    if (limits == limits_) return;
    limits_ = limits;
    if (mode == resting) at = clamped(at);
    if (goal) goal = clamped(*goal);
}

int ScrollMotion::pages() const {
    return limits_.page > 0 ? std::max(0, int(std::ceil(limits_.reach / limits_.page - 1e-6))) + 1 : 1;
}

double ScrollMotion::placeOf(int page) const { return clamped(page * limits_.page); }

int ScrollMotion::nearest(double position) const {
    const int last = pages() - 1;
    if (last == 0) return 0;
    const int before = std::clamp(int(position / limits_.page), 0, last - 1);  // the last page may be shorter
    return position - placeOf(before) < placeOf(before + 1) - position ? before : before + 1;
}

void ScrollMotion::jumpTo(double position) {
    at = clamped(position);
    mode = resting;
    goal.reset();
}

void ScrollMotion::moveTo(double to, int ticks) {
    jumpTo(position());
    mode = movingTo;
    goal = clamped(to);
    ticksLeft = std::max(1, ticks);
}

bool ScrollMotion::hold() {
    const bool stopped = mode == gliding && std::abs(speed) > 1;
    mode = held;
    speed = 0;
    startPage = page();
    return stopped;
}

void ScrollMotion::drag(double by) {
    mode = held;
    goal.reset();
    at += at < 0 || at > limits_.reach ? by / 2 : by;
    if (!limits_.elastic) at = clamped(at);
}

void ScrollMotion::springTo(double to) {
    mode = springing;
    goal = to;
    // With a higher speed, the position would swing past its goal.
    const double distance = to - at, fastest = spring * std::abs(distance);
    if (speed * distance > 0) speed = std::clamp(speed, -fastest, fastest);
}

// A swipe leads to the page where the glide would end, but no further than one window, or one page if that is longer,
// from its start. A quick swipe leads at least to the next page.
double ScrollMotion::pageFor(double speed) const {
    const int most = std::max(1, int(limits_.window / limits_.page + 1e-6));
    int page = nearest(clamped(at + speed / (1 - friction)));
    if (std::abs(speed) > flick && page == startPage) page += speed > 0 ? 1 : -1;
    return placeOf(std::clamp(page, startPage - most, startPage + most));
}

void ScrollMotion::release(double speed) {
    this->speed = speed;
    if (goal)
        springTo(*goal);
    else if (at != clamped(at))
        springTo(clamped(at));
    else if (limits_.stopsAtPages && limits_.page > 0)
        springTo(pageFor(speed));
    else
        mode = gliding;
}

bool ScrollMotion::step() {
    if (mode == gliding) {
        at += speed;
        speed *= friction;
        if (at != clamped(at) && limits_.elastic)
            springTo(clamped(at));
        else if (at != clamped(at) || std::abs(speed) < rest)
            jumpTo(at);
    } else if (mode == movingTo) {
        // The motion becomes slower and slower: the remaining way is proportional to the square of the remaining time.
        const double share = double(ticksLeft - 1) / ticksLeft;
        at = clamped(*goal + (at - *goal) * share * share);
        if (--ticksLeft == 0) jumpTo(*goal);
    } else if (mode == springing) {
        // A damped spring: `from` is the distance to the goal.
        const double from = at - *goal, turn = speed + spring * from, left = std::exp(-spring);
        at = *goal + (from + turn) * left;
        speed = (speed - spring * turn) * left;
        if (!limits_.elastic) at = clamped(at);
        if (std::abs(at - *goal) < rest && std::abs(speed) < rest) jumpTo(*goal);
    }
    return moving();
}
