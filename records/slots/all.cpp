/*
 * Collects the games' records by reading games.list twice, first to declare each record and then
 * to take its address. `find` searches that list and returns null for an unknown id.
 */
#include "records/slots/SlotSpec.h"

namespace slots {

#define EACH(game) extern const SlotSpec game##Screen;
#include "records/slots/games.list"
#undef EACH

const std::vector<const SlotSpec*>& all() {
    // Only addresses are taken, so the list can be built before the records are initialised.
    static const std::vector<const SlotSpec*> specs = {
#define EACH(game) &game##Screen,
#include "records/slots/games.list"
#undef EACH
    };
    return specs;
}

const SlotSpec* find(Name id) {
    const auto found = std::ranges::find(all(), id, &SlotSpec::id);
    return found == all().end() ? nullptr : *found;
}

}  // namespace slots
