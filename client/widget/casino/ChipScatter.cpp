/*
 * Scatters chips at random over an area and keeps each chip's picture and value as a pair. The
 * values lie in a layer of the shared `ChipZone`, so whatever moves or clears a heap must do the
 * same to its values. Several heaps can overlap in a zone; after each change `hideCoveredValues`
 * goes through all of them to decide which values may be seen.
 */
#include "client/widget/casino/ChipScatter.h"

#include "client/widget/put.h"
#include "engine/motion/Random.h"

#include <cmath>
#include <ranges>

namespace tables {

namespace {

constexpr double shrunk = 0.85, throwSeconds = 0.3;
constexpr Spot ownHand{480, 640};
constexpr std::size_t mostScattered = 60;  // more chips would only cover each other

}  // namespace

ChipScatter::ChipScatter(const ChipStyle& style, const std::vector<Money>& stakes, Spot anchor, Whose whose,
                         ChipZone& zone)
    : Chips(style, stakes, anchor), whose(whose), zone(zone), values(zone.values.make<Node>()) {
    touchable(false);
    values.at(anchor.x, anchor.y);
    // Heaps must be made from the lowest to the highest, because `hideCoveredValues` relies on
    // this order. The zone keeps a plain pointer, so a heap must stay valid as long as the zone is
    // used.
    zone.heaps.push_back(this);
}

void ChipScatter::clear() {
    Chips::clear();
    if (pieces.empty()) return;
    pieces.clear();
    Node::clear();
    values.clear();
    // Chips of other heaps that lay under these can show their values again.
    hideCoveredValues();
}

void ChipScatter::show(Money amount) {
    clear();
    scatter(amount, std::nullopt);
}

void ChipScatter::growTo(Money amount) {
    // Adding chips can't lower the sum, so a smaller amount is scattered anew. From 100 to 150,
    // only chips for 50 are thrown.
    if (amount < worth) return show(amount);
    scatter(amount - worth, whose == Whose::own ? ownHand : style.othersSeat);
}

void ChipScatter::takeOver(ChipScatter& other) {
    for (const Piece& piece : other.pieces) lay(piece.chip, piece.middle, std::nullopt);
    worth += other.worth;
    // Comes last, because the lines above still read the other heap. It also updates the hidden
    // values if both share a zone.
    other.clear();
}

void ChipScatter::scatter(Money more, std::optional<Spot> from) {
    worth += more;
    const auto [x, y, width, height] = zone.area;
    for (const ChipShown& chip : split(more))
        lay(chip, {std::trunc(x + randomUnit() * width), std::trunc(y + randomUnit() * height)}, from);
    hideCoveredValues();
}

void ChipScatter::lay(const ChipShown& chip, Spot middle, std::optional<Spot> from) {
    // The oldest chip makes room for the new one. `worth` doesn't change, so the heap still counts
    // the full amount.
    if (pieces.size() == mostScattered) {
        for (Node* part : {pieces.front().picture, pieces.front().value}) part->dispose();
        pieces.erase(pieces.begin());
    }
    // Won chips are shrunk as well, not only those of other players.
    const double size = style.size * (whose == Whose::own ? 1 : shrunk);
    // `middle` is a place on the stage, while the pictures lie relative to the anchor: with size
    // 40, middle 300 and anchor 250, the corner is at 30.
    const Spot corner{std::round(middle.x - size / 2) - anchor.x, std::round(middle.y - size / 2) - anchor.y};
    Node& picture = put(*this, {chip.picture, Media::Game}, {corner.x, corner.y, size, size});
    Node& value = putValue(values, chip.value, corner, size);
    pieces.push_back({chip, middle, &picture, &value});
    if (!from) return;
    for (Node* part : {&picture, &value}) {
        const Point rest{part->x(), part->y()};
        // Shifts the picture and its value by the same distance, so that the value stays on its
        // chip throughout the throw.
        part->at(rest.x + from->x - middle.x, rest.y + from->y - middle.y);
        scope().clock().tween(*part, throwSeconds, {{Property::x, rest.x}, {Property::y, rest.y}});
    }
}

// Hides the values of chips that are covered. All values lie above all chips, so a covered chip's value would otherwise
// be seen on the chip that covers it.
void ChipScatter::hideCoveredValues() const {
    // A chip counts as covered if the middle of a higher one lies within this ellipse. For size 40
    // it reaches 26.4 sideways and 20 up or down: a chip 20 aside and 10 higher covers, one 20
    // aside and 15 higher doesn't.
    const double across = style.size * 0.66, down = style.size * 0.5;
    std::vector<Spot> above;
    for (const ChipScatter* heap : zone.heaps | std::views::reverse)
        for (const Piece& piece : heap->pieces | std::views::reverse) {
            const auto covers = [&](Spot other) {
                return std::hypot((other.x - piece.middle.x) / across, (other.y - piece.middle.y) / down) < 1;
            };
            // Also shows values again that `hideValuesUnder` has hidden, so that function must be
            // called after this one.
            piece.value->visible(std::ranges::none_of(above, covers));
            above.push_back(piece.middle);
        }
}

void ChipScatter::hideValuesUnder(const Area& column) const {
    const double aside = style.size / 3;  // how far a value reaches from the middle of its chip
    for (const Piece& piece : pieces) {
        const auto [x, y] = piece.middle;
        if (x + aside > column.x && x - aside < column.x + column.width && y > column.y && y < column.y + column.height)
            piece.value->visible(false);
    }
}

void ChipScatter::placeAt(Spot to) {
    Chips::placeAt(to);
    // The values aren't children of this node and wouldn't follow it.
    values.at(to.x, to.y);
}

void ChipScatter::fly(Spot to, double seconds) {
    Chips::fly(to, seconds);
    scope().clock().tween(values, seconds, {{Property::x, to.x}, {Property::y, to.y}});
}

}  // namespace tables
