/*
 * Starts a clip from the same home point for each flight to a listed column, all at once, and ends
 * them together when the shortest flight is over.
 */
#include "client/widget/slot/reels/Twisters.h"

#include "client/widget/put.h"

#include <algorithm>

Twisters::Twisters(const slots::TwisterSpec& spec, const std::vector<int>& columns, Done arrived) {
    touchable(false);
    for (const auto& [column, seconds, x, mirrored] : spec.flights) {
        if (std::ranges::count(columns, column) == 0) continue;
        auto& twister = make<Node>();
        put(twister, spec.clip, {0, 0, spec.clip.size.width, spec.clip.size.height}, scope().clock());
        twister.at(spec.home.x, spec.home.y);
        twister.scaleX(mirrored ? -1 : 1);
        scope().clock().tween(twister, seconds, {{Property::x, x}});
        playEffect(spec.sound);
        // 0 means that no flight has matched yet; flights of 0.8 and 0.6 seconds give 0.6.
        if (shortest == 0 || seconds < shortest) shortest = seconds;
    }
    if (shortest == 0) return;
    scope().clock().after(shortest, [this, arrived = std::move(arrived)] {
        visible(false);
        arrived();
    });
}
