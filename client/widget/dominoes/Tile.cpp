/*
 * Shows a tile as two pictures in one place, of which one is visible at rest. `createCard` sets
 * the face without showing it, and the flips turn one picture over into the other with a sound.
 */
#include "client/widget/dominoes/Tile.h"

#include "client/assets.h"
#include "client/widget/cards/turnOver.h"
#include "records/Dominoes.h"

namespace {

constexpr double halfFlip = 0.1;

Image& putSide(Node& into) {
    auto& side = into.make<Image>(assets.gameAssetsManager.texture(cardback.key));
    side.centrePivot();
    return side;
}

}  // namespace

Tile::Tile() : front(putSide(*this)), back(putSide(*this)) {
    touchAsOne(true);
    front.visible(false);
}

void Tile::createCard(rules::domino::Tile tile) {
    named = tile;
    front.texture(assets.gameAssetsManager.texture(nameOf(tile)));
}

void Tile::flipCard() {
    if (named) flip(back, front);
}

void Tile::closeCard() {
    // Empties `named` and tests its old value in one step, so a second call does nothing.
    if (std::exchange(named, {})) flip(front, back);
}

void Tile::flip(Image& from, Image& to) {
    turnOver(from, to, halfFlip, scope().clock());
    assets.soundManager.playSfx(assets.gameAssetsManager, tileFlipSound);
}
