// Thirteen cards by a lake pagoda. All players lay three rows at the same time. Then the rows of every two players are
// compared.
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

extern const MultiplayerSpec p2p_13cards_multiplayer_Screen{
    .id = "p2p_13cards_multiplayer",
    .versions = {"5001012", "5001012", "5001014", "5001012"},
    .seats = 4,
    .music = "p2p_13cards_bgm",
    .places = {{104, 586}, {858, 376}, {858, 170}, {102, 170}},
    .companion = {{{"companion", Media::Game, {178, 304}}, {0, 212}}},
    .moreAssets = withCards({{Asset::picture, "rack/front", {272, 40}}, {Asset::picture, "rack/row", {430, 40}},
                             {Asset::picture, "seal/won", {40, 40}}, {Asset::picture, "seal/even", {40, 40}}, {Asset::picture, "seal/lost", {40, 40}}}),
};

}  // namespace multiplayer
