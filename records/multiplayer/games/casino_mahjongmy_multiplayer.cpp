// Three-player mahjong in an old shophouse café, with the Malaysian set of 84 tiles.
#include "records/Mahjong.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

extern const MultiplayerSpec casino_mahjongmy_multiplayer_Screen{
    .id = "casino_mahjongmy_multiplayer",
    .versions = {"5001002"},
    .seats = 3,
    .music = "casino_mahjongmy_bgm",
    .places = {{104, 490}, {724, 42}, {180, 42}},
    .companion = {{{"companion", Media::Game, {172, 346}}, {788, 294}}},
    .moreAssets = copyWith(AssetList{{{Asset::picture, "wind/east", {36, 36}}, {Asset::picture, "wind/south", {36, 36}}, {Asset::picture, "wind/west", {36, 36}},
                                      {Asset::picture, "last", {64, 84}}, {Asset::sound, "claim"}}},
                           addMahjong).list,
};

}  // namespace multiplayer
