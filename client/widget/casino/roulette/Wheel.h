// The roulette wheel: comes down over the table, lets the ball run into the server's pocket, has the number called and
// leaves; then its marker stands on that number while the bets are settled.
#pragma once

#include "client/widget/casino/roulette/BallRun.h"
#include "client/widget/casino/Show.h"
#include "engine/motion/Timer.h"

namespace tables {

class Wheel : public Show {
public:
    Wheel(const WheelSpec&, ShowPlace);

    void reveal(const Outcome&, Done) override;
    void follow(Act, const Outcome&) override;

private:
    void showRoulette();
    void hideRoulette();
    void startSpin(int number, Done rested);
    void repeatBallSound();
    void frame();
    void showNumber(int number);
    void sendMarker(Spot to);

    const WheelSpec& spec;
    const ShowPlace place;
    Node& widget;
    Scope& scope;
    Steps steps;
    BallRun run;
    Timer frames;
    Node *ring = nullptr, *ball = nullptr, *shadow = nullptr, *marker = nullptr, *ray = nullptr;
    Node& backdrop;  // light behind it
    Node& winner;    // the number, when the ball lies still
    Done rested;
};

}  // namespace tables
