#include "client/widget/slot/SlotState.h"

Controls controlsOf(const SlotState& s, const slots::ControlRules& rules) {
    using enum Phase;
    const auto in = [&](auto... phases) { return (... || (s.phase == phases)); };

    Controls c;
    c.bets = in(idle);
    c.back = in(idle) || (s.failed && in(choosing, doubling)) ||
             (rules.backInDoubleUp && s.before == idle && in(asking, doubling));
    c.stop = in(landing) && !s.stopSpent && (rules.stopInAuto || s.mode == Mode::manual);
    const bool spinInPause = rules.spinInPause || (s.before == passing && rules.spinInPass);
    if (c.stop || in(idle) || (in(passing) && rules.spinInPass) || (in(pausing) && spinInPause)) c.spin = Look::live;
    if (in(asking, doubling)) c.spin = Look::still;
    const bool autoInSpin = rules.autoWhileTurning ? in(drawing, landing) : in(landing) && s.mode == Mode::automatic;
    if (!s.autoSpent && (in(idle, pausing) || autoInSpin || (in(passing) && rules.autoInPass)))
        c.automatic = Look::live;
    if (s.offered && in(idle, passing, choosing, asking)) {
        c.automatic = Look::hidden;
        c.gamble = in(asking) ? Look::still : Look::live;
    }
    if (rules.asks && in(choosing, asking)) {
        c.spin = Look::hidden;
        c.collect = in(asking) ? Look::still : Look::live;
    }
    if (s.unsure) {
        const Look& asked = c.gamble == Look::live ? c.gamble : c.spin;
        for (Look* other : {&c.spin, &c.automatic, &c.collect})
            if (other != &asked && *other == Look::live) *other = Look::grey;
        c.bets = false;
    }
    return c;
}
