/*
 * Maps each phase to the controls that it allows. While bets are open, confirmed ones block the
 * way back, unless the round is idle.
 */
#include "client/screens/casino/controls.h"

namespace tables {

Controls controls(Phase phase, const BetBook& book) {
    switch (phase) {
        case Phase::rules:
        case Phase::watching:
            return {.back = true};
        case Phase::betting:
        case Phase::idle:
            return {.back = phase == Phase::idle || book.confirmed.empty(), .bets = true, .commit = book.canSend()};
        case Phase::unsure:
            return {.back = true, .commit = true};
        case Phase::early:
            return {.back = true, .bets = true};
        // In the other phases, such as `waiting` and `showing`, all three stay off.
        default:
            return {};
    }
}

}  // namespace tables
