// A finger that taps what it sees as soon as a person would react to it. If nothing happens, it taps again, and must
// soon be heard. Now and then it taps on in the same place. These taps may bet money only on what the first one was
// meant for, or on what has lain there long enough to be seen.
#pragma once

#include "tour/rough/RandomFingers.h"

#include <mutex>

class RepeatedTaps {
public:
    RepeatedTaps(World&, standin::Random&);
    ~RepeatedTaps();

    void goOn();  // makes one tap or many; throws if a tap does something wrong

private:
    bool react();
    bool tap(Point);  // false: the tap was ignored
    void tapOn(Point, NodeLink meant);
    // The request by which the latest tap has bet money on something else than the taps before it; empty if there is
    // none. `byAnother`: the latest tap was on another control than these.
    std::string unwanted(bool byAnother);

    World& world;
    standin::Random& random;
    RandomFingers fingers{world, random};
    Node& elsewhere;  // has the focus until a control accepts a tap

    Point place;
    NodeLink tapped;  // the control that lay at `place`

    std::mutex mutex;  // calls arrive on the stand-in's threads
    bool wins = false;
    std::vector<standin::Call> calls;  // since the latest tap
    std::string lines;                 // to the game server, since the latest tap
    int turn = 0;                      // the turn, at a table on the game server, in which the player has acted last
};
