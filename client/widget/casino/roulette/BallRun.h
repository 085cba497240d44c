// Calculates a roulette ball's way from the throw into the pocket that the server has chosen, and the turns of the ring
// beneath the ball, tick by tick. It draws nothing. Angles are in degrees, clockwise, with 0 at the right. Places count
// from the wheel's middle.
#pragma once

#include "engine/geometry.h"
#include "records/tables/TableSpec.h"

namespace tables {

// The ball's way after it has hit a deflector: backwards along the ring, for at least a quarter turn, into its pocket.
struct Landing {
    double offset;  // degrees
    double seconds;
};
Landing landingOf(const WheelSpec&, std::size_t pocket, double ballOnRing);  // in degrees from the first pocket

class BallRun {
public:
    explicit BallRun(const WheelSpec&);

    void push();  // brings the ring up to speed
    void throwTo(int number);

    struct Heard {
        bool hit = false, dropped = false, rested = false;  // `dropped`: the ball has left the rim
    };
    Heard tick();

    Angle ring() const { return Angle::degrees(ringAngle); }
    bool thrown() const { return state != State::waiting; }
    Spot ball() const;
    double lift() const { return height; }  // the height above the wheel, while the ball hops over walls

private:
    enum class State { waiting, onRim, dropping, resting };

    void roll();
    void settle();
    void hop();
    void turn();
    bool overDeflector() const;
    bool overWall() const;

    const WheelSpec& wheel;
    const double gap, ballSize;
    std::size_t pocket = 0;
    State state = State::waiting;
    double passed = 0;  // the seconds since the ball was thrown, or since it has begun to drop
    Landing landing{};

    double ringAngle = 0, ringSpeed, wantedSpeed;  // speeds in degrees per tick
    double angle = 0, speed = 0, radius = 0, bump = 0, height = 0;
    double settled = 0, aside = 0;                   // in degrees beside `angle`, which turns with the ring
    double topSpeed = 0, gathering = 0, spiral = 0;  // chosen at random for every throw
    double speedAtDrop = 0, radiusAtDrop = 0;
};

}  // namespace tables
