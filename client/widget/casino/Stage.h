// What reveals a table's result: a wheel, later dice and cards.
#pragma once

#include "client/widget/casino/BetAreas.h"
#include "client/widget/casino/Outcome.h"
#include "engine/motion/Steps.h"

#include <memory>

namespace tables {

class Stage {
public:
    virtual ~Stage() = default;

    virtual void reveal(const Outcome&, Done) = 0;
    virtual void follow(Act, const Outcome&) {}  // what the game adds to a step of the settlement, within its time
};

// Where a stage may put what it shows.
struct StagePlace {
    Node& front;  // above the whole table
    Node& marks;  // above the chips
    BetAreas& areas;
};

std::unique_ptr<Stage> makeStage(const WheelSpec&, StagePlace);

}  // namespace tables
