// The wheel of fortune. Every spin turns the wheel by the same angle, so the wheel starts where this angle ends on the
// field that the server chose.
#pragma once

#include "client/widget/slot/parts.h"
#include "engine/motion/Steps.h"
#include "engine/motion/Timer.h"
#include "records/Money.h"

#include <optional>

class slot_rostavel_bonusGame : public Node {
public:
    struct Won {
        std::optional<int> field;
        Money games = 0, multiplier = 0;
    };

    slot_rostavel_bonusGame(Won, Done);  // the wheel disposes itself, then calls `Done`

    Angle angle() const { return wheel->rotation(); }  // the angle at which the wheel is shown

protected:
    void build() override;

private:
    void start();
    void spinWheel();
    void showResult();

    const Won won;
    const Done done;
    Node *wheel = nullptr, *sign = nullptr;
    Clip* pointer = nullptr;
    double wheelAngle = 0, wheelSpeed = 6;  // in degrees, and in degrees a tick
    Timer turning;
};
