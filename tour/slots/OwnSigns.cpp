/*
 * Finds a game's signs by its id, compared with each entry of games.list; other ids share one
 * empty OwnSigns.
 */
#include "tour/slots/OwnSigns.h"

#define EACH(game)                   \
    namespace game##_tour {          \
        extern const OwnSigns signs; \
    }
#include "tour/slots/games.list"
#undef EACH

const OwnSigns& ownSignsOf(Name id) {
#define EACH(game) \
    if (id == #game) return game##_tour::signs;
#include "tour/slots/games.list"
#undef EACH
    static const OwnSigns none;
    return none;
}
