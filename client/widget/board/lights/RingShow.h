// An animated scene with a ring of lamps around moving pictures. In a normal round the light stops once. In a special
// round flames burst out of the middle, and further lamps light up.
#pragma once

#include "client/widget/board/lights/LampRing.h"
#include "client/widget/board/Sequence.h"
#include "client/widget/board/Show.h"

namespace boards {

class RingShow : public Show {
public:
    RingShow(const LightSpec&, const Setup&);

    void open(Done) override;
    void showLastRound(const DrawResult& last) override;
    void run(const DrawResult&, Done) override;
    void covered(bool behindView) override { centre->visible(!behindView); }

private:
    void buildGlows();
    void playTunes();
    void showMarvel();

    void announceSpecial();
    void addFurtherStops();
    void addStop(int lamp, LampRun::Stop);
    Node& putTitle(Spot at);
    Node& putBonus();  // shows the multiplier, or how many stops follow
    void zoomIn(Node&);

    const LightSpec& spec;
    LampRing* ring;
    Node *marvels, *centre, *glow, *fire, *resultLayer;
    NodeLink title;
    DrawResult result;
    Sequence steps{scope()};
};

}  // namespace boards
