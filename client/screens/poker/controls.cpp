#include "client/screens/poker/controls.h"

namespace poker {

namespace {

std::vector<Do> buttonsOf(const PokerSpec& spec, const State& state) {
    using Acts = std::vector<Do>;
    switch (state.phase) {
        case Phase::deciding:
        case Phase::dealing:
            if (state.step == 0) return {Do::deal};
            return state.step < spec.steps.size() ? Acts{Do::draw, Do::deal} : Acts{Do::draw};
        case Phase::awarding:
        case Phase::won:
        case Phase::opening:
            return {Do::doubleUp, Do::collect};
        case Phase::collecting:
            return {Do::collect};
        case Phase::choosing:
        case Phase::guessing:
            return spec.doubleBy == DoubleBy::pick ? Acts{Do::confirm} : Acts{Do::small, Do::big};
        case Phase::lost:
        case Phase::counting:
            break;
    }
    return {Do::next};
}

bool awaitsPlayer(Phase phase) {
    using enum Phase;
    return phase == deciding || phase == lost || phase == won || phase == counting || phase == choosing;
}

}  // namespace

Controls controls(const PokerSpec& spec, const State& state) {
    const auto shown = buttonsOf(spec, state);
    return {.shown = shown,
            .enabled = state.unsure                ? std::vector{*state.unsure}
                       : awaitsPlayer(state.phase) ? shown
                                                   : std::vector<Do>{},
            .stake = state.idle(),
            .holds = spec.holds && state.phase == Phase::deciding && state.step > 0 && !state.holdsSent,
            .picks = state.phase == Phase::choosing && !state.unsure,
            // The player must be able to leave even if the server refuses every request. The server then ends his hand.
            .back = state.idle() || state.phase == Phase::lost || state.failed};
}

}  // namespace poker
