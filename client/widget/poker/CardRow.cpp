/*
 * Builds a row of cards that can be turned up, marked and celebrated. Each place keeps its glow,
 * card and mark as separate nodes, so that one can move or fade without the others. `reveal` turns
 * cards up in sequence and then reports back, `showWinners` starts the motions of a finished hand,
 * and `reset` ends them and covers all cards for the next one.
 */
#include "client/widget/poker/CardRow.h"

#include "client/widget/put.h"
#include "records/Cards.h"
#include "records/poker/PokerSpec.h"

#include <algorithm>

namespace poker {

// The colours of cards that haven't won. They are dark, but stronger than usual, so that the player can still tell
// hearts from spades.
constexpr Tone lost{.saturation = 0.2f, .brightness = -0.28f};

class CardRow::Place : public Node {
public:
    // The glow is made first and so lies behind the card, and the mark lies in front. Without a
    // mark picture an empty node stands in, so the mark can be switched without a check.
    Place(const Picture& markPicture, double markBelow, Fn tapped)
        : glow(putCentred(cardGlow, 0)),
          holder(make<Node>()),
          mark(markPicture ? putCentred(markPicture, markBelow) : make<Node>()),
          tapped(std::move(tapped)) {
        touchAsOne(true);
    }

    // Puts a new, covered card into the holder. Clearing `open` is what lets `reveal` turn this
    // place up again.
    void close() {
        holder.clear();
        card = &holder.make<Card>(flipSound);
        card->createBack();
        open = false;
    }

    Node &glow, &holder, &mark;
    Card* card = nullptr;
    bool open = false;

protected:
    Rect touchArea() const override {
        // The origin of a place is the middle of its card, so the area reaches half a card to each
        // side.
        return {-backcover.width / 2., -backcover.height / 2., double(backcover.width), double(backcover.height)};
    }
    void touched(std::span<const Touch> touches) override {
        for (const Touch& touch : touches)
            if (touch.phase == Touch::ended) tapped();
    }

private:
    Node& putCentred(const Picture& picture, double y) {
        Image& image = put(*this, Placed{picture, {0, y}});
        image.centrePivot();
        return image;
    }

    Fn tapped;
};

CardRow::CardRow(std::span<const Spot> middles, double cardScale, const Picture& mark, double markBelow) {
    for (const Spot middle : middles) {
        // The index is taken before the place is added, so the first place gets 0.
        Place& place = make<Place>(mark, markBelow, [this, index = places.size()] { tapped(index); });
        place.at(middle.x, middle.y);
        place.scale(cardScale);
        places.push_back(&place);
    }
    touchable(false);
    reset();
}

// The list may be shorter than the row, and the places beyond it stay as they are, but it must not
// be longer.
void CardRow::reveal(const Cards& cards, Done shown, double apart) {
    constexpr double flipSeconds = 0.4;
    double delay = 0, end = 0;
    for (std::size_t i = 0; i < cards.size(); ++i) {
        // An empty code is tested first and leaves the place unopened, so a later call can still
        // turn it up. A card that is already open is skipped and takes up no time.
        if (cards[i].empty() || std::exchange(places[i]->open, true)) continue;
        Card& card = *places[i]->card;
        card.createCard(cards[i]);
        card.scope().clock().after(delay, [&card] { card.flipCard(); });
        // Three cards at intervals of 0.3 start at 0, 0.3 and 0.6 seconds, so `shown` is due at
        // 0.6 + 0.4 = 1 second.
        end = delay + flipSeconds;
        delay += apart;
    }
    if (!shown) return;
    // No card had to be turned, so there is nothing to wait for.
    if (end == 0) return shown();
    scope().clock().after(end, std::move(shown));
}

void CardRow::close(std::size_t place) { places[place]->close(); }

void CardRow::reset() {
    // The glow repeats without end and a `shown` may still be pending; both would otherwise run on
    // into the next hand.
    scope().clock().purge();
    for (Place* place : places) {
        place->close();
        place->tone({});
        // The purge may have stopped a jump halfway, so the card is put back to its resting
        // height.
        place->holder.y(0);
        place->glow.visible(false);
        place->mark.visible(false);
    }
}

void CardRow::mark(std::size_t place, bool on) { places[place]->mark.visible(on); }

Flags CardRow::marked() const {
    Flags flags;
    for (const Place* place : places) flags.push_back(place->mark.visible());
    return flags;
}

// If the hand has won, all cards jump one after another, and the winning cards glow.
void CardRow::showWinners(const Flags& wins) {
    // The flags are read for every place of the row, so there must be at least as many of them as
    // places.
    const bool won = std::ranges::count(wins, true) > 0;
    for (std::size_t i = 0; i < places.size(); ++i) {
        Place& place = *places[i];
        if (won)
            scope().clock().tween(place.holder, 0.16, {{Property::y, -18}},
                                  {.delay = 0.07 * double(i), .repeat = 1, .back = true});
        if (!wins[i]) {
            place.tone(lost);
            continue;
        }
        place.glow.visible(true);
        place.glow.alpha(1);
        scope().clock().tween(place.glow, 0.5, {{Property::alpha, 0.35}},
                              {.ease = sineInOut, .repeat = -1, .back = true});
    }
}

Node& CardRow::card(std::size_t place) const { return *places[place]; }

}  // namespace poker
