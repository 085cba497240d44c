#include "records/skins/PopUpSkin.h"
#include "records/skins/WalletSkin.h"

namespace {

constexpr WalletKind walletKinds[] = {{"main", "main"},
                                      {"singleplayer_games", "slot"},
                                      {"online_casino", "multiplayer"},
                                      {"multiplayer_p2p", "p2p"},
                                      {"online_games", "fishing"},
                                      {"number_games", "numbergame"}};

constexpr Picture transferIcon{"Wallet/transferIcon", Media::Lobby, {96, 96}};

constexpr void belowOrlentsBar(WalletSkin& skin) { skin.lower = 60; }

}  // namespace

constexpr WalletSkin pelloryWallet{
    .rules = {.categories = walletKinds},
    .titleBand = {titlePlate, {179, 16}, {300, 56}},
    .transferIcon = {transferIcon, {281, 164}},
    .amountBand = {{"Wallet/greyBG", Media::Lobby, {600, 36}}, {29, 286}},
};

constexpr WalletSkin vintrelWallet = like(pelloryWallet, [](auto& s) {
    s.rules.categories = s.rules.categories.first(5);
    s.rules.followsList = false;
    s.rules.stepAsShown = s.rules.jumpsToEnds = true;
    s.transferIcon = {};
    s.amountAsMoney = false;
});

constexpr WalletSkin pelloryLiveWallet{
    .rules = {.of = WalletRules::Of::platforms, .locksAll = true, .writesCredit = true},
    .size = {658, 480},
    .closeAt = {612, -14},
    .transferIcon = {transferIcon, {293, 146}, {72, 72}},
    .amountTop = 226,
    .confirmGap = 30,
    .coins = false,
    .rolling = false,
};

constexpr WalletSkin orlentWallet = like(pelloryWallet, belowOrlentsBar),
                     orlentLiveWallet = like(pelloryLiveWallet, belowOrlentsBar);
