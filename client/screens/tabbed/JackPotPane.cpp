/*
 * Puts up the sign once in the constructor, then lets a timer drive the digits: update() only sets
 * the meter's target, while tick() moves the meter and writes its value into the two texts. Until
 * the first amount arrives there is no meter, and tick() returns early.
 */
#include "client/screens/tabbed/JackPotPane.h"

#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/put.h"

#include <algorithm>

namespace {

constexpr Money jackpotPlus = 22;
constexpr int ticksAStep = 4;

}  // namespace

JackPotPane::JackPotPane(const JackpotSign& skin)
    : skin(skin),
      tickTimer(
          scope(), everyTick, 0, [this] { tick(); }, Fn{}, this) {
    touchable(false);
    if (skin.sign.picture) put(*this, skin.sign);
    put(*this, skin.lights, skin.lightsAt, scope().clock());
    const Caption last = lastDigitsBeside(skin.digits, skin.lastDigits);
    if (skin.unlit) {
        putUnlit(*this, skin.digits, "888888888", 0.2);
        putUnlit(*this, last, "88", 0.2);
    }
    txtJackpot = &put(*this, skin.digits);
    txtJackpot2 = &put(*this, last);
    tickTimer.start();
}

void JackPotPane::update(std::optional<Money> amount) {
    if (!amount) return;
    if (!jackpot) jackpot.emplace(jackpotPlus);
    jackpot->retarget(*amount);
}

void JackPotPane::tick() {
    // One timer call in four moves the meter, for instance those at counts 4, 8 and 12.
    if (tickTimer.count() % ticksAStep != 0 || !jackpot) return;
    jackpot->tick();
    const auto [large, small] = meterDigits(jackpot->shown(), skin.leastDigits);
    showFitted(*txtJackpot, skin.digits, large);
    txtJackpot2->text(small);
}
