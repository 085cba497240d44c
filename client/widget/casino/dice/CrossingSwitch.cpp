#include "client/widget/casino/dice/CrossingSwitch.h"

#include "client/widget/casino/dice/pieces.h"
#include "client/widget/put.h"

namespace tables {

CrossingSwitch::CrossingSwitch(const CrossingSpec& spec, BetAreas& areas)
    : leftBtn(put(*this, spec.left)),
      rightBtn(put(*this, spec.right)),
      keepingApart(scope(), everyTick, 0, [this] { keepApart(); }) {
    for (const auto& [falling, rising] : spec.crossings) {
        BetArea& lower = *areas.find(falling);
        crossings.push_back({lower, *areas.find(rising), putByMiddle(areas.sign, spec.arrow, lower.bet.middle())});
    }
    leftBtn.tapped.connect(scope(), [this] { choose(false); });
    rightBtn.tapped.connect(scope(), [this] { choose(true); });
    showMode();
    keepingApart.start();
}

void CrossingSwitch::choose(bool right) {
    if (right == rightMode) return;
    rightMode = right;
    clickSound();
    showMode();
}

void CrossingSwitch::showMode() {
    leftBtn.alpha(rightMode ? 0.5 : 1);
    rightBtn.alpha(rightMode ? 1 : 0.5);
    for (const auto& [falling, rising, arrow] : crossings) {
        rising.touchable(rightMode);
        arrow.rotation(Angle::degrees(rightMode ? -45 : 45));
    }
}

// Moves two stacks apart that lie in the same place, since they would hide each other. The stack
// on the falling diagonal moves to the upper left, the other to the upper right.
void CrossingSwitch::keepApart() {
    for (const auto& [falling, rising, arrow] : crossings) {
        const double step = falling.bet.empty() || rising.bet.empty() ? 0 : 20;
        falling.bet.pivot(step, step / 2);
        rising.bet.pivot(-step, step / 2);
    }
}

}  // namespace tables
