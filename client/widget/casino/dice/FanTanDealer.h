// Fan tan's counter, which lies beneath the cloth. The cloth slides down with all its bets while a cup takes a part of
// a heap of buttons, and again while a wand counts that part off in fours. What is left, one to four, wins.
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
    void then(double seconds, Fn);  // calls it, and waits `seconds` before the next step
    void finish(Done);
    void slideTable(double to);

    void heapUp(int count);
    void pour();
    void coverHeap();
    void sweepAway(double beyond);  // all buttons at least `beyond` from the heap's middle
    void takeFour(int group);
    void layOutRest();
    void pointAt(Spot, double seconds);

    const FanTanSpec& spec;
    BetAreas& table;
    Node &buttons, &cup, &wand, &sign;
    std::vector<Node*> heap;  // not counted yet, from its middle outwards
    Clock& clock;
    Steps steps;
};

}  // namespace tables
