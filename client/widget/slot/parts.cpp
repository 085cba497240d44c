/*
 * Turns the art records of a slot into display nodes: textures are looked up in the pack of the
 * game, and positions and sizes come from the record or the play area. The nodes belong to the
 * node `into`, and clips and tweens run on the clock of a node's scope.
 */
#include "client/widget/slot/parts.h"

#include "client/assets.h"
#include "client/widget/prizeEffects.h"
#include "records/slots/celebration.h"

namespace {

PictureButton::Pair pairOf(const Art& art) {
    // Art without a key stands for no picture, as with the default `second` of putButton().
    if (art.key.empty()) return {};
    const AssetManager& pack = assets.gameAssetsManager;
    return {pack.texture(art.key), pack.texture(art.pressed())};
}

}  // namespace

Image& putArt(Node& into, const Art& art, Spot at) {
    return put(into, {art.key, Media::Game}, {at.x, at.y, double(art.width), double(art.height)});
}

Node& putCentred(Node& into, const Art& picture, Point at) {
    auto& node = into.make<Node>();
    // The picture is shifted by half its size, so a picture of 100 by 40 begins at (-50, -20) and
    // the node's origin is its middle.
    putArt(node, picture, {-picture.width / 2.0, -picture.height / 2.0});
    node.at(at.x, at.y);
    node.touchable(false);
    return node;
}

Clip& putCentred(Node& into, const ClipArt& art, Point middle) {
    Clip& clip = put(into, art, {middle.x, middle.y, art.size.width, art.size.height}, into.scope().clock());
    clip.centrePivot();
    return clip;
}

PictureButton& putButton(Node& into, const Art& art, Spot at, const Art& second) {
    auto& button = into.make<PictureButton>(pairOf(art), pairOf(second));
    // Without a picture, the size of the record isn't applied.
    if (!art.key.empty()) button.size(art.width, art.height);
    button.at(at.x, at.y);
    return button;
}

Quad& putVeil(Node& into) {
    auto& veil = into.make<Quad>(playArea.width, playArea.height, 0x000000);
    veil.alpha(0.6);
    return veil;
}

void putGlory(Node& into) {
    constexpr int coins = 56;
    into.make<PrizeScene>(playArea.width, playArea.height, coins, slots::celebration);
}

void putCheerers(Node& into) { into.make<Cheerers>(playArea.height, slots::celebration); }

void popIn(Node& node, double seconds) {
    // The tween ends at scale 1 and alpha 1, whatever the node had before, so a node that needs
    // another final scale can't use this.
    node.scale(2);
    node.alpha(0);
    node.scope().clock().tween(node, seconds, {{Property::scaleX, 1}, {Property::scaleY, 1}, {Property::alpha, 1}},
                               {.ease = backIn});
}
