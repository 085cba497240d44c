// A pilot who hovers beside the reels while he leads the free games, and throws beams with his lamp.
#pragma once

#include "client/widget/put.h"
#include "engine/motion/Steps.h"
#include "records/slots/games/slot_marrovex.h"

#include <vector>

class slot_marrovex_Man : public Node {
public:
    struct Shot {
        Point target;
        Done hit;
    };

    explicit slot_marrovex_Man(const slots::marrovex::Pilot&);

    void playFlyDown(Done landed);
    void playFlyOut(Done gone);
    void playShoot(std::vector<Shot>, Done over);  // from the last to the first, one each second

private:
    void hover();
    void fly(
        Spot to, double size, double seconds, Done = [] {});
    void arm(const Shot&, bool last);
    void throwBeam(Point from, const Shot&);

    const slots::marrovex::Pilot& pilot;
    Node& body;
    Clip &wings, &lamp;
};
