/*
 * Follows numbers on the screen from tick to tick and throws a std::runtime_error that quotes them
 * once they go wrong. Both checks remember what the last tick showed, so each count or countdown
 * needs calls without gaps.
 */
#include "tour/countChecks.h"

#include "client/widget/prizeEffects.h"
#include "engine/motion/Ticker.h"

#include <stdexcept>
#include <utility>

bool coinsRain(const World& world) { return world.find<CoinRain>() != nullptr; }

void WinCountCheck::tick(Money balance, Money field, Money owned) {
    steps += balance != std::exchange(lastBalance, balance);
    // Example: 1000 are owned, 640 and 358 are shown, so 2 are lacking. That passes once the
    // balance has changed twice. The first tick counts as a change, as `lastBalance` starts at -1.
    const Money lacking = owned - balance - field;
    if (lacking < 0 || lacking > steps)
        throw std::runtime_error("a balance of " + std::to_string(balance) + " and a win of " + std::to_string(field) +
                                 " don't make " + std::to_string(owned));
}

void CountdownCheck::tick(const World& world, int shown, const std::string& call) {
    if (shown == secondsLeft) return;
    const std::int64_t now = world.stage.ticker().now(), took = now - std::exchange(since, now);
    // One tick of tolerance either way. A number that was already there at the start may have been
    // shorter, but not longer.
    const bool inTime = took <= ticksPerSecond + 1 && (!seenFromStart || took >= ticksPerSecond - 1);
    if (secondsLeft > 0 && (shown != secondsLeft - 1 || !inTime))
        throw std::runtime_error("the countdown goes from " + std::to_string(secondsLeft) + " to " +
                                 std::to_string(shown) + " after " + std::to_string(took) + " ticks");
    if (secondsLeft > 0 && !call.empty() && !world.hears(call)) throw std::runtime_error(call + " isn't called");
    seenFromStart = secondsLeft > 0;
    secondsLeft = shown;
}
