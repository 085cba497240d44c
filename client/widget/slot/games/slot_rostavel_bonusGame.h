// A bonus game with a wheel of fortune. The wheel always turns by the same angle. So it starts at the angle from which
// it ends on the field that the server has chosen.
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

    slot_rostavel_bonusGame(Won, Done);  // at the end, the node disposes itself, and then calls `Done`

    Angle angle() const { return wheel->rotation(); }  // the present angle of the wheel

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
    double wheelAngle = 0, wheelSpeed = 6;  // in degrees, and in degrees per tick
    Timer turning;
};
