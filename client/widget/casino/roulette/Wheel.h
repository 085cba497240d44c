// Shows the rounds of roulette. The wheel comes down over the table, the ball runs into the server's pocket, a voice
// says the number, and the wheel leaves. Then a marker stands on the number while the bets are settled.
#pragma once

#include "client/widget/casino/roulette/BallRun.h"
#include "client/widget/casino/Show.h"
#include "engine/motion/Timer.h"

namespace tables {

class Wheel : public Show {
public:
    Wheel(const WheelSpec&, ShowPlace);

    void reveal(const DrawResult&, Done) override;
    void follow(StepAct, const DrawResult&) override;

private:
    void showWheel();
    void hideWheel();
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
    Node& backdrop;  // the light behind the wheel
    Node& winner;    // the number, shown when the ball lies still
    Done rested;
};

}  // namespace tables
