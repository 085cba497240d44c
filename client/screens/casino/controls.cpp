#include "client/screens/casino/controls.h"

namespace tables {

Controls controls(Phase phase, const BetBook& book) {
    switch (phase) {
        case Phase::rules:
            return {.back = true};
        case Phase::betting:
            return {.back = true, .bets = true, .commit = book.bets.has_value()};
        default:
            return {};
    }
}

}  // namespace tables
