#include "records/slots/games/slot_emberlund.h"

#include "client/Json.h"
#include "tour/slots/GameChecks.h"

namespace slot_emberlund_tour {

// A magic ninja uncovers others beside himself. In the reply's list they follow him.
std::string metBy(const Json& outcome, std::size_t pick) {
    using namespace slots::emberlund;
    const Json& list = field(outcome, "bonusdata", "display_pick");
    std::size_t entry = 0;
    for (; pick > 0; --pick) entry += std::size_t(textOf(list.at(entry)).starts_with(magic) ? 1 + conjured : 1);
    return textOf(list.at(entry));
}

extern const GameChecks checks{.prizeOf = metBy};

}  // namespace slot_emberlund_tour
