/*
 * Stacks a card's pictures in nodes and switches between its back and its face, by a timed flip or
 * by the player's own peel. The face sits in front, which starts hidden, and nothing can turn
 * until a face has been created. handOver passes the touches to a Squeeze; then either touched or
 * takeBack ends it and calls the stored callback.
 */
#include "client/widget/cards/Card.h"

#include "client/assets.h"
#include "client/widget/cards/turnOver.h"
#include "records/Cards.h"

namespace {

constexpr double flipSeconds = 0.2;

Image& putCentred(Node& into, std::string_view key, const Art& art) {
    auto& image = into.make<Image>(assets.gameAssetsManager.texture(key));
    image.centrePivot();
    image.size(art.width, art.height);
    return image;
}

}  // namespace

Card::Card(std::string_view flipSound)
    : flipSound(flipSound),
      clipLayer(make<Node>()),
      cardBody(clipLayer.make<Node>()),
      front(cardBody.make<Node>()),
      badge(make<Node>()) {
    touchable(false);
    touchAsOne(true);
    front.visible(false);
}

void Card::createBack() { back = &putCentred(cardBody, backcover.key, backcover); }

void Card::createCard(std::string_view code) {
    if (!back) createBack();
    back->visible(!code.empty());
    if (!code.empty()) face = &putCentred(front, code, backcover);
}

void Card::createBlackCard() { putCentred(cardBody, blackCard.key, blackCard); }

void Card::flipCard() {
    if (face) flip(*back, front);
}

void Card::closeCard() {
    if (face) flip(front, *back);
}

void Card::flip(Node& from, Node& to) {
    turnOver(from, to, flipSeconds, scope().clock());
    playFlipSound();
}

void Card::straighten() { scope().clock().tween(cardBody, 0.5, {{Tilt::rotation, Angle{}}}); }

void Card::handOver(Fn whenOpened) {
    if (!face) return whenOpened();
    opened = std::move(whenOpened);
    // The hand hangs on the card itself and not in clipLayer, whose clip window would cut it off
    // below the card.
    Image& hand = putCentred(*this, peelHint.key, peelHint);
    squeeze.emplace(Squeeze::Parts{clipLayer, cardBody, front, *face, *back, hand},
                    Size{double(backcover.width), double(backcover.height)});
    touchable(true);
}

void Card::takeBack() {
    if (!squeeze) return;
    // letGo must come before the reset: it lays the nodes flat and hides the hand, and these
    // outlive the squeeze.
    squeeze->letGo();
    squeeze.reset();
    touchable(false);
    flipCard();
    scope().clock().after(2 * flipSeconds, std::exchange(opened, {}));
}

void Card::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        if (!squeeze || &touch.target != this || !squeeze->follow(touch)) continue;
        squeeze.reset();
        touchable(false);
        // follow has already laid the card flat with its back on top, so the face must be shown
        // here.
        back->visible(false);
        front.visible(true);
        playFlipSound();
        // The member is emptied before the call, so the callback may hand the card over again
        // without losing the new callback.
        return std::exchange(opened, {})();
    }
}

Rect Card::touchArea() const {
    constexpr double width = backcover.width, height = backcover.height;
    return {-width / 2, -height / 2, width, height};
}

void Card::playFlipSound() const { assets.soundManager.playSfx(assets.gameAssetsManager, flipSound); }

void Card::createCount(int points) {
    putCentred(badge, pointsDisc.key, pointsDisc);
    putCentred(badge, numbered(pointsFigure.key, points), pointsFigure);
}

void Card::removePoint() { badge.clear(); }
