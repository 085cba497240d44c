// Texas hold'em without a limit in a prairie saloon. Each player has two cards, and five lie open for all.
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

extern const MultiplayerSpec casino_texas_multiplayer_Screen{
    .id = "casino_texas_multiplayer",
    .seats = 8,
    .mostBet = 2,
    .music = "texas_bgm",
    .places = {{232, 532}, {98, 418}, {98, 234}, {232, 104}, {480, 104}, {728, 104}, {862, 234}, {862, 418}},
    .moreAssets = withCards({{Asset::picture, "dealer", {40, 40}}, {Asset::picture, "blind/1", {34, 34}}, {Asset::picture, "blind/2", {34, 34}},
                             {Asset::picture, "chip", {48, 48}}, {Asset::picture, "track", {212, 14}}, {Asset::sound, "bet"}, {Asset::sound, "check"}}),
};

}  // namespace multiplayer
