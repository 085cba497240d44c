// An alarm clock that counts down the seconds until a moment, and then disappears.
#pragma once

#include "client/widget/multiplayer/tableParts.h"
#include "client/widget/multiplayer/TableState.h"
#include "engine/motion/Timer.h"

namespace multiplayer {

class Countdown : public Node {
public:
    Countdown(Spot middle, Moment until, Fn complete = {});

private:
    std::int64_t secondsLeft() const;
    void show();

    const Moment until;
    const Fn complete;
    Text& number;
    std::int64_t shown;
    Timer counting;
};

}  // namespace multiplayer
