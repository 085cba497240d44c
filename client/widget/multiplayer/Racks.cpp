/*
 * Shows cards on three ledges and swaps two of them by taps or a drag. `names` and `images` run in
 * parallel, and the index of a card decides its place through rackSpot(). touched() follows one
 * finger at a time and ends its touch with drop(), which may choose a card or swap two; settle()
 * then moves the images to where their indices say.
 */
#include "client/widget/multiplayer/Racks.h"

#include "engine/display/fingertip.h"

#include <algorithm>

namespace multiplayer {

namespace {

constexpr double rackScale = 0.64, rackPitch = 78, rackCentre = 480;
constexpr double rowMiddles[] = {170, 296, 422}, ledgeBelow = 62;
constexpr Extent rackCard{cardBack.width * rackScale, cardBack.height* rackScale};

Spot rackSpot(int card) {
    // Cards 0 to 2 are in row 0, 3 to 7 in row 1 and 8 to 12 in row 2. Card 8 has first = 8 and
    // count = 5, so it lies at x = 480 - 2 * 78 = 324, y = 422.
    const int row = card < 3 ? 0 : card < 8 ? 1 : 2, first = row == 0 ? 0 : 5 * row - 2, count = row == 0 ? 3 : 5;
    return {rackCentre + rackPitch * (card - first - (count - 1) / 2.), rowMiddles[row]};
}

}  // namespace

Racks::Racks() : cardLayer(make<Node>()) {
    harmless(true);  // only LAY lays the cards
    for (std::size_t i = 0; i < labels.size(); ++i) {
        const Spot middle{rackCentre, rowMiddles[i] + ledgeBelow};
        i == 0 ? putCentred(*this, "rack/front", {272, 40}, middle) : putCentred(*this, "rack/row", {430, 40}, middle);
        labels[i] = &make<Node>();
    }
    // The layer was made first, so without this the ledges would lie over the cards.
    cardLayer.raise();
}

void Racks::show(const std::vector<std::string>& wanted) {
    if (wanted == names) return;
    finger = held = chosen = none;
    const auto before = std::exchange(names, wanted);
    // The same cards in a new order keep their images, which glide over. Each image is found by
    // its name in the old order, so the names must differ.
    if (std::ranges::is_permutation(names, before)) {
        const auto known = images;
        std::ranges::transform(names, images.begin(), [&](const std::string& name) {
            return known[std::size_t(std::ranges::find(before, name) - before.begin())];
        });
        return settle();
    }
    cardLayer.clear();
    images.clear();
    for (int card = 0; const std::string& name : names)
        images.push_back(&putCentred(cardLayer, cardPicture(name), rackCard, rackSpot(card++)));
}

void Racks::deal(Spot from) {
    for (double delay = 0; Image * image : images) flyIn(*image, from, delay += 0.05);
}

void Racks::setLabel(int row, std::string_view words, std::uint32_t colour) {
    Node& label = *labels[std::size_t(row)];
    label.clear();
    putWords(label, words, {rackCentre, rowMiddles[row] + ledgeBelow}, 220, 21, colour);
}

Point Racks::spotOf(const std::string& name) const {
    const Spot spot = rackSpot(int(std::ranges::find(names, name) - names.begin()));
    return toStage({spot.x, spot.y});
}

// ---- fingers

Rect Racks::touchArea() const {
    const double width = 5 * rackPitch, top = rowMiddles[0] - rackCard.height / 2;
    return {rackCentre - width / 2, top, width, rowMiddles[2] + rackCard.height / 2 - top};
}

int Racks::cardAt(Point own) const {
    // Goes by the places at rest, not by where an image is now. Columns meet at half the pitch: at
    // x = 363, between cards 8 and 9, the lower index wins.
    for (int card = 0; card < std::ssize(names); ++card)
        if (const Spot spot = rackSpot(card);
            std::abs(own.x - spot.x) <= rackPitch / 2 && std::abs(own.y - spot.y) <= rackCard.height / 2)
            return card;
    return none;
}

void Racks::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        // The tap of one thumb ends when the other thumb comes down.
        if (touch.phase == Touch::began && finger != none && !drags) {
            // The first tap counts as ended on its own card, so it chooses or swaps before the new
            // finger's card is looked up.
            finger = none;
            drop(held);
        }
        if (touch.phase == Touch::began && finger == none) {
            held = cardAt(toOwn(touch.begin));
            if (held == none) continue;
            finger = touch.id;
            settle();
            images[std::size_t(held)]->raise();
        }
        if (touch.id != finger) continue;
        drags = touch.phase == Touch::moved && (drags || placeMeant(touch) != touch.begin);
        if (touch.phase == Touch::moved) {
            const Point from = toOwn(touch.begin), to = toOwn(touch.at);
            const Spot rest = rackSpot(held);
            images[std::size_t(held)]->at(rest.x + to.x - from.x, rest.y + to.y - from.y);
        } else if (touch.phase != Touch::began) {
            finger = none;
            drop(touch.phase == Touch::ended ? cardAt(toOwn(placeMeant(touch))) : none);
        }
    }
}

void Racks::drop(int onto) {
    // If no card is chosen, a tap on 2 chooses it. Then a tap on 9 swaps 9 and 2, while a second
    // tap on 2 calls swap(2, 2), which does nothing, so 2 is just no longer chosen. A drag onto
    // another card swaps those two, whatever was chosen, and `none` keeps the choice.
    const int card = std::exchange(held, none), before = chosen;
    if (onto == card && before == none)
        chosen = card;
    else if (onto != none)
        chosen = none, swap(card, onto == card ? before : onto);
    settle();
}

void Racks::swap(int one, int other) {
    if (one == other) return;
    // Both lists change together, or a name would belong to the wrong picture.
    std::swap(names[std::size_t(one)], names[std::size_t(other)]);
    std::swap(images[std::size_t(one)], images[std::size_t(other)]);
    playSound(sfx::play);
    changed();
}

// Lets each card glide to its place. A chosen card stands higher and is brighter than the others.
void Racks::settle() {
    for (int card = 0; Image * image : images) {
        const Spot to = rackSpot(card);
        auto& motion = image->scope().clock();
        motion.purgeTweens(*image);
        image->alpha(1);
        image->tone({.brightness = card == chosen ? 0.12f : 0.f});
        // `card` is counted up only here, at its last use, because the lines above need the same
        // index.
        motion.tween(*image, 0.15, {{Property::x, to.x}, {Property::y, to.y - (card++ == chosen ? 14 : 0)}});
    }
}

}  // namespace multiplayer
