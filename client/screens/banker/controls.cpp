/*
 * Maps each phase to what the player can do in it, with no state of its own, so the table can
 * apply the result again whenever the bets change.
 */
#include "client/screens/banker/controls.h"

namespace banker {

Controls controls(Phase phase, bool staked, const std::vector<ButtonAct>& moves) {
    using enum ButtonAct;
    switch (phase) {
        case Phase::rules:
            return {.back = true, .called = true};
        case Phase::betting:
            return {.back = true, .called = true, .bets = true, .shown = {deal, clear}, .live = staked};
        case Phase::deciding:
            return {.shown = moves, .live = true};
        case Phase::refused:  // the player must be able to leave if the server refuses every move
            return {.back = true, .shown = moves, .live = true};
        case Phase::over:
            return {.back = true, .shown = {rebet, newGame}, .live = true};
        case Phase::unsure:
        case Phase::sweeping:
            return {.back = true};
        // While waiting, drawing and settling, nothing can be pressed, and the earlier buttons
        // stay in view.
        default:
            return {};
    }
}

}  // namespace banker
