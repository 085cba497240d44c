// Calculates the way of a roulette ball from the throw into the pocket that the server has chosen, and how the numbered
// ring turns beneath it, tick by tick. It draws nothing. Angles are in degrees, clockwise, with 0 at the right. Places
// are relative to the middle of the wheel.
#pragma once

#include "engine/geometry.h"
#include "records/tables/TableSpec.h"

namespace tables {

// The last part of the ball's way, after it has hit a deflector: backwards along the ring, for at least a quarter turn,
// into the pocket.
struct Landing {
    double offset;  // degrees
    double seconds;
};
// `ballOnRing`: where the ball is, in degrees from the ring's first pocket.
Landing landingOf(const WheelSpec&, std::size_t pocket, double ballOnRing);

class BallRun {
public:
    explicit BallRun(const WheelSpec&);

    void pushRing();  // the dealer pushes the ring to its full speed
    void throwTo(int number);

    struct Events {
        // `hit`: the ball knocks against a deflector or a wall; `dropped`: it has left the rim; `rested`: it lies in
        // its pocket.
        bool hit = false, dropped = false, rested = false;
    };
    Events tick();

    Angle ring() const { return Angle::degrees(ringAngle); }
    bool thrown() const { return state != State::waiting; }
    Spot ball() const;
    double lift() const { return height; }  // how high the ball is above the wheel, when it hops over walls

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
    double passed = 0;  // the seconds since the throw or, once the ball drops, since it began to drop
    Landing landing{};

    double ringAngle = 0, ringSpeed, wantedSpeed;  // speeds in degrees per tick
    double angle = 0, speed = 0, radius = 0, bump = 0, height = 0;
    double settled = 0, aside = 0;  // in degrees, relative to `angle`, which turns with the ring
    double topSpeed = 0, gatherSeconds = 0, spiralSeconds = 0;  // chosen at random for every throw
    double speedAtDrop = 0, radiusAtDrop = 0;
};

}  // namespace tables
