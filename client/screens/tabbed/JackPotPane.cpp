#include "client/screens/tabbed/JackPotPane.h"

#include "client/widget/lobby/GameIconItem.h"
#include "client/widget/put.h"

#include <algorithm>

namespace {

constexpr Money jackpotLead = 2400, jackpotPlus = 22;
constexpr int ticksAStep = 4;

}  // namespace

JackPotPane::JackPotPane(const JackpotSign& skin)
    : skin(skin),
      frames(
          scope(), everyTick, 0, [this] { tick(); }, Fn{}, this) {
    touchable(false);
    if (skin.sign.picture) put(*this, skin.sign);
    put(*this, skin.lights, skin.lightsAt, scope().motion());
    const Caption last = lastDigitsBeside(skin.digits, skin.lastDigits);
    if (skin.unlit) {
        putUnlit(*this, skin.digits, "888888888", 0.2);
        putUnlit(*this, last, "88", 0.2);
    }
    txtJackpot = &put(*this, skin.digits);
    txtJackpot2 = &put(*this, last);
    frames.start();
}

void JackPotPane::update(std::optional<Money> amount) {
    if (amount) currJackpotAmt = std::max<Money>(0, *amount - jackpotLead);
}

void JackPotPane::tick() {
    if (frames.count() % ticksAStep != 0 || !currJackpotAmt) return;
    *currJackpotAmt += jackpotPlus;
    const auto [large, small] = meterDigits(*currJackpotAmt, skin.leastDigits);
    showFitted(*txtJackpot, skin.digits, large);
    txtJackpot2->text(small);
}
