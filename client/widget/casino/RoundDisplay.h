// The countdown of a shared table, on rings, and the notice while no bets are taken.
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

    // ---- The countdown until bets close
    void begin(int seconds);  // sets only the colour of the rings
    void count(int seconds);

    void notice(const Art&);  // shown in the middle of the stage; an empty picture removes the notice

    // The countdown while the player may open his cards, all in red and with sounds. A new start ends an earlier
    // countdown.
    void startCardTimer(int seconds, Done timerEnd);
    void stopCardTimer();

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
