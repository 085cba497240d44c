// An animated scene with a race of frogs across a pond. After the race the pond shows the finish until the next round.
// It has two backgrounds, which alternate from round to round.
#pragma once

#include "client/widget/board/races/FrogRun.h"
#include "client/widget/board/Sequence.h"
#include "client/widget/board/Show.h"
#include "engine/display/Clip.h"
#include "engine/motion/Timer.h"

namespace boards {

class Pond : public Show {
public:
    explicit Pond(const PondSpec&);

    void open(Done) override;
    void showLastRound(const DrawResult&) override {}
    void run(const DrawResult&, Done) override;
    void newRound() override;

    std::array<Clip*, pond::racers> frogs{};
    Clip* fly = nullptr;

private:
    void buildScene();
    void drift();

    void releaseFly();
    void hover();
    void crossWave();
    void leapOut(int winner);
    void jumpIn(Done finished);
    void swim();
    void follow(std::size_t lane, const FrogRun::Frog& before, const FrogRun::Frog& now);
    Clip& replaceFrog(std::size_t lane, const Art&, Spot corner);
    void sink(Clip&);

    void showMultiplier(int winner, int multiplier);
    void showRareFrog(Name which, int row, const Art& mark);
    void eatFly(int winner);

    const PondSpec& spec;
    int background = 1;
    double driftSpeed = -1;  // how far the ripples drift in each tick; below 0: to the left
    Image* ripples;
    std::vector<Clip*> fishes;
    Node *idlers, *inWater, *surface, *banks, *outOfWater, *air;
    Timer drifting, swimming;
    Sequence steps{scope()};

    bool raced = false;
    std::optional<FrogRun> race;
    Done finished;
};

// Returns the racer with the highest odds, or 0 if there are no odds. Each racer's odds are compared with the highest
// odds so far, rounded down. So of two racers with almost equal odds the later one is returned.
int outsiderOf(const Odds&);

}  // namespace boards
