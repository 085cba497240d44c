#include "client/widget/bonus/WheelRun.h"

#include <cmath>

namespace {

// With these speeds, the wheel turns by exactly 720 degrees from the tick in which it starts to slow down until it
// rests. So it stops on the sector that was at the pointer in that tick.
constexpr double wheelTopSpeed = 144. / 7, wheelSpeedStep = wheelTopSpeed / 69;
constexpr double stopWindow = 10;

}  // namespace

void WheelRun::start() {
    phase = Phase::start;
    speed = 0;
    target.reset();
}

void WheelRun::stopAt(int sector) {
    angle_ = sector * sectorAngle;
    halt();
}

void WheelRun::tick() {
    switch (phase) {
        case Phase::rest:
            return;
        case Phase::start:
            speed += wheelSpeedStep;
            if (speed > wheelTopSpeed) speed = wheelTopSpeed, phase = Phase::spinning;
            break;
        case Phase::spinning:
            if (target && std::abs(std::remainder(angle_ - *target, 360)) < stopWindow) phase = Phase::stopSpin;
            break;
        case Phase::stopSpin:
            speed -= wheelSpeedStep;
            if (speed < 0) speed = 0, phase = Phase::rest;
            break;
    }
    angle_ = std::fmod(angle_ + speed, 360);
}
