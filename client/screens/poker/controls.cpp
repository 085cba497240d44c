/*
 * Derives from the game's spec and the state of the hand what the player sees and may do. The
 * buttons follow from the phase, and most other controls from the phase and a few flags. Nothing
 * is remembered here, so the caller must ask again after each change of the state.
 */
#include "client/screens/poker/controls.h"

namespace poker {

namespace {

std::vector<ButtonAct> buttonsOf(const PokerSpec& spec, const State& state) {
    using Acts = std::vector<ButtonAct>;
    switch (state.phase) {
        case Phase::deciding:
        case Phase::dealing:
            if (state.step == 0) return {ButtonAct::deal};
            // With three steps, both buttons are shown after the first and second deal, and only
            // the draw after the third.
            return state.step < spec.steps.size() ? Acts{ButtonAct::draw, ButtonAct::deal} : Acts{ButtonAct::draw};
        case Phase::awarding:
        case Phase::won:
        case Phase::opening:
            return {ButtonAct::doubleUp, ButtonAct::collect};
        case Phase::collecting:
            return {ButtonAct::collect};
        case Phase::picking:
        case Phase::choosing:
        case Phase::guessing:
            return spec.doubleBy == DoubleBy::pick ? Acts{ButtonAct::confirm} : Acts{ButtonAct::small, ButtonAct::big};
        case Phase::lost:
        case Phase::counting:
            break;
    }
    return {ButtonAct::next};
}

bool awaitsPlayer(Phase phase) {
    using enum Phase;
    // `counting` is among these so that the player can cut the counting short with the next
    // button.
    return phase == deciding || phase == lost || phase == won || phase == counting || phase == choosing;
}

}  // namespace

Controls controls(const PokerSpec& spec, const State& state) {
    const auto shown = buttonsOf(spec, state);
    // An unsure request comes before the phase: its button is the only one enabled until the
    // request has been sent again.
    return {.shown = shown,
            .enabled = state.unsure                ? std::vector{*state.unsure}
                       : awaitsPlayer(state.phase) ? shown
                                                   : std::vector<ButtonAct>{},
            .stake = state.idle(),
            .holds = spec.holds && state.phase == Phase::deciding && state.step > 0 && !state.holdsSent,
            .picks = (state.phase == Phase::picking || state.phase == Phase::choosing) && !state.unsure,
            // The player must be able to leave even if the server refuses every request. The server then ends his hand.
            .back = state.idle() || state.phase == Phase::lost || state.failed};
}

}  // namespace poker
