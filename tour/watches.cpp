/*
 * Checks, tick by tick, that figures running on the screen stay true to the money and the time
 * behind them.
 */
#include "tour/watches.h"

#include "client/widget/prizeEffects.h"
#include "engine/motion/Ticker.h"

#include <stdexcept>
#include <utility>

bool coinsRain(const World& world) { return world.find<CoinRain>() != nullptr; }

void CountWatch::tick(Money balance, Money field, Money owned) {
    steps += balance != std::exchange(before, balance);
    // Each change of the balance may leave one unit lacking: 1'000 owned with 700 and 298 shown
    // lacks 2, which passes from the second change on.
    const Money lacking = owned - balance - field;
    if (lacking < 0 || lacking > steps)
        throw std::runtime_error("a balance of " + std::to_string(balance) + " and a win of " + std::to_string(field) +
                                 " don't make " + std::to_string(owned));
}

void SecondsWatch::tick(const World& world, int shown, const std::string& call) {
    if (shown == left) return;
    const std::int64_t now = world.stage.ticker().now(), took = now - std::exchange(since, now);
    // The first second seen may be partly over, so only later ones have a least length.
    const bool inTime = took <= ticksPerSecond + 1 && (!whole || took >= ticksPerSecond - 1);
    if (left > 0 && (shown != left - 1 || !inTime))
        throw std::runtime_error("the countdown goes from " + std::to_string(left) + " to " + std::to_string(shown) +
                                 " after " + std::to_string(took) + " ticks");
    if (left > 0 && !call.empty() && !world.hears(call)) throw std::runtime_error(call + " isn't called");
    whole = left > 0;
    left = shown;
}
