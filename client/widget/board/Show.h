// The base class of the animated scenes that present the result of a round, beneath the panel with the boxes. They send
// no requests and keep no balance.
#pragma once

#include "client/widget/board/DrawResult.h"
#include "engine/display/Node.h"
#include "engine/motion/Steps.h"

namespace boards {

class Show : public Node {
public:
    virtual void open(Done) = 0;  // called once; `run` may come before this has called `Done`
    // Shows the last round before the player came, without motion; never called after `run`.
    virtual void showLastRound(const DrawResult& last) = 0;
    // Presents a result; always calls `Done`, even if the result is incomplete.
    virtual void run(const DrawResult&, Done) = 0;
    virtual void covered(bool /*behindView*/) {}  // tells whether the panel now hides the middle of the scene
    virtual void newRound() {}                    // called when the panel is back after a run
};

}  // namespace boards
