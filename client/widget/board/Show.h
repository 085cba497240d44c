// What tells a round's result, beneath the panel. It asks nothing and holds no money.
#pragma once

#include "client/widget/board/Result.h"
#include "engine/display/Node.h"
#include "engine/motion/Steps.h"

namespace boards {

class Show : public Node {
public:
    virtual void open(Done) = 0;                  // once; a run may begin before it is done
    virtual void rest(const Result& last) = 0;    // the round before this visit, without motion; never after a run
    virtual void run(const Result&, Done) = 0;    // always ends, whatever the result holds
    virtual void covered(bool /*behindView*/) {}  // true: the player bets, and the panel's view hides the show's middle
    virtual void newRound() {}                    // the board is back after a run
};

}  // namespace boards
