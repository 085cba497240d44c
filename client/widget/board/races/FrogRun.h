// Calculates how five frogs cross the pond from right to left, step by step. It draws nothing. All frogs but the winner
// stop short of the finish line.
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
        bool willRest = false;  // the frog rests on a lily pad on its way, and hasn't reached it yet
        int padX = 0;
        int restStepsLeft = 0;
        bool hasRested = false;
    };

    // `oneSinks`: one of the losers sinks when the last stretch begins. `restSteps`: how long a frog rests on its pad.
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
