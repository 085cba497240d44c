#include "client/widget/slot/parts.h"

#include "client/assets.h"

namespace {

Buttons::Pair pairOf(const Art& art) {
    if (art.key.empty()) return {};
    const AssetManager& pack = assets.gameAssetsManager;
    return {pack.texture(art.key), pack.texture(std::string(art.key) + "_down")};
}

}  // namespace

Image& putArt(Node& into, const Art& art, Spot at) {
    return put(into, {art.key, Media::Game}, {at.x, at.y, double(art.width), double(art.height)});
}

Buttons& putButton(Node& into, const Art& art, Spot at, const Art& second) {
    auto& button = into.make<Buttons>(pairOf(art), pairOf(second));
    button.size(art.width, art.height);
    button.at(at.x, at.y);
    return button;
}
