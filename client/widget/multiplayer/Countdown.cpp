/*
 * Shows the whole seconds left until a moment, checked by a timer; at zero it hides, stops the
 * timer and then calls `complete`, if there is one.
 */
#include "client/widget/multiplayer/Countdown.h"

#include "engine/motion/Ticker.h"

namespace multiplayer {

Countdown::Countdown(Spot middle, Moment until, Fn complete)
    : until(until),
      complete(std::move(complete)),
      number((putCentred(*this, alarmClock.key, alarmClock.size, {}),
              putWords(*this, std::to_string(secondsLeft()), {0, 3}, 60, 26))),
      shown(secondsLeft()),
      counting(scope(), everyTick, 0, [this] { show(); }) {
    at(middle.x, middle.y);
    touchable(false);
    visible(shown > 0);
    counting.start();
}

std::int64_t Countdown::secondsLeft() const {
    // Rounds up, so that a single tick left still reads 1, and 0 appears only when the moment has
    // come.
    return std::max<Moment>(0, until - Ticker::current().elapsed() + ticksPerSecond - 1) / ticksPerSecond;
}

void Countdown::show() {
    const auto left = secondsLeft();
    if (std::exchange(shown, left) != left) number.text(std::to_string(left));
    if (left > 0) return;
    visible(false);
    counting.stop();
    if (complete) complete();
}

}  // namespace multiplayer
