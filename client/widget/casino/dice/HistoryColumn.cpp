/*
 * Draws the past results anew at each show(), while a timer runs blink() between flash(true) and
 * flash(false).
 */
#include "client/widget/casino/dice/HistoryColumn.h"

#include "client/widget/put.h"

namespace tables {

HistoryColumn::HistoryColumn(const ColumnSpec& spec)
    : spec(spec),
      entries(make<Node>()),
      frame(put(*this, Placed{pictureOf(spec.frame), spec.frameAt})),
      winTimer(scope(), Period{1000}, 0, [this] { blink(); }) {
    frame.alpha(0.3);
    frame.visible(false);
}

void HistoryColumn::show(const PastRounds& past) {
    entries.clear();
    for (int i = 0; i < std::min(spec.most, int(past.rounds.size())); ++i) {
        const std::string key = std::string(spec.entry.key).append(past.at(std::size_t(i)));
        // Places count upwards from `olderFrom`: with a height of 30 and a gap of 2, the results 1
        // and 2 lie 32 and 64 above it.
        const double y = i == 0 ? spec.newest.y : spec.olderFrom - (spec.entry.height + spec.gap) * i;
        put(entries, Placed{pictureOf({key, spec.entry.width, spec.entry.height}), {spec.newest.x, y}});
    }
}

void HistoryColumn::flash(bool on) {
    if (on) return winTimer.start();
    // The timer may stop while the frame is visible, so the frame is hidden here as well.
    winTimer.stop();
    frame.visible(false);
}

void HistoryColumn::blink() {
    constexpr double hop = 10;
    frame.visible(!frame.visible());
    if (entries.children().empty()) return;
    // show() adds the newest result first, so it is the first child.
    Node& newest = *entries.children().front();
    newest.y(spec.newest.y - hop);
    scope().clock().tween(newest, 0.2, {{Property::y, spec.newest.y}});
}

}  // namespace tables
