#include "client/widget/dominoes/Tile.h"

#include "client/assets.h"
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
    if (named) turnOver(back, front);
}

void Tile::closeCard() {
    if (std::exchange(named, {})) turnOver(front, back);
}

void Tile::turnOver(Image& from, Image& to) {
    Clock& clock = scope().motion();
    to.visible(true);
    to.scaleX(0);
    to.skewY(1);
    clock.tween(from, halfFlip, {{Property::scaleX, 0}, {Property::skewY, 1}},
                {.done = [&from] { from.visible(false); }});
    clock.tween(to, halfFlip, {{Property::scaleX, 1}, {Property::skewY, 0}}, {.delay = halfFlip});
    assets.soundManager.playSfx(assets.gameAssetsManager, tileFlipSound);
}
