/*
 * Piles up used cards, each a little higher than the last, and slides the whole pile off once it
 * exceeds 100 cards.
 */
#include "client/widget/banker/DiscardPile.h"

#include "client/widget/banker/HandBox.h"

namespace banker {

void DiscardPile::addDiscard(Card& card) {
    add(card.take());
    // The new card is already counted, so the first one lands at 117.9, 161.5.
    const auto height = double(children().size());
    scope().clock().tween(card, 0.3,
                          {{Property::x, 118 - 0.1 * height},
                           {Property::y, 162 - 0.5 * height},
                           {Property::scaleX, 0.5 * HandBox::cardSize},
                           {Property::scaleY, 0.35 * HandBox::cardSize},
                           {Tilt::skewX, Angle::radians(0.27)}});
}

double DiscardPile::removeIfHigh() {
    constexpr std::size_t highest = 100;
    constexpr double pause = 0.5, way = 1;
    if (children().size() <= highest) return 0;
    // The node itself has moved, so it must return to 0, 0 or the next pile would miss the tray.
    const auto gone = [this] {
        clear();
        at(0, 0);
    };
    scope().clock().tween(*this, way, {{Property::x, 350}, {Property::y, -300}}, {.delay = pause, .done = gone});
    return pause + way;
}

}  // namespace banker
