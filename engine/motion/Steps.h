// An ordered queue of steps, each finishing exactly once: how a round's result is presented.
#pragma once

#include "engine/motion/Scope.h"

#include <functional>
#include <memory>

using Done = std::function<void()>;

class Steps {
public:
    explicit Steps(Scope&);  // its waits run on a clock of their own, so that no purge strands a round
    ~Steps();

    Steps& then(std::function<void(Done)>);  // Done may be copied; only its first call counts
    Steps& wait(double seconds);
    void clear();  // a later Done of a cleared step is ignored

private:
    struct State;
    std::shared_ptr<State> state;
};
