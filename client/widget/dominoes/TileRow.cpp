/*
 * Keeps tiles on fixed places, where a tile's index in `positionArray` is the index of its place.
 * While dragging is on, one finger can lift a tile, and dropping it swaps it with the tile of the
 * nearest place. `settle` then brings the row back into line with the array, and `arranged` is
 * called if the order has changed.
 */
#include "client/widget/dominoes/TileRow.h"

#include <algorithm>
#include <cassert>
#include <cmath>

namespace {

constexpr double liftedScale = 1.15, settleSeconds = 0.15, farScale = 0.55;
constexpr Angle dealtTurn = Angle::radians(-1.2);

}  // namespace

TileRow::TileRow(std::vector<double> places) : places(std::move(places)) { touchable(false); }

Tile& TileRow::deal(Point from) {
    assert(positionArray.size() < places.size());
    auto& tile = make<Tile>();
    const Point start = toOwn(from);
    tile.at(start.x, start.y);
    tile.rotation(dealtTurn);
    tile.scale(farScale);
    // The tile isn't in the array yet, so the array's size is the index of its place.
    scope().clock().tween(tile, slideSeconds,
                          {{Property::x, places[positionArray.size()]},
                           {Property::y, 0},
                           {Tilt::rotation, Angle{}},
                           {Property::scaleX, 1},
                           {Property::scaleY, 1}});
    return *positionArray.emplace_back(&tile);
}

void TileRow::sweep(Point to) {
    const Point end = toOwn(to);
    for (Tile* tile : positionArray) {
        scope().clock().tween(
            *tile, slideSeconds,
            {{Property::x, end.x}, {Property::y, end.y}, {Property::scaleX, farScale}, {Property::scaleY, farScale}});
        scope().clock().tween(*tile, slideSeconds / 2, {{Property::alpha, 0}}, {.delay = slideSeconds / 2});
    }
}

void TileRow::removeTiles() {
    // Lets go of a held tile first, so that `held` doesn't point to a tile that is gone.
    canDrag(false);
    positionArray.clear();
    clear();
}

rules::domino::Tiles TileRow::faces() const {
    rules::domino::Tiles faces;
    for (const Tile* tile : positionArray)
        if (tile->face()) faces.push_back(*tile->face());
    return faces;
}

void TileRow::canDrag(bool on) {
    if (!on && held) settle();
    touchable(on);
}

void TileRow::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        auto* tile = dynamic_cast<Tile*>(&touch.target);
        // While a tile is held, further fingers can't lift another.
        if (touch.phase == Touch::began && tile && !held && touchable()) lift(*tile, touch.id);
        if (!held || touch.id != holdingFinger) continue;
        if (touch.phase == Touch::cancelled) {
            settle();
            continue;
        }
        const Point at = toOwn(touch.at), before = toOwn(touch.before);
        // Moving by the finger's step, not to its position, keeps the tile from jumping to the
        // finger.
        if (touch.phase == Touch::moved) held->at(held->x() + at.x - before.x, held->y() + at.y - before.y);
        if (touch.phase == Touch::ended) drop();
    }
}

void TileRow::lift(Tile& tile, int finger) {
    held = &tile;
    holdingFinger = finger;
    // The tile may still be gliding to its place, and that tween would pull against the finger.
    // Its turn may be cut short too, so it is set upright.
    scope().clock().purgeTweens(tile);
    tile.rotation({});
    tile.scale(liftedScale);
    tile.raise();
}

void TileRow::drop() {
    // Counts just the places in use, so a tile can't land beyond the end of the row.
    const auto taken = std::span(places).first(positionArray.size());
    const auto nearest = std::ranges::min_element(taken, {}, [this](double x) { return std::abs(x - held->x()); });
    Tile*& other = positionArray[std::size_t(nearest - taken.begin())];
    // Must be compared before the swap, because `other` refers to the array's entry, which then
    // holds the dropped tile.
    const bool changes = other != held;
    std::swap(*std::ranges::find(positionArray, held), other);
    settle();
    if (changes) arranged();
}

void TileRow::settle() {
    held = nullptr;
    for (std::size_t i = 0; i < positionArray.size(); ++i)
        scope().clock().tween(
            *positionArray[i], settleSeconds,
            {{Property::x, places[i]}, {Property::y, 0}, {Property::scaleX, 1}, {Property::scaleY, 1}});
}
