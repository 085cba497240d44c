// Domino poker in a midnight club: an ante, three tiles, bets, a fourth tile, bets.
#include "records/Dominoes.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

// The six places match the number of seats, with the player's own first. They are middles of
// plates 176 wide, so the outermost, at 94 and 866, reach from 6 to 954 on a table 960 wide. As
// mostBet isn't set, the highest bet is one stake.
extern const MultiplayerSpec p2p_domino_multiplayer_Screen{
    .id = "p2p_domino_multiplayer",
    .versions = {"5001002"},
    .seats = 6,
    .music = "p2p_domino_bgm",
    .places = {{768, 124}, {866, 270}, {742, 520}, {196, 520}, {94, 270}, {162, 124}}, .companion = {{{"companion", Media::Game, {330, 260}}, {303, 0}}},
    .moreAssets = copyWith(AssetList{{{Asset::clip, "eye/", {104, 38}}, {Asset::picture, "player/banker", {44, 44}},
                                      {Asset::picture, "button/add/1", {58, 58}}, {Asset::picture, "button/add/2", {58, 58}},
                                      {Asset::picture, "notice/wait_match_start_notice", {440, 56}}, {Asset::picture, "chip", {34, 34}},
                                      {Asset::sound, "p2p_domino_button"}, {Asset::sound, "p2p_domino_bet"}}},
                           addDominoes).list,
};

}  // namespace multiplayer
