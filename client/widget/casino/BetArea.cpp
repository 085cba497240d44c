#include "client/widget/casino/BetArea.h"

#include "client/widget/casino/sounds.h"
#include "client/widget/put.h"
#include "engine/motion/Random.h"

#include <cmath>

namespace tables {

namespace {

constexpr double pulseSeconds = 0.45, blinkSeconds = 0.5, faint = 0.4;

// Whole units: a stack that lies between two looks blurred.
Spot anchorOf(const AreaRow& row, const Area& box, double chip) {
    const Spot by = row.anchor.value_or(Spot{(box.width - chip) / 2, (box.height - chip) / 2});
    return {std::trunc(box.x + by.x), std::trunc(box.y + by.y)};
}

}  // namespace

BetArea::BetArea(const AreaRow& row, std::size_t place, Table table)
    : id(row.ids[place]),
      bet(table.chips.make<ChipStack>(table.spec.chipStyle, table.stakes,
                                      anchorOf(row, boxOf(row, place), table.spec.chipStyle.size))),
      row(row),
      box(boxOf(row, place)),
      field(fieldOf(row, place)),
      table(table) {
    putPanel(*this, row.ground);
    putPanel(table.labels, row.label);
    if (bet.style.stakeOnEach) stakeBox = &table.amounts.make<AmountBox>(bet.style.amountColour);
}

Spot BetArea::stakeAt() const {
    const auto [x, y] = bet.middle();
    const Spot below = bet.style.stake;
    return {x + below.x, row.style.stakeAbove ? y - bet.style.stakeAbove - bet.rise() : y + below.y};
}

void BetArea::onClick(Money total) {
    bet.show(total);
    bet.drop();
    if (stakeBox) stakeBox->show(total, stakeAt());
}

void BetArea::removeChips() {
    bet.clear();
    if (won) won->clear();
    hideAmounts();
}

void BetArea::hideAmounts() {
    for (AmountBox* box : {stakeBox, wonBox})
        if (box) box->visible(false);
}

// ---- panels

void BetArea::mark(bool wins) {
    stopBlink();
    if (!wins || !table.spec.winMark.uncovers) dark = putPanel(table.darkLayer, row.dark);
    if (wins) showWinPanel();
}

Node* BetArea::putPanel(Node& layer, const Panel& panel) const {
    if (panel.art.key.empty()) return nullptr;
    const auto [width, height] = pictureOf(panel.art).size;
    return &put(layer, {keyOf(panel, id), Media::Game}, {box.x + panel.by.x, box.y + panel.by.y, width, height});
}

void BetArea::showWinPanel() {
    light = row.style.lights ? &put(table.lightLayer, areaLight, field) : putPanel(table.lightLayer, row.light);
    if (!light || table.spec.winMark.light == WinMark::steady) return;
    if (table.spec.winMark.light == WinMark::blinking) {
        light->scope().motion().after(
            blinkSeconds, [panel = light] { panel->visible(!panel->visible()); }, 0);
        return;
    }
    light->alpha(faint);
    light->scope().motion().tween(*light, pulseSeconds, {{Property::alpha, 1}}, {.repeat = -1, .back = true});
}

void BetArea::stopBlink() {
    for (Node* panel : {dark, light})
        if (panel) panel->dispose();
    dark = light = nullptr;
}

// ---- flights

void BetArea::soundMoved(Text sound) {
    if (!sound.empty()) scope().motion().after(randomUnit() * bet.style.sounds.spread, [sound] { playSound(sound); });
}

void BetArea::removeLose() {
    bet.flyTo(bet.style.offTable);
    hideAmounts();
    soundMoved(bet.style.sounds.lost);
}

Spot BetArea::besideBet() const {
    if (row.style.winX >= 0) return {double(row.style.winX), bet.anchor.y};
    return {bet.anchor.x + row.style.win.x, bet.anchor.y + row.style.win.y};
}

// Side by side, the stake and the win are told in boxes that leave each other free.
double BetArea::amountWidth() const {
    return stakeBox ? besideBet().x - bet.anchor.x - bet.style.makeRoom - 2 : AmountBox::size.width;
}

void BetArea::makeRoom() {
    if (stakeBox) stakeBox->narrow(amountWidth());
    for (Node* part : std::initializer_list<Node*>{&bet, stakeBox})
        if (part)
            part->scope().motion().tween(*part, bet.style.flightIn, {{Property::x, part->x() + bet.style.makeRoom}});
}

void BetArea::addWinChip(Money amount) {
    if (!won) {
        won = &table.chips.make<ChipStack>(bet.style, table.stakes, besideBet());
        wonBox = &table.amounts.make<AmountBox>(bet.style.amountColour);
    }
    won->show(amount);
    won->flyIn(bet.style.offTable);
    soundMoved(bet.style.sounds.won);
    makeRoom();
    const Spot at{won->middle().x + row.style.winAmount.x, won->middle().y + row.style.winAmount.y};
    scope().motion().after(bet.style.flightIn, [this, amount, at] { wonBox->show(amount, at, amountWidth()); });
}

void BetArea::getWinChips() {
    for (ChipStack* stack : {&bet, won}) {
        if (!stack || stack->empty()) continue;
        stack->flyTo(bet.style.winBox);
        soundMoved(bet.style.sounds.collected);
    }
    hideAmounts();
}

void BetArea::addRefundChips(Money amount) {
    bet.show(amount);
    if (stakeBox) stakeBox->show(amount, stakeAt());
}

}  // namespace tables
