// Plays with one finger, which pauses before each tap. Now and then it taps on and on in one place. Each tap after a
// pause must have an effect. The taps that follow may stake money only on what the first one was meant for.
#pragma once

#include "tour/rough/Fingers.h"

#include <mutex>

class TappingOn {
public:
    TappingOn(World&, standin::Random&);
    ~TappingOn();

    void goOn();  // taps once, or on and on; throws if a tap does something wrong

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
    int turn = 0;                      // at the game server's table, in which the player has acted last
};
