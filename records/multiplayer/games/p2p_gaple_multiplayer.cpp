// Gaple, a domino game, on a veranda at dusk. The first player who has laid all seven tiles wins a stake from each of
// the others.
#include "records/Dominoes.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

extern const MultiplayerSpec p2p_gaple_multiplayer_Screen{
    .id = "p2p_gaple_multiplayer",
    .seats = 4,
    .music = "gaple_bgm",
    .background = "gaple_bg",
    .places = {{130, 578}, {866, 150}, {480, 44}, {94, 150}},
    .companion = {{{"companion", Media::Game, {110, 196}}, {0, 250}}},
    .moreAssets = copyWith(AssetList{{{Asset::picture, "pass", {96, 96}}, {Asset::picture, "coin", {64, 64}},
                                      {Asset::picture, "dealer", {36, 36}}, {Asset::sound, "deal_card"},
                                      {Asset::sound, "gaple_pass_1"}, {Asset::sound, "win_snd"}}},
                           addDominoes).list,
};

}  // namespace multiplayer
