// Niu niu on a lake under a banyan. Players take turns as the banker, and each of the others plays a hand against the
// banker's.
#include "records/Bulls.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

static std::vector<Asset> theBullAssets() {
    AssetList assets{{{Asset::picture, "banker", {52, 52}}, {Asset::sound, "banker"}}};
    assets.addNumbered(Asset::picture, "bet/#", 5, {56, 56});
    addBullRibbons(assets);
    return withCards(assets.list);
}

extern const MultiplayerSpec p2p_thebull_multiplayer_Screen{
    .id = "p2p_thebull_multiplayer",
    .versions = {"5001003"},
    .seats = 6,
    .music = "p2p_thebull_bgm",
    .places = {{104, 592}, {864, 424}, {864, 208}, {480, 40}, {96, 208}, {96, 424}},
    .companion = {{{"companion", Media::Game, {340, 250}}, {310, 180}}},
    .moreAssets = theBullAssets(),
};

}  // namespace multiplayer
