// What the operator tells a betting table, checked and turned into its own words. Nothing behind this reads replies.
#pragma once

#include "client/widget/casino/Outcome.h"

#include <optional>

namespace tables {

struct Opening {
    std::vector<Money> stakes;  // the values of the chips
    Money stake = 0;            // the chip at first
    Bets limits;
    std::optional<Bets> rebet;  // of an earlier visit
    Json history;
};

Opening decodeInit(const Json& reply);
std::optional<Outcome> decode(const WheelSpec&, const Json& reply);  // none: the draw has failed

}  // namespace tables
