// An alarm clock that shows the seconds left, from the moment in which it is made.
#pragma once

#include "client/widget/multiplayer/kit.h"
#include "engine/motion/Timer.h"

namespace multiplayer {

class Countdown : public Node {
public:
    Countdown(Spot middle, Money milliseconds, Fn complete = {});

private:
    void show();

    const std::int64_t end;  // in ticks
    const Fn complete;
    Text& number;
    std::int64_t shown = -1;
    Timer counting;
};

}  // namespace multiplayer
