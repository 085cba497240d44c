/*
 * Finds a game's checks by its id; games.list, included twice, gives the declarations and the
 * comparisons. Unlisted games get empty checks.
 */
#include "tour/slots/GameChecks.h"

#define EACH(game)                      \
    namespace game##_tour {             \
        extern const GameChecks checks; \
    }
#include "tour/slots/games.list"
#undef EACH

const GameChecks& gameChecksOf(Name id) {
#define EACH(game) \
    if (id == #game) return game##_tour::checks;
#include "tour/slots/games.list"
#undef EACH
    static const GameChecks none;
    return none;
}
