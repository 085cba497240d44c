// The scene beneath the panel, which presents a round's result. It sends no requests and keeps no balance.
#pragma once

#include "client/widget/board/Result.h"
#include "engine/display/Node.h"
#include "engine/motion/Steps.h"

namespace boards {

class Show : public Node {
public:
    virtual void open(Done) = 0;                  // called once; `run` may be called before it is done
    virtual void rest(const Result& last) = 0;    // the round before this visit, without motion; never after `run`
    virtual void run(const Result&, Done) = 0;    // always ends, even if the result is incomplete
    virtual void covered(bool /*behindView*/) {}  // true: during betting, the panel's view hides the show's middle
    virtual void newRound() {}                    // the board is back after a run
};

}  // namespace boards
