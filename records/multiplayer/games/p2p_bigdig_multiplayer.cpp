// Big Two in a crystal mine. The first player without cards wins, and is paid for all cards that the others still hold.
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

extern const MultiplayerSpec p2p_bigdig_multiplayer_Screen{
    .id = "p2p_bigdig_multiplayer",
    .versions = {"5001002"},
    .seats = 4,
    .music = "p2p_bigdig_bgm",
    .places = {{104, 586}, {858, 250}, {480, 48}, {102, 250}},
    .companion = {{{"companion", Media::Game, {176, 150}}, {636, 0}}},
    .moreAssets = withCards({{Asset::picture, "logo", {320, 110}}}),
};

}  // namespace multiplayer
