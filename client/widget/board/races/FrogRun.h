// Calculates how five frogs cross the pond from right to left, step by step, and draws nothing. The winner wins because
// the others stop short of the line.
#pragma once

#include "records/boards/RaceSpec.h"

#include <array>

namespace boards {

class FrogRun {
public:
    static constexpr double finishLine = 138, haltLine = 160, lastStretch = 420;

    struct Frog {
        enum State { swims, stands, sinks } state = swims;
        double x = 730, speed = 0;
        bool hops = false;  // the frog hasn't hopped onto its pad yet
        int pad = 0;
        int restLeft = 0;
        bool hopped = false;
    };

    // `oneSinks`: one of the losers sinks when the last stretch begins. A frog rests on its pad for `restSteps`.
    FrogRun(int winner, bool oneSinks, int restSteps);

    bool step();  // false: the winner has crossed the line

    std::array<Frog, pond::racers> frogs;

private:
    void swimOn(Frog&);
    void firstPhase();
    void beginLastStretch(const Frog& leader);

    const std::size_t winner;
    std::size_t sinking = pond::racers;
    const int restSteps;
    bool inLastStretch = false;
};

}  // namespace boards
