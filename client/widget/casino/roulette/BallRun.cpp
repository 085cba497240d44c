#include "client/widget/casino/roulette/BallRun.h"

#include "engine/motion/Ease.h"
#include "engine/motion/Random.h"
#include "engine/motion/Ticker.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <vector>

namespace tables {

namespace {

constexpr double tickSeconds = 1. / ticksPerSecond, top = -90;
constexpr double rimRadius = 270, spiralRadius = 225, longestSpiralSeconds = 6;
constexpr double fullSpeed = 2, calmSpeed = 0.7, friction = 0.02;  // `calmSpeed`: slow enough to read the numbers

struct Mark {  // a deflector or a wall on the wheel; its longer side points in the direction `turn`
    double turn, length, width;
};
constexpr int deflectors = 16;
constexpr double deflectorRadius = 232, wallRadius = 148;
constexpr double wallPlace = 0.5458;  // the distance from the middle of a pocket to its wall, as a share of a pocket

double radians(double degrees) { return degrees * std::numbers::pi / 180; }
Spot onCircle(double radius, double angle) {
    return {radius * std::cos(radians(angle)), radius * std::sin(radians(angle))};
}

// Whether the ball touches the mark. Both are treated as upright rectangles.
bool touches(Spot ball, double size, Spot at, const Mark& mark) {
    const double across = std::abs(std::cos(radians(mark.turn))), down = std::abs(std::sin(radians(mark.turn)));
    return std::abs(ball.x - at.x) < (size + across * mark.length + down * mark.width) / 2 &&
           std::abs(ball.y - at.y) < (size + down * mark.length + across * mark.width) / 2;
}

// ---- the hops between the rim and the pocket

struct Leg {
    double share;       // the share of the landing's time that this leg takes
    double radius;      // the ball's distance from the middle at the end of the leg, on a wheel where it rests at 150
    double aside = -1;  // in degrees beside the ball's way; -1: the same as on the leg before
    Ease ease = quadOut;
};

const std::vector<Leg> near{{0.55, 95, -1, sineIn}, {0.4, 153, 0, sineOut}, {0.075, 145, 0},
                            {0.05, 152, 0},         {0.03, 148, 0},         {0.01, 150, 0}};
const std::vector<Leg> middle{
    {0.4, 100, 10, sineIn}, {0.2, 170, 0, sineIn}, {0.2, 130, 0, sineIn}, {0.2, 150, 0, sineIn}};
const std::vector<Leg> far{{1. / 26, rimRadius, -1, sineIn}, {2. / 13, 110, -1, sineIn}, {2. / 13, 190, 10, sineIn},
                           {3. / 26, 125, 0, sineIn},        {2. / 13, 170, 0, sineIn},  {2. / 13, 133, 0, sineIn},
                           {3. / 13, 150, 0, sineIn}};

constexpr double middleFrom = -240, farFrom = -300;  // in degrees before the pocket

const std::vector<Leg>& legsOf(double offset) { return offset >= middleFrom ? near : offset >= farFrom ? middle : far; }

}  // namespace

Landing landingOf(const WheelSpec& wheel, std::size_t pocket, double ballOnRing) {
    const double gap = 360. / double(wheel.pockets.size());
    double offset = std::fmod(double(pocket) * gap - ballOnRing, 360);
    while (offset > -90) offset -= 360;
    while (offset <= -450) offset += 360;
    return {offset, std::abs(std::floor(offset / gap + 0.5)) * 0.045 + 0.5};
}

BallRun::BallRun(const WheelSpec& wheel)
    : wheel(wheel),
      gap(360. / double(wheel.pockets.size())),
      ballSize(wheel.ball.width * wheel.ballScale),
      ringSpeed(fullSpeed),
      wantedSpeed(fullSpeed) {}

void BallRun::pushRing() { wantedSpeed = fullSpeed; }

void BallRun::throwTo(int number) {
    pocket = std::size_t(std::ranges::find(wheel.pockets, number) - wheel.pockets.begin());
    state = State::onRim;
    angle = top;
    speed = settled = aside = bump = height = passed = 0;
    radius = rimRadius;
    topSpeed = 12 + randomUnit() * 3;
    gatherSeconds = 4.5 + randomUnit() * 1.5;
    spiralSeconds = 2 + randomUnit() * 3;
}

Spot BallRun::ball() const { return onCircle(radius, angle + settled + aside); }

BallRun::Events BallRun::tick() {
    Events events;
    passed += tickSeconds;
    if (state == State::onRim) {
        roll();
        if (overDeflector() || passed > gatherSeconds + longestSpiralSeconds) {
            state = State::dropping;
            landing = landingOf(wheel, pocket, angle - ringAngle - top);
            speedAtDrop = speed;
            radiusAtDrop = radius;
            passed = 0;
            events.hit = events.dropped = true;
        }
    } else if (thrown()) {
        settle();
        if (state == State::dropping && passed >= landing.seconds) {
            state = State::resting;
            wantedSpeed = calmSpeed;
            events.rested = true;
        }
    }

    const bool hops = state == State::dropping && overWall();
    if (hops != (bump > 0)) {
        bump = hops ? 5 + randomUnit() * 10 : 0;
        events.hit = true;
    }
    hop();
    turn();
    return events;
}

void BallRun::roll() {
    speed = topSpeed * sineOut(std::min(1., passed / gatherSeconds));
    const double inwards = std::clamp((passed - gatherSeconds) / spiralSeconds, 0., 1.);
    radius = std::lerp(rimRadius, spiralRadius, quadOut(inwards));
}

void BallRun::settle() {
    settled = std::lerp(-speedAtDrop, landing.offset, quadOut(std::min(1., passed / landing.seconds)));

    const double seconds = landing.seconds * (landing.offset < farFrom ? wheel.farShare : 1);
    double before = 0, from = radiusAtDrop, fromAside = 0;
    for (const Leg& leg : legsOf(landing.offset)) {
        const double time = leg.share * seconds;
        const double to = leg.radius + (leg.radius == rimRadius ? 0 : wheel.rest - 150);
        const double toAside = leg.aside < 0 ? fromAside : leg.aside;
        const double way = leg.ease(std::min(1., (passed - before) / time));
        radius = std::lerp(from, to, way);
        aside = std::lerp(fromAside, toAside, way);
        before += time;
        if (passed < before) return;
        from = to;
        fromAside = toAside;
    }
}

// Calculates the ball's height: it is highest over a wall, and low in the middle of a pocket.
void BallRun::hop() {
    const double pockets = (angle + settled + aside - top - ringAngle) / gap;
    const double fromMiddle = std::abs(pockets - std::round(pockets));
    height = std::lerp(height, bump * std::sin(fromMiddle * std::numbers::pi), 0.5);
}

void BallRun::turn() {
    ringSpeed += (wantedSpeed - ringSpeed) * friction;
    angle = std::fmod(angle + (state == State::onRim ? -speed : ringSpeed), 360);
    ringAngle = std::fmod(ringAngle + ringSpeed, 360);
}

// Whether the ball hits a deflector. Every second one lies across the ball's way.
bool BallRun::overDeflector() const {
    for (int i = 0; i < deflectors; ++i) {
        const double angle = i * 360. / deflectors;
        if (touches(ball(), ballSize, onCircle(deflectorRadius, angle), {angle + i % 2 * 90, 20, 4})) return true;
    }
    return false;
}

bool BallRun::overWall() const {
    for (std::size_t i = 0; i < wheel.pockets.size(); ++i) {
        const double angle = ringAngle + top + (double(i) + wallPlace) * gap;
        if (touches(ball(), ballSize, onCircle(wallRadius, angle), {angle, 33, 3})) return true;
    }
    return false;
}

}  // namespace tables
