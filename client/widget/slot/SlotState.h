// The state of a slot's screen, and which controls work in it.
#pragma once

#include "records/slots/SlotSpec.h"

enum class Mode { manual, automatic };

enum class Phase {
    idle,
    drawing,   // the stake is taken, the reels turn, and the server hasn't replied yet
    landing,   // the reply is here, and the reels come to rest
    passing,   // the won lines are shown for the first time, and no feature follows them
    choosing,  // a win waits for COLLECT or GAMBLE
    busy,      // awards, counts, bonus stages, free games
    pausing,   // automatic play waits for its next spin
    asking,    // the player has pressed GAMBLE, and the server hasn't replied yet
    doubling,  // the panel of the double-up is open, until its win has been counted
};

struct SlotState {
    Mode mode = Mode::manual;
    Phase phase = Phase::idle;
    Phase before = Phase::idle;  // the phase before this one; in `doubling` the phase before `asking`
    bool offered = false;        // the player may double the last win: GAMBLE stands in AUTO's place
    bool stopSpent = false;      // STOP no longer works in this spin, for example because it was pressed
    bool autoSpent = false;      // AUTO no longer works in this spin: it was switched off while the reels turned
    bool failed = false;         // the latest request of a double-up has failed, so the player may leave
    // Nobody knows whether the latest request has moved money, since no readable reply came. The same button asks
    // again.
    bool unsure = false;
};

enum class ButtonState { hidden, grey, still, live };  // still: the control looks normal but takes no touch

struct Controls {
    ButtonState spin = ButtonState::grey, automatic = ButtonState::grey, gamble = ButtonState::hidden,
                collect = ButtonState::hidden;
    bool stop = false, bets = false, back = false;  // stop: SPIN shows its STOP face
};

Controls controlsOf(const SlotState&, const slots::ControlRules&);
