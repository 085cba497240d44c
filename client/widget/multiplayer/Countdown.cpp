#include "client/widget/multiplayer/Countdown.h"

#include "engine/motion/Ticker.h"

namespace multiplayer {

Countdown::Countdown(Spot middle, Money milliseconds, Fn complete)
    : end(Ticker::current().elapsed() + milliseconds * ticksPerSecond / 1000),
      complete(std::move(complete)),
      number((putCentred(*this, alarmClock.key, alarmClock.size, {}),
              putWords(*this, std::to_string(std::max<Money>(0, (milliseconds + 999) / 1000)), {0, 3}, 60, 26))),
      counting(scope(), everyTick, 0, [this] { show(); }) {
    at(middle.x, middle.y);
    touchable(false);
    counting.start();
}

void Countdown::show() {
    const auto left =
        std::max<std::int64_t>(0, (end - Ticker::current().elapsed() + ticksPerSecond - 1) / ticksPerSecond);
    if (std::exchange(shown, left) != left) number.text(std::to_string(left));
    if (left > 0) return;
    counting.stop();
    if (complete) complete();
}

}  // namespace multiplayer
