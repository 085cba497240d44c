// How the lucky wheel turns, a tick at a time: up to full speed, on until `aim` has named the sector, then two whole
// turns to rest. Angles are degrees; sector p is under the pointer at 24 p.
#pragma once

#include <optional>

class WheelRun {
public:
    static constexpr double sectorAngle = 24;

    double angle() const { return angle_; }
    bool turning() const { return phase != Phase::rest; }

    void start();
    void aim(int sector) { target = sector * sectorAngle; }
    void stopAt(int sector);  // stops at once, on the sector's middle
    void halt() { phase = Phase::rest; }
    void tick();

private:
    enum class Phase { rest, start, spinning, stopSpin };

    Phase phase = Phase::rest;
    double angle_ = 0, speed = 0;
    std::optional<double> target;
};
