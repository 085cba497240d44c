#include "client/widget/slot/SlotState.h"

Controls controlsOf(const SlotState& s, const slots::ControlRules& rules) {
    using enum Phase;
    const auto in = [&](auto... phases) { return (... || (s.phase == phases)); };

    Controls c;
    c.bets = in(idle);
    c.back = in(idle) || (in(asking, doubling) && !s.backLocked) || (s.unsure && in(choosing));
    c.stop = in(landing) && !s.stopSpent && (rules.stopInAuto || s.mode == Mode::manual);
    const bool spinInPause = rules.spinInPause || (s.previousPhase == showingLines && rules.spinInPass);
    if (c.stop || in(idle) || (in(showingLines) && rules.spinInPass) || (in(pausing) && spinInPause))
        c.spin = ButtonState::live;
    if (in(asking, doubling)) c.spin = ButtonState::still;
    const bool mayBeginAuto = in(idle, showingLines) || (in(drawing, landing) && rules.autoWhileTurning);
    c.playsAuto = s.mode == Mode::automatic;  // AUTO can end it in every phase
    if (c.playsAuto || (mayBeginAuto && !s.autoSpent)) c.automatic = ButtonState::live;
    if (s.offered && in(idle, showingLines, choosing, asking)) {
        c.automatic = ButtonState::hidden;
        c.gamble = in(asking) ? ButtonState::still : ButtonState::live;
    }
    if (rules.asks && in(choosing, asking)) {
        c.spin = ButtonState::hidden;
        c.collect = in(asking) ? ButtonState::still : ButtonState::live;
    }
    if (s.unsure) {
        const ButtonState& asked = c.gamble == ButtonState::live ? c.gamble : c.spin;
        for (ButtonState* other : {&c.spin, &c.automatic, &c.collect})
            if (other != &asked && *other == ButtonState::live) *other = ButtonState::grey;
        c.bets = false;
    }
    c.autoShines = rules.autoShines && c.playsAuto && c.automatic == ButtonState::live;
    return c;
}
