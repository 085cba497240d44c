// A list of steps that run one after another. `thenCall` adds a step that takes no time.
#pragma once

#include "engine/motion/Steps.h"

namespace boards {

class Sequence : public Steps {
public:
    using Steps::Steps;

    void thenCall(Fn act) {
        then([act = std::move(act)](Done next) {
            act();
            next();
        });
    }
};

}  // namespace boards
