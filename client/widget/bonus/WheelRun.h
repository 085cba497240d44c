// Calculates how the lucky wheel turns, tick by tick. The wheel speeds up, and turns at full speed until `aim` has
// set a sector and this sector is at the pointer. Then it comes to rest after two more turns. Angles are in degrees.
// At an angle of 24 * n the pointer stands on sector n.
#pragma once

#include <optional>

class WheelRun {
public:
    static constexpr double sectorAngle = 24;

    double angle() const { return angle_; }
    bool turning() const { return phase != Phase::rest; }

    void start();
    void aim(int sector) { target = sector * sectorAngle; }
    void stopAt(int sector);  // stops the wheel at once, with the pointer on the sector's middle
    void halt() { phase = Phase::rest; }
    void tick();

private:
    enum class Phase { rest, start, spinning, stopSpin };

    Phase phase = Phase::rest;
    double angle_ = 0, speed = 0;
    std::optional<double> target;
};
