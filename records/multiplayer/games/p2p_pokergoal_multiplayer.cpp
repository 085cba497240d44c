// Shooting the dragon gate, a card game, on a football pitch: two cards are the goalposts, and a third one is the ball.
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

static std::vector<Asset> pokerGoalAssets() {
    AssetList assets{{{Asset::picture, "fire", {110, 150}}, {Asset::picture, "pot", {96, 60}}, {Asset::picture, "ball", {60, 60}},
                      {Asset::picture, "dragon/asleep", {280, 270}}, {Asset::picture, "dragon/goal", {280, 270}}, {Asset::picture, "dragon/wide", {280, 270}},
                      {Asset::sound, "kick"}, {Asset::sound, "goal"}, {Asset::sound, "wide"}, {Asset::sound, "post"}}};
    for (const char* result : {"goal", "wide", "post", "none"}) assets.add(Asset::picture, std::string("result/") + result, {360, 84});
    return withCards(assets.list);
}

extern const MultiplayerSpec p2p_pokergoal_multiplayer_Screen{
    .id = "p2p_pokergoal_multiplayer",
    .versions = {"5001002"},
    .seats = 8,
    .music = "p2p_pokergoal_bgm",
    .places = {{104, 592}, {864, 468}, {864, 318}, {864, 168}, {480, 40}, {96, 168}, {96, 318}, {96, 468}},
    .companion = {{{"companion", Media::Game, {124, 290}}, {180, 316}}},
    .moreAssets = pokerGoalAssets(),
};

}  // namespace multiplayer
