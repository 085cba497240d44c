#include <utility>

#include "records/skins/PopUpSkin.h"
#include "records/skins/WalletSkin.h"

namespace {

constexpr WalletKind walletKinds[] = {{"main", "main"},
                                      {"singleplayer_games", "slot"},
                                      {"online_casino", "multiplayer"},
                                      {"multiplayer_p2p", "p2p"},
                                      {"online_games", "fishing"},
                                      {"number_games", "numbergame"}};

constexpr WalletKind selkirtKinds[] = {
    {.name = "main", .titles = {"MAIN", "主要", "Chính", "UTAMA", "หลัก"}},
    {.name = "singleplayer_games", .titles = {"SLOTS GAMES", "老虎机", "Trò chơi Slots", "PERMAINAN SLOT", "เกม และ สลอต"}},
    {.name = "number_games", .titles = {"4D", "万字 ", "4D", "4D", "4D"}},
    {.name = "multiplayer_p2p", .titles = {"P2P", "玩家vs玩家", "Người chơi vs người chơi", "P2P", "P2P"}},
    {.name = "online_casino",
     .titles = {"ONLINE CASINO", "连线赌城", "Casino trực tuyến  ", "KASINO ONLINE", "คาสิโนออนไลน์"}},
    {.name = "online_games", .titles = {"ONLINE GAMES", "连线游戏", "Trò chơi trực tuyến", "GAME ONLINE", "เกมออนไลน์"}},
};

constexpr void rename(TouchPictures& button, std::string_view up, std::string_view down) {
    button.up.key = up;
    button.down = down;
}

constexpr Picture transferIcon{"Wallet/transferIcon", Media::Lobby, {96, 96}};

constexpr void belowOrlentsBar(WalletSkin& skin) { skin.lower = 60; }

}  // namespace

constexpr WalletSkin pelloryWallet{
    .rules = {.categories = walletKinds},
    .titleBand = {titlePlate, {179, 16}, {300, 56}},
    .transferIcon = {transferIcon, {281, 164}},
    .amountBand = {{"Wallet/greyBG", Media::Lobby, {600, 36}}, {29, 286}},
};

constexpr WalletSkin vintrelWallet = copyWith(pelloryWallet, [](auto& s) {
    s.rules.categories = s.rules.categories.first(5);
    s.rules.followsList = false;
    s.rules.stepAsShown = s.rules.jumpsToEnds = true;
    s.transferIcon = {};
});

constexpr WalletSkin pelloryLiveWallet{
    .rules = {.wallets = WalletRules::Wallets::platforms, .locks = WalletRules::Locks::all, .pinned = true},
    .size = {658, 480},
    .closeAt = {612, -14},
    .transferIcon = {transferIcon, {293, 146}, {72, 72}},
    .amountTop = 226,
    .confirmGap = 30,
    .coins = false,
    .rolling = false,
};

constexpr WalletSkin orlentWallet = copyWith(pelloryWallet, belowOrlentsBar),
                     orlentLiveWallet = copyWith(pelloryLiveWallet, belowOrlentsBar);

constexpr WalletSkin selkirtWallet = copyWith(pelloryWallet, [](auto& s) {
    s.rules.categories = selkirtKinds;
    s.lower = 59;  // as low as possible without leaving the stage
    WalletArt& art = s.art;
    art.trackBefore.key = "Wallet/walletAdjustBarFull";
    art.trackAfter.key = "Wallet/walletAdjustBar";
    art.thumb.key = "Wallet/walletAdjustBttn";
    art.amountFrame.key = "Wallet/typingFrame";
    rename(art.exchange, "Wallet/btnReset", "Wallet/btnReset_down");
    rename(art.less, "Wallet/btnMin", "Wallet/btnMin_down");
    rename(art.more, "Wallet/btnMax", "Wallet/btnMax_down");
});

constexpr WalletSkin calvreshWallet = copyWith(pelloryLiveWallet, [](auto& s) {
    s.rules.ownWallet = WalletRules::OwnWallet::keyed;
    s.rules.readsStatus = false;
    s.lower = 60;
    WalletArt& art = s.art;
    std::swap(art.trackBefore, art.trackAfter);
    art.thumb.key = "Wallet/balanceAdjustBtn";
    rename(art.exchange, "Wallet/exchangeBtn", "Wallet/exchangeBtn_down");
    rename(art.less, "Wallet/leftBtn", "Wallet/leftBtn_down");
    rename(art.more, "Wallet/rightBtn", "Wallet/rightBtn_down");
});

constexpr WalletSkin mirraneWallet = copyWith(calvreshWallet, [](auto& s) {
    s.rules.ownWallet = WalletRules::OwnWallet::named;
    s.rules.locks = WalletRules::Locks::amount;
    s.rules.pinned = false;
    s.rules.stepAsShown = s.rules.writesCredit = true;
    s.rules.holdTicks = 6;
    s.lower = 0;
    constexpr Picture line{"Wallet/line", Media::Lobby, {420, 4}};
    s.titleBand = {line, {119, 66}};
    s.amountBand = {line, {119, s.amountTop + 35}};
    s.art.close = closeIconButton;
    s.art.confirm = {{"p2ptable/btnGreen", Media::Lobby, {78, 75}, {20, 20, 38, 35}}, "p2ptable/btnGreen_Down"};
});
