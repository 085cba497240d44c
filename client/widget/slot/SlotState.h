// The state of a slot's screen, from which follows which controls work.
#pragma once

#include "records/slots/SlotSpec.h"

enum class Mode { manual, automatic };

enum class Phase {
    idle,
    drawing,       // the bet is paid and the reels turn, but the server hasn't replied yet
    landing,       // the server has replied, and the reels come to rest
    showingLines,  // the won lines are shown for the first time, and no bonus or free games follow
    choosing,      // after a win, the player chooses between COLLECT and GAMBLE
    busy,          // awards, bonus scenes or free games are running, or a win is counted
    pausing,       // automatic play waits for its next spin
    asking,        // the player has pressed GAMBLE to double a win, and the server hasn't replied yet
    doubling,      // the panel for doubling a win is open, until that win has been counted
};

struct SlotState {
    Mode mode = Mode::manual;
    Phase phase = Phase::idle;
    Phase previousPhase = Phase::idle;  // the phase before this one
    bool offered = false;               // the player may double the last win: GAMBLE has replaced AUTO
    bool stopSpent = false;             // true: STOP no longer works in this spin, for example because it was pressed
    // True: automatic play can't begin in this spin, for example because AUTO has just ended it.
    bool autoSpent = false;
    bool backLocked = false;  // during a double-up: the player can't leave the game
    // No readable reply to the latest request has come, so it may or may not have moved money. The same button repeats
    // the request.
    bool unsure = false;
};

enum class ButtonState { hidden, grey, still, live };  // still: the control looks normal but takes no touch

struct Controls {
    ButtonState spin = ButtonState::grey, automatic = ButtonState::grey, gamble = ButtonState::hidden,
                collect = ButtonState::hidden;
    bool stop = false, bets = false, back = false;  // `stop`: SPIN shows the word STOP
    bool playsAuto = false;                         // automatic play is on
    bool autoShines = false;                        // a light around AUTO shows that a tap would end automatic play
};

Controls controlsOf(const SlotState&, const slots::ControlRules&);
