#include "client/widget/casino/BetArea.h"

#include "client/assets.h"
#include "client/widget/put.h"
#include "engine/motion/Random.h"

#include <cmath>

namespace tables {

namespace {

constexpr double blinkSeconds = 0.45, faint = 0.4;

// Whole units: a stack that lies between two looks blurred.
Spot middleOf(const Area& box) {
    return {std::trunc(box.x + (box.width - chipSize) / 2), std::trunc(box.y + (box.height - chipSize) / 2)};
}

}  // namespace

BetArea::BetArea(const AreaRow& row, std::size_t place, const std::vector<Money>& stakes, Layers layers)
    : id(row.ids[place]),
      style(row.style),
      bet(layers.chips.make<ChipStack>(stakes, middleOf(boxOf(row, place)))),
      box(boxOf(row, place)),
      field(fieldOf(row, place)),
      stakes(stakes),
      layers(layers) {}

void BetArea::onClick(Money total) {
    bet.show(total);
    bet.drop();
}

void BetArea::removeChips() {
    bet.clear();
    if (won) won->clear();
    if (wonBox) wonBox->visible(false);
}

void BetArea::showWinPanel() {
    if (light) return;
    light = &put(layers.lights, areaLight, field);
    light->alpha(faint);
    light->scope().motion().tween(*light, blinkSeconds, {{Property::alpha, 1}}, {.repeat = -1, .back = true});
}

void BetArea::stopBlink() {
    if (light) light->dispose();
    light = nullptr;
}

// Stacks that move together rattle; all at once they would be one loud knock.
void BetArea::soundMoved() {
    scope().motion().after(randomUnit() * 0.2,
                           [] { assets.soundManager.playSfx(assets.gameAssetsManager, "move_chip"); });
}

void BetArea::removeLose() {
    bet.flyTo(offTable);
    soundMoved();
}

Spot BetArea::besideBet() const {
    if (style.winX >= 0) return {double(style.winX), bet.anchor.y};
    return {bet.anchor.x + style.win.x, bet.anchor.y + style.win.y};
}

void BetArea::addWinChip(Money amount) {
    if (!won) {
        won = &layers.chips.make<ChipStack>(stakes, besideBet());
        wonBox = &layers.amounts.make<AmountBox>();
    }
    won->show(amount);
    won->flyIn(offTable);
    soundMoved();
    scope().motion().after(flightSeconds, [this, amount] { wonBox->show(amount, won->middle()); });
}

void BetArea::getWinChips() {
    if (!bet.empty()) bet.flyTo(winBox);
    if (!won || won->empty()) return;
    won->flyTo(winBox);
    wonBox->visible(false);
}

}  // namespace tables
