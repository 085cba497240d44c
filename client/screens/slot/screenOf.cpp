/*
 * Expands one list of games twice, into declarations and then into comparisons of ids, with the
 * plain `Slot` as fallback.
 */
#include "client/screens/slot/screenOf.h"

#include "client/screens/slot/Slot.h"

#define EACH(game) extern const SlotMaker game;
#include "client/screens/slot/games.list"
#undef EACH

std::unique_ptr<Screen> screenOf(const slots::SlotSpec& spec) {
#define EACH(game) \
    if (spec.id == #game) return game(spec);
#include "client/screens/slot/games.list"
#undef EACH
    return slotOf<Slot>(spec);
}
