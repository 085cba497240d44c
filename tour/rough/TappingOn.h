// A player with one finger, who looks before he taps. Now and then he stays in one place and taps on and on there. Each
// tap after a look must be heard. Those that follow it may stake money only on what the first has meant.
#pragma once

#include "tour/rough/Fingers.h"

#include <mutex>

class TappingOn {
public:
    TappingOn(World&, standin::Random&);
    ~TappingOn();

    void goOn();  // taps once, or on and on; throws what didn't hold

private:
    bool look(Point);  // false: what lies there keeps changing
    bool tap(Point);   // false: the tap was ignored
    void tapOn(Point, const NodeLink& control);
    // The request by which the latest tap has staked money on something else than the first one; empty: none.
    std::string unwanted(bool byAnother);

    World& world;
    standin::Random& random;
    Fingers fingers{world, random};
    Node& elsewhere;  // has the focus until a tap is heard

    std::mutex mutex;  // calls arrive on the stand-in's threads
    bool wins = false;
    std::vector<standin::Call> calls;  // since the latest tap
    std::string mail;                  // to the game server, since the latest tap
    int turn = 0;                      // at the game server's table, in which he has acted last
};
