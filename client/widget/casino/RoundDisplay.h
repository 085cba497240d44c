// The countdown at a table that many players share, drawn as rings, and the notice that appears while no bets are
// taken.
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
    void showRingColour(int seconds);  // the colour for this many seconds; doesn't set the number
    void showSeconds(int seconds);

    void showNotice(const Art&);  // shows a picture in the middle of the stage; an empty one removes the notice

    // Starts the countdown during which the player may open the cards. It is red and has sounds. A new start ends an
    // earlier countdown.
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
