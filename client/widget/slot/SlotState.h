// What a slot's screen is doing, and which controls work meanwhile.
#pragma once

#include "records/slots/SlotSpec.h"

enum class Mode { manual, automatic };

enum class Phase {
    idle,
    drawing,   // stake taken, reels turn, request out
    landing,   // reply in, reels come to rest
    passing,   // first pass over a plain win: at most its count will follow
    choosing,  // a win waits for COLLECT or GAMBLE
    busy,      // awards, counts, bonus stages, free games
    pausing,   // automatic play waits for its next spin
    asking,    // GAMBLE pressed, no reply yet
    doubling,  // double-up panel open, up to the end of its count
};

struct SlotState {
    Mode mode = Mode::manual;
    Phase phase = Phase::idle;
    Phase before = Phase::idle;  // the phase that led to this one, or to a double-up
    bool offered = false;        // the last win may be doubled: GAMBLE stands in AUTO's place
    bool stopSpent = false;      // STOP was pressed, or AUTO after the reply
    bool autoSpent = false;      // AUTO was switched off while the reels turned
    bool failed = false;         // the latest request of the double-up did: the player may leave
    bool unsure = false;         // no reply came: the player may have paid or staked; the same button asks again
};

enum class Look { hidden, grey, still, live };  // still: looks normal, takes no touch

struct Controls {
    Look spin = Look::grey, automatic = Look::grey, gamble = Look::hidden, collect = Look::hidden;
    bool stop = false, bets = false, back = false;  // stop: SPIN shows its STOP face
};

Controls controlsOf(const SlotState&, const slots::ControlRules&);
