#include "client/screens/poker/controls.h"

namespace poker {

namespace {

std::vector<ButtonAct> buttonsOf(const PokerSpec& spec, const State& state) {
    using Acts = std::vector<ButtonAct>;
    switch (state.phase) {
        case Phase::deciding:
        case Phase::dealing:
            if (state.step == 0) return {ButtonAct::deal};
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
            // Whoever has tapped DOUBLE by mistake may collect his win instead of staking it, but not once he has seen
            // the dealer's card.
            return spec.doubleBy == DoubleBy::pick ? Acts{ButtonAct::confirm}
                                                   : Acts{ButtonAct::small, ButtonAct::big, ButtonAct::collect};
        case Phase::lost:
        case Phase::counting:
            break;
    }
    return {ButtonAct::next};
}

bool awaitsPlayer(Phase phase) {
    using enum Phase;
    return phase == deciding || phase == lost || phase == won || phase == counting || phase == choosing;
}

}  // namespace

Controls controls(const PokerSpec& spec, const State& state) {
    const auto shown = buttonsOf(spec, state);
    const bool guesses = state.phase == Phase::picking || state.phase == Phase::choosing;
    return {.shown = shown,
            .enabled = state.unsure                ? std::vector{*state.unsure}
                       : awaitsPlayer(state.phase) ? shown
                                                   : std::vector<ButtonAct>{},
            .stake = state.idle(),
            .holds = spec.holds && state.phase == Phase::deciding && state.step > 0 && !state.holdsSent,
            .picks = guesses && !state.unsure,
            // Whoever has tapped DOUBLE by mistake may leave with his win, too. The player must also be able to leave
            // if the server refuses every request. The server then ends his hand.
            .back = state.idle() || state.phase == Phase::lost || guesses || state.failed};
}

}  // namespace poker
