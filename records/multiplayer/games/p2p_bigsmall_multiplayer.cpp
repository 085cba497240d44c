// Big or small on a toy fairground. Players take turns as the banker, and the others bet on the elephant (big) or the
// mouse (small).
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

static std::vector<Asset> bigSmallAssets() {
    AssetList assets{{{Asset::picture, "banker", {52, 52}}, {Asset::picture, "plank", {560, 44}}, {Asset::picture, "cup", {130, 130}},
                      {Asset::picture, "bet/bigsmall_s", {56, 56}}, {Asset::picture, "bet/bigsmall_b", {56, 56}},
                      {Asset::sound, "banker"}, {Asset::sound, "shake"}, {Asset::sound, "tilt"}}};
    assets.addButton({"bigsmall_s", 170, 150});
    assets.addButton({"bigsmall_b", 170, 150});
    assets.addNumbered(Asset::picture, "die/#", 6, {66, 66});
    return assets.list;
}

extern const MultiplayerSpec p2p_bigsmall_multiplayer_Screen{
    .id = "p2p_bigsmall_multiplayer",
    .seats = 8,
    .music = "p2p_bigsmall_bgm",
    .places = {{104, 592}, {864, 468}, {864, 318}, {864, 168}, {480, 40}, {96, 168}, {96, 318}, {96, 468}},
    .moreAssets = bigSmallAssets(),
};

}  // namespace multiplayer
