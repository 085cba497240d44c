// Runs steps one after another, such as those that present a round's result. Each step calls its `Done` when it is
// over.
#pragma once

#include "engine/motion/Scope.h"

#include <functional>
#include <memory>

using Done = std::function<void()>;

class Steps {
public:
    explicit Steps(Scope&);  // waits on a clock of its own, so that purging another clock ends no wait
    ~Steps();

    Steps& then(std::function<void(Done)>);  // Done may be copied; only its first call counts
    Steps& wait(double seconds);
    void clear();  // a later Done of a cleared step is ignored

private:
    struct State;
    std::shared_ptr<State> state;
};
