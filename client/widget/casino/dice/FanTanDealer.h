// Shows the rounds of the game fan tan, whose dealer works beneath the cloth with the bets. The cloth slides down while
// a cup takes a part of a heap of buttons, and again while a wand counts that part in groups of four. The one to four
// buttons that are left at the end are the result.
#pragma once

#include "client/widget/casino/Show.h"

namespace tables {

class FanTanDealer : public Show {
public:
    FanTanDealer(const FanTanSpec&, ShowPlace);

    void beginRound(Done) override;
    void reveal(const DrawResult&, Done) override;
    void endRound(Done) override;

private:
    void then(double seconds, Fn);  // calls the function, then waits `seconds` before the next step
    void finish(Done);
    void slideTable(double to);

    void heapUp(int count);
    void pour();
    void coverHeap();
    void sweepAway(double beyond);  // removes all buttons whose distance from the heap's middle is at least `beyond`
    void takeFour(int group);
    void layOutRest();
    void pointAt(Spot, double seconds);

    const FanTanSpec& spec;
    BetAreas& table;
    Node &buttons, &cup, &wand, &sign;
    std::vector<Node*> heap;  // the buttons that aren't counted yet, from the middle of the heap outwards
    Clock& clock;
    Steps steps;
};

}  // namespace tables
