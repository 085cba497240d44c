/*
 * Shows one betting area through a round: chips are placed, confirmed, marked as won or lost,
 * paid, and flown to their owners or off the table. The chips, panels and amounts lie in layers
 * that the whole table shares, and the area keeps pointers to them, where null means that a part
 * isn't there. Tables with scattered chips hold confirmed and unconfirmed chips in separate heaps;
 * elsewhere `bet` holds both. `keepOnly` sets the confirmed amount from which later placements are
 * counted.
 */
#include "client/widget/casino/BetArea.h"

#include "client/global.h"
#include "client/widget/casino/areas.h"
#include "client/widget/casino/Fountain.h"
#include "client/widget/casino/sounds.h"
#include "client/widget/put.h"
#include "engine/motion/Random.h"

#include <algorithm>
#include <cassert>
#include <cmath>
#include <ranges>
#include <utility>

namespace tables {

namespace {

constexpr double pulseSeconds = 0.45, blinkSeconds = 0.5, faint = 0.4, withoutStake = 0.5;
constexpr double duskSeconds = 0.4, duskAlpha = 0.38, dawnSeconds = 0.2, fieldRim = 2;
constexpr double flashSeconds = 5. / ticksPerSecond, totalsAlpha = 0.7;
constexpr int flashes = 15;  // an odd number, so that the light is off at the end

// A null `total` is an area without this text. The size is set from the height again before
// shrinking, so that a long amount doesn't leave the next one small; a height of 20 gives 16.
void showTotal(Text* total, Money amount) {
    if (!total) return;
    TextStyle style = total->style();
    style.size = std::round(total->height() * 0.78);
    total->style(style);
    total->text(amount > 0 ? shownMoney(amount) : "");
    shrinkToBox(*total);
}

// Returns the place of a chip in its area. It has no fractions, since they would make chips look blurred.
Spot anchorOf(const AreaRow& row, const Area& box, double chip) {
    // Without an anchor in the record, the chip goes in the middle: a chip of 41 in a box 100 wide
    // at x 10 gets 39.5, cut to 39.
    const Spot by = row.anchor.value_or(Spot{(box.width - chip) / 2, (box.height - chip) / 2});
    return {std::trunc(box.x + by.x), std::trunc(box.y + by.y)};
}

}  // namespace

BetArea::BetArea(const AreaRow& row, std::size_t place, Table table)
    : zone{row.zone, table.values},
      id(row.ids[place]),
      bet(makeChips(Whose::own, anchorOf(row, boxOf(row, place), table.spec.chipStyle.size), table, table.chips)),
      row(row),
      box(boxOf(row, place)),
      field(fieldOf(row, place)),
      table(table),
      ownTotal(putTotal(row.totals.own)),
      confirmedTotal(putTotal(row.totals.confirmed)),
      othersTotal(putTotal(row.totals.others)) {
    putPanel(*this, row.ground);
    putPanel(table.labels, row.label);
    if (bet.style.stakeOnEach) stakeBox = &table.amounts.make<AmountBox>(bet.style.amountColour);
    // Without heaps, `unconfirmed` stays null, which is what `scattered()` tests, and the other
    // players' chips are made when they are first needed.
    if (zone.heaps.empty()) return;
    unconfirmed = &table.chips.make<ChipScatter>(bet.style, table.stakes, bet.anchor, Whose::own, zone);
    others = &makeChips(Whose::others, bet.anchor, table, table.othersChips);
    othersWon = &makeChips(Whose::others, bet.anchor, table, table.chips);
}

// The constructor calls this for `bet` before the member `table` is set, so the table comes as an
// argument. `zone` is declared first and is ready by then.
Chips& BetArea::makeChips(Whose whose, Spot anchor, const Table& on, Node& layer) {
    if (zone.area.width > 0) return layer.make<ChipScatter>(on.spec.chipStyle, on.stakes, anchor, whose, zone);
    return layer.make<ChipStack>(on.spec.chipStyle, on.stakes, anchor, whose);
}

// Adds the text for a total. There is a sign on the cloth at the left of each total.
Text* BetArea::putTotal(const Area& slot) const {
    if (slot.width == 0) return nullptr;
    // One slot height is left free for the sign, and 0.3 of it at the right: a slot of 100 by 20
    // leaves 74 for the text, starting 20 in.
    const Area room{slot.x + slot.height, slot.y, slot.width - slot.height * 1.3, slot.height};
    auto& total = put(table.amounts, {.at = room, .side = Side::Right, .font = "chineseFont"}, "");
    // This compares addresses, so callers must pass the record's own `totals`, not a copy.
    total.alpha(&slot == &row.totals.confirmed ? 1 : totalsAlpha);
    return &total;
}

// With `stakeAbove`, the box moves up as the stack rises; otherwise it lies at the style's offset
// from the chips' middle.
Spot BetArea::stakeAt() const {
    const auto [x, y] = bet.middle();
    const Spot below = bet.style.stake;
    return {x + below.x, row.style.stakeAbove ? y - bet.style.stakeAbove - bet.rise() : y + below.y};
}

// ---- chips

void BetArea::showPlacedChips(Money total) {
    // `total` includes the confirmed chips, so a scattered table shows just the rest here: with
    // 100 confirmed and a total of 150, the unconfirmed heap grows to 50.
    unconfirmed ? unconfirmed->growTo(total - confirmed) : bet.growTo(total);
    if (stakeBox) stakeBox->show(total, stakeAt());
    hideCoveredValues();
    showTotals(total);
}

// The chips change heaps here, but `confirmed` stays as it was until `keepOnly` sets it.
void BetArea::confirmBet() {
    if (unconfirmed) zone.heaps.front()->takeOver(*unconfirmed);
}

// `confirmed` is set before `showTotals` reads it. If the bet already has the amount, its chips
// are left alone. The bet must be final before `showTotals`, which may put other players' chips on
// top of it.
void BetArea::keepOnly(Money amount) {
    confirmed = amount;
    if (unconfirmed) unconfirmed->clear();
    if (amount == 0)
        bet.clear();
    else if (amount != bet.amount())
        bet.show(amount);
    bet.lift(false);
    hideAmounts();
    hideCoveredValues();
    showTotals(amount);
}

void BetArea::showTotals(Money own) {
    showTotal(ownTotal, own);
    showTotal(confirmedTotal, confirmed);
    stackOthersOnTop();
}

void BetArea::showOthers(Money amount) {
    // Without a node the amount counts as 0, so a report of 0 makes no chips and no sound.
    if (amount == (others ? others->amount() : 0)) return;
    if (!others) others = &makeChips(Whose::others, besideBet(row.style.others), table, table.othersChips);
    others->growTo(amount);
    stackOthersOnTop();
    showTotal(othersTotal, amount);
    for (const Name sound : bet.style.sounds.others) playMoveSound(sound);
}

// If the area has no separate place for other players' chips, they stand on top of the player's chips.
void BetArea::stackOthersOnTop() {
    // An equal x stands for a shared place. With a pitch of 5 and a rise of 20, the other chips
    // start 15 above the bet's anchor.
    if (others && others->anchor.x == bet.anchor.x) others->y(bet.anchor.y + bet.style.pitch - bet.rise());
}

// Removes all chips. The nodes for the next chips also get back into their usual order, since flights have changed
// which of them lie above which.
void BetArea::removeChips() {
    // Raising in this order leaves won chips above the bet where both share a layer.
    for (Chips* chips : std::initializer_list<Chips*>{&bet, unconfirmed, others, othersWon, won}) {
        if (!chips) continue;
        chips->clear();
        chips->raise();
    }
    keepOnly(0);
    showTotal(othersTotal, 0);
}

// The lights are disposed of and their pointers emptied, so that `addWinChips` makes new ones. The
// boxes are just hidden and used again.
void BetArea::hideAmounts() {
    for (Node** shine : {&payLight, &fountain})
        if (Node* lit = std::exchange(*shine, nullptr)) lit->dispose();
    for (AmountBox* box : {stakeBox, wonBox})
        if (box) box->visible(false);
}

// ---- panels

void BetArea::mark(bool wins) {
    // An earlier mark goes first, since its panels would otherwise stay with no pointer to them. A
    // winning area gets the dark panel too, unless the win mark uncovers it.
    stopBlink();
    if (!wins || !table.spec.winMark.uncovers) dark = putPanel(table.darkLayer, row.dark);
    if (wins) showWinPanel();
}

// Returns null if the record names no picture, so callers must test the result before they use it.
Image* BetArea::putPanel(Node& layer, const Panel& panel) const {
    if (panel.art.key.empty()) return nullptr;
    const auto [width, height] = pictureOf(panel.art).size;
    return &put(layer, {keyOf(panel, id), Media::Game}, {box.x + panel.by.x, box.y + panel.by.y, width, height});
}

Node* BetArea::putLight() const {
    const Area lit{field.x - areaGlow, field.y - areaGlow, field.width + 2 * areaGlow, field.height + 2 * areaGlow};
    return row.style.lights ? &put(table.lightLayer, areaLight, lit) : putPanel(table.lightLayer, row.light);
}

void BetArea::showWinPanel() {
    light = putLight();
    if (!light) return;
    // An area that wins without a bet of the player is lit at half strength.
    const double brightest = bet.empty() ? withoutStake : 1;
    light->alpha(brightest);
    if (table.spec.winMark.light == WinMark::steady) return;
    if (const auto kind = table.spec.winMark.light; kind != WinMark::pulsing) {
        // The light starts visible, so 15 flips end with it hidden, while blinking lasts until the
        // light is disposed of. The lambda keeps its own pointer and runs on the light's clock,
        // because `stopBlink` can remove the light and empty the member in the meantime.
        const auto flip = [panel = light] { panel->visible(!panel->visible()); };
        const bool once = kind == WinMark::flashing;
        light->scope().clock().after(once ? flashSeconds : blinkSeconds, flip, once ? flashes : 0);
        return;
    }
    // The light swings between 0.4 and 1 with a stake, and between 0.2 and 0.5 without one.
    light->alpha(faint * brightest);
    light->scope().clock().tween(*light, pulseSeconds, {{Property::alpha, brightest}}, {.repeat = -1, .back = true});
}

void BetArea::stopBlink() {
    for (Node* panel : {dark, light})
        if (panel) panel->dispose();
    // `addWinChips` tests `light` to see whether a win still needs one, and a second call here
    // must find nothing to dispose of.
    dark = light = nullptr;
}

void BetArea::darkenField(bool on) {
    if (on == !darkened.empty()) return;
    // The list is emptied at once, while the old pictures still fade, so the field can be darkened
    // again before they are gone.
    for (Node* old : std::exchange(darkened, {}))
        old->scope().clock().tween(*old, dawnSeconds, {{Property::alpha, 0}}, {.done = [old] { old->dispose(); }});
    if (!on || !row.dark.art.key.empty()) return;
    if (row.style.lights) {
        // The black quad stays 2 inside the field on all sides: a field of 100 by 60 gets 96 by
        // 56.
        darkened = {&table.darkLayer.make<Quad>(field.width - 2 * fieldRim, field.height - 2 * fieldRim, 0x000000)};
        darkened.front()->at(field.x + fieldRim, field.y + fieldRim);
        darkened.front()->touchable(false);
    } else if (row.ground.art.key.empty()) {
        return;
    }
    // Black copies of the ground and the label darken exactly their outlines. A panel without a
    // picture gives null and is left out.
    for (const auto& [layer, panel] : {std::pair{&table.darkLayer, &row.ground}, {&table.labels, &row.label}})
        if (Image* part = putPanel(*layer, *panel)) {
            part->colour(0x000000);
            darkened.push_back(part);
        }
    for (Node* part : darkened) {
        part->alpha(0);
        part->scope().clock().tween(*part, duskSeconds, {{Property::alpha, duskAlpha}});
    }
}

// ---- flights

void BetArea::playMoveSound(Name sound) {
    if (!sound.empty()) scope().clock().after(randomUnit() * bet.style.sounds.spread, [sound] { playSound(sound); });
}

void BetArea::removeLostChips() {
    bet.flyTo(bet.style.offTable);
    if (others) others->flyTo(bet.style.offTable);
    hideAmounts();
    playMoveSound(bet.style.sounds.lost);
}

Spot BetArea::besideBet(Spot by) const { return {bet.anchor.x + by.x, bet.anchor.y + by.y}; }

Spot BetArea::winPlace() const {
    // `winX` replaces the x; a negative one means that the place counts from the bet instead.
    if (row.style.winX >= 0) return {double(row.style.winX), bet.anchor.y};
    return besideBet(row.style.win);
}

Area BetArea::payoutArea() const {
    const auto [x, y] = winPlace();
    return unionOf(field, {x, y, bet.style.size, bet.style.size});
}

// Returns the greatest width at which the amounts of the stake and of the win still fit side by side.
double BetArea::amountWidth() const {
    // `makeRoom` moves the bet by `roomForWin` towards the win, so that is taken off: with 100
    // between them and 20 of room, 78 remain after a gap of 2.
    return stakeBox ? winPlace().x - bet.anchor.x - bet.style.roomForWin - 2 : AmountBox::size.width;
}

// Returns the places of all topmost chips that show a value, except those of this area.
std::vector<Area> BetArea::otherFaces() const {
    std::vector<Area> faces;
    // `won` must exist here, which `addWinChips` ensures before it sets the timer that calls this.
    for (const auto& node : won->parent()->children()) {
        const auto* stack = dynamic_cast<const ChipStack*>(node.get());
        if (!stack || stack == won || stack == &bet || stack->empty() || stack->owner() == Whose::others) continue;
        faces.push_back(stack->face());
    }
    return faces;
}

// Hides every chip value on the table that is partly covered, since players could misread it.
void BetArea::hideCoveredValues() const {
    std::vector<Area> above;
    // Later children lie on top, so going backwards, `above` holds the columns of the stacks over
    // this one. A stack joins it after its own test, or it could cover its own value.
    for (const auto& node : table.chips.children() | std::views::reverse) {
        auto* stack = dynamic_cast<ChipStack*>(node.get());
        if (!stack || stack->empty() || stack->owner() == Whose::others) continue;
        const Area value = stack->valueAt();
        const auto hides = [&value](const auto& other) {
            const auto* amount = dynamic_cast<const AmountBox*>(other.get());
            return amount && amount->hides(value);
        };
        stack->showValue(std::ranges::none_of(above, [&value](const Area& column) { return overlap(column, value); }) &&
                         std::ranges::none_of(table.amounts.children(), hides));
        above.push_back(stack->column());
    }
}

void BetArea::makeRoom() {
    if (stakeBox) stakeBox->narrow(amountWidth());
    // The goal counts from the present x, so a second call moves the parts further: with 20 of
    // room, from 50 to 70, then to 90.
    for (Node* part : std::initializer_list<Node*>{&bet, stakeBox})
        if (part)
            part->scope().clock().tween(*part, bet.style.flightIn, {{Property::x, part->x() + bet.style.roomForWin}});
}

void BetArea::addWinChips(Money amount) {
    // Both are made together, so `wonBox` exists whenever `won` does. At scattered tables the
    // stack goes into `values`, which lies above the heaps.
    if (!won) {
        won = &(unconfirmed ? table.values : table.chips)
                   .make<ChipStack>(bet.style, table.stakes, winPlace(), Whose::won);
        wonBox = &table.amounts.make<AmountBox>(AmountBox::textOnGold, wonPlate);
    }
    if (!light && !payLight) payLight = putLight();
    if (!fountain) fountain = &table.fountains.make<Fountain>(field);
    won->show(amount);
    won->flyIn(bet.style.offTable);
    playMoveSound(bet.style.sounds.won);
    makeRoom();
    const Spot at{won->middle().x + row.style.winAmount.x, won->middle().y + row.style.winAmount.y};
    // The amount waits until the chips have landed and looks for its place then, around the chips
    // that lie there at that time. The box must be shown before `hideCoveredValues`, which tests
    // the visible boxes.
    scope().clock().after(bet.style.flightIn, [this, amount, at] {
        wonBox->show(amount, at, field, amountWidth(), otherFaces());
        hideCoveredValues();
        for (ChipScatter* heap : zone.heaps) heap->hideValuesUnder(won->column());
    });
}

void BetArea::addOthersWinChips(Money amount) {
    if (!othersWon) othersWon = &makeChips(Whose::others, besideBet(row.style.othersWin), table, table.chips);
    othersWon->show(amount);
    othersWon->flyIn(bet.style.offTable);
    playMoveSound(bet.style.sounds.won);
}

void BetArea::collectHalf() {
    assert(scattered());  // only scattered chips can be divided into two halves
    // For a stake of 100, both nodes show 50, then one flies to the owner and the other off the
    // table. `returned` must take its half before the stake is cut.
    const auto halve = [this](Chips& stake, Chips& returned, Spot owner) {
        returned.show(stake.amount() / 2);
        stake.show(returned.amount());
        returned.flyTo(owner);
        stake.flyTo(bet.style.offTable);
    };
    const bool laid = won && !won->empty();  // the server may list the half that comes back as a win
    // Without a listed win, the node of the unconfirmed heap carries the returned half. `others`
    // and `othersWon` need no test, since the constructor makes them together with `unconfirmed`.
    halve(bet, laid ? static_cast<Chips&>(*won) : *unconfirmed, bet.style.winBox);
    halve(*others, *othersWon, bet.style.othersSeat);
    hideAmounts();
}

void BetArea::collectChips() {
    for (Chips* stack : std::initializer_list<Chips*>{&bet, won}) {
        if (!stack || stack->empty()) continue;
        stack->flyTo(bet.style.winBox);
        playMoveSound(bet.style.sounds.collected);
    }
    for (Chips* theirs : {others, othersWon})
        if (theirs) theirs->flyTo(bet.style.othersSeat);
    hideAmounts();
}

// `confirmed` and the totals keep their values; the stake box is shown again with the new amount.
void BetArea::addRefundChips(Money amount) {
    bet.show(amount);
    if (stakeBox) stakeBox->show(amount, stakeAt());
}

}  // namespace tables
