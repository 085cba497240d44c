// What tells the time at a shared table: the rings that count the seconds, and the notice while no bets are taken.
#pragma once

#include "engine/display/Clip.h"
#include "engine/motion/Steps.h"
#include "records/skins/countdown.h"
#include "records/tables/TableSpec.h"

class Text;

namespace tables {

class RoundDisplay {
public:
    RoundDisplay(const ClockSpec&, Node& rings, Node& notices);

    // The seconds that are left to bet.
    void begin(int seconds);  // shows only the colour of the rings
    void count(int seconds);

    void notice(const Art&);  // in the middle of the stage; an empty one takes it away

    // The seconds that the player has to open his cards, all in red and aloud. A start ends the count before it.
    void cardTimerStart(int seconds, Done timerEnd);
    void cardTimerStop();

private:
    struct RingView {
        Node& sweep;
        Text& number;
    };
    void paint(const countdown::Ring&);
    void show(int seconds, const countdown::Ring&, bool aloud);

    Node& notices;
    Clock& clock;
    std::vector<RingView> rings;
    Clock::Call cardTimer;
};

}  // namespace tables
