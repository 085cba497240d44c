// The wheel of fortune. Every turn is the same motion; where it starts makes it rest on the field that the server
// chose.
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

    slot_rostavel_bonusGame(Won, Done);  // disposes itself, then it is done

    Angle angle() const { return wheel->rotation(); }  // of the wheel as it is seen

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
    double wheelAngle = 0, wheelSpeed = 6;  // degrees, and degrees a tick
    Timer turning;
};
