// Niu niu in a sand arena. One player is the banker. The others bet on four hands, each of which plays against the
// banker's.
#include "records/Bulls.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace multiplayer {

static std::vector<Asset> groupBullAssets() {
    AssetList assets{{{Asset::picture, "main/bg_top", {960, 124}}, {Asset::picture, "main/bg_bottom", {960, 100}},
                      {Asset::picture, "main/total_bet_bg", {380, 60}}, {Asset::picture, "main/coin_bar", {150, 32}},
                      {Asset::picture, "main/coin", {32, 32}}, {Asset::picture, "main/tips", {720, 24}}, {Asset::picture, "main/duel", {480, 150}},
                      {Asset::picture, "main/banker", {104, 104}}, {Asset::picture, "main/player", {104, 104}},
                      {Asset::picture, "chip/bg_back", {524, 80}}, {Asset::picture, "chip/bg_front", {524, 22}},
                      {Asset::picture, "chip/chip_disabled", {76, 76}}, {Asset::picture, "record/won", {38, 38}},
                      {Asset::picture, "record/lost", {38, 38}}, {Asset::picture, "record/newest", {46, 190}},
                      {Asset::picture, "zone/won", {268, 252}}, {Asset::picture, "zone/lost", {268, 252}}}};
    assets.addNumbered(Asset::picture, "chip/#", 6, {76, 76});
    // The four pictures match groupbull::zones, but the number is written out here, so a change of
    // one doesn't reach the other. The won and lost pictures of a zone are 48 larger both ways
    // (268 - 220 and 252 - 204), which leaves a rim of 24 on each side when they are centred on
    // it.
    assets.addNumbered(Asset::picture, "zone/#", 4, {220, 204});
    // The loop completes each key at both ends: "start_bet" becomes "main/start_bet_notice".
    for (const char* notice : {"wait_match_start", "wait_player_apply", "wait_banker_buy", "start_bet", "stop_bet"})
        assets.add({std::string("main/") + notice + "_notice", 620, 96});
    for (const char* toast : {"player_banker_up", "banker_up_times", "round_over_banker_down", "balance_over_banker_down", "no_bet_banker_down"})
        assets.add({std::string("main/notice/") + toast, 480, 52});
    for (const char* sound : {"start", "banker_switch", "wait_player_apply", "button", "place_bet", "no_more_bet"})
        assets.add(Asset::sound, std::string("groupbull_") + sound);
    // This has to come before withCards, which gets a copy of the list as it is at that moment.
    addBullRibbons(assets);
    return withCards(assets.list);
}

// Places stays empty although there are eight seats, so code that looks up a seat's plate by its
// index must not expect an entry here.
extern const MultiplayerSpec casino_groupbull_multiplayer_Screen{
    .id = "casino_groupbull_multiplayer",
    .versions = {"5001002"},
    .seats = 8,
    .music = "groupbull_bgm",
    .moreAssets = groupBullAssets(),
};

}  // namespace multiplayer
