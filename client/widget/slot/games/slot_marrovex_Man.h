// A pilot who hovers beside the reels while he leads the free games. He shoots beams at cells with his lamp.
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
    void playShoot(std::vector<Shot>, Done over);  // shoots at one target each second, the last of the list first

private:
    struct Pose {
        Spot middle;
        double size;
        Angle lean{};
    };
    void act(std::vector<Texture> pictures, bool loops = false);
    void hover();
    void lowerLamp();
    void fly(
        const Pose& to, double seconds, Done = [] {});
    void arm(const Shot&, bool last);
    void throwBeam(Point from, const Shot&, bool last);

    const slots::marrovex::Pilot& pilot;
    Node& body;
    Clip& clip;
    Scope acting{scope()};  // renewed when the pilot starts to do something else
};
