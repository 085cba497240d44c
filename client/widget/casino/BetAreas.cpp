/*
 * Stacks the table's shared layers, fills them with areas, and turns touches into the signals
 * `tapped` and `held`. A touch that begins on an area is kept in `holds` until it ends. Where long
 * touches take chips back, a timer measures the holds, lifts the chips first and then sends
 * `held`, after which the release no longer counts as a tap.
 */
#include "client/widget/casino/BetAreas.h"

#include "client/widget/put.h"

#include <algorithm>

namespace tables {

namespace {

constexpr int liftedAfter = 5, takenAfter = 16;  // ticks that the player has seen since his touch

}  // namespace

BetAreas::BetAreas(const TableSpec& spec, const std::vector<Money>& stakes)
    : ground(make<Node>()),
      sign(make<Node>()),
      holdTakesBack(spec.chipStyle.holdTakesBack),
      holdTimer(scope(), everyTick, 0, [this] { countHolds(); }) {
    harmless(true);  // chips cost nothing until the player confirms them
    auto& boxes = make<Node>();
    const auto layer = [this]() -> Node& { return make<Node>(); };
    Node* belowInscriptions = nullptr;
    if (!spec.inscriptions.key.empty()) {
        belowInscriptions = &layer();
        put(*this, pictureOf(spec.inscriptions), {belowHeader.x, belowHeader.y}).touchable(false);
    }
    Node& chips = layer();
    Node& othersChips = belowInscriptions ? *belowInscriptions : chips;
    // Braces evaluate from left to right, so the new layers are stacked in this order. `chips` had
    // to exist earlier, as `othersChips` may be the same node, and is raised afterwards.
    const BetArea::Table table{spec, stakes, othersChips, layer(), layer(), layer(), layer(), chips, layer(), layer()};
    sign.touchable(false);
    for (Node* upper : {&sign, &table.chips, &table.values, &table.amounts}) upper->raise();
    if (spec.winMark.overChips)
        for (Node* upper : {&table.darkLayer, &table.lightLayer, &table.amounts}) upper->raise();
    table.darkLayer.alpha(spec.winMark.dim);
    for (const AreaRow& row : spec.areas)
        for (std::size_t place = 0; place < row.ids.size(); ++place)
            areas.push_back(&boxes.make<BetArea>(row, place, table));
}

BetArea* BetAreas::find(Name id) const {
    const auto found = std::ranges::find(areas, id, &BetArea::id);
    return found == areas.end() ? nullptr : *found;
}

void BetAreas::resetTable() {
    for (BetArea* area : areas) area->removeChips();
    stopBlink();
}

void BetAreas::darken(bool on) {
    for (BetArea* area : areas) area->darkenField(on);
}

void BetAreas::stopBlink() {
    for (BetArea* area : areas) area->stopBlink();
}

BetArea* BetAreas::areaOf(const Node& touched) const {
    // A touch on the player's own chips counts for the area beneath them, though they lie in
    // another layer.
    const auto found = std::ranges::find_if(areas, [&](BetArea* a) { return a == &touched || &a->bet == &touched; });
    return found == areas.end() ? nullptr : *found;
}

void BetAreas::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        const auto hold = std::ranges::find(holds, touch.id, &Hold::finger);
        if (touch.phase == Touch::began) {
            if (BetArea* area = areaOf(touch.target)) holds.push_back({touch.id, area, Ticker::current().now(), false});
            if (holdTakesBack) holdTimer.start();
        } else if (touch.phase != Touch::moved && hold != holds.end()) {
            // This is a copy, since `erase` removes the entry while its values are still needed.
            const auto [finger, area, began, isLong] = *hold;
            holds.erase(hold);
            area->bet.lift(false);
            if (touch.phase == Touch::ended && !isLong) tapped(*area);
        }
    }
}

void BetAreas::countHolds() {
    // The timer stops itself in the first tick without a finger on an area.
    if (holds.empty()) return holdTimer.stop();
    for (std::size_t i = 0; i < holds.size(); ++i) {
        auto& [finger, area, began, isLong] = holds[i];
        if (isLong) continue;
        // After a stall, many ticks pass at once, and a short tap isn't a long touch for that.
        const auto lasted = Ticker::current().seenFor(began);
        // A touch of 4 ticks leaves the chips down, 5 to 15 lift them and still end as a tap, and
        // 16 send `held` once.
        if (lasted >= liftedAfter) area->bet.lift(true);
        isLong = lasted >= takenAfter;
        if (isLong) held(*area);
    }
}

}  // namespace tables
