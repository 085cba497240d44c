// The dealer of fan tan, beneath the cloth. The cloth slides down with all its bets while a cup takes a part of a heap
// of buttons, and again while a wand counts that part in groups of four. The rest, one to four buttons, is the result.
#pragma once

#include "client/widget/casino/Show.h"

namespace tables {

class FanTanDealer : public Show {
public:
    FanTanDealer(const FanTanSpec&, ShowPlace);

    void open(Done) override;
    void reveal(const Outcome&, Done) override;
    void close(Done) override;

private:
    void then(double seconds, Fn);  // calls the function, then waits `seconds` before the next step
    void finish(Done);
    void slideTable(double to);

    void heapUp(int count);
    void pour();
    void coverHeap();
    void sweepAway(double beyond);  // removes all buttons that are at least `beyond` from the heap's middle
    void takeFour(int group);
    void layOutRest();
    void pointAt(Spot, double seconds);

    const FanTanSpec& spec;
    BetAreas& table;
    Node &buttons, &cup, &wand, &sign;
    std::vector<Node*> heap;  // the buttons that aren't counted yet, from the heap's middle outwards
    Clock& clock;
    Steps steps;
};

}  // namespace tables
