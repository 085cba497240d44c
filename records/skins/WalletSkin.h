// The pop-ups that move money between wallets: their rules, and their pictures and places in their own units.
#pragma once

#include <span>

#include "records/skins/Picture.h"

struct WalletKind {
    std::string_view name, title;  // as the server knows it; its key in the language file
};

struct WalletRules {
    enum class Of {
        categories,  // the player's own: any two trade, and the open category pays first
        platforms,   // those of outside platforms, in the server's order: each trades with the first alone
    };

    Of                          of = Of::categories;
    std::span<const WalletKind> categories = {};
    bool followsList = true;     // each list drops what it doesn't name, and source and target are chosen anew
    bool stepAsShown = false;    // the step is not 100 but the whole part of the money text of 100
    bool jumpsToEnds = false;    // the buttons beside the slider; otherwise they move it one step
    bool locksAll = false;       // during a transfer; otherwise only the button that confirms
    bool writesCredit = false;   // a transfer's reply brings the lobby's balance
};

struct WalletSkin {
    WalletRules rules = {};
    Extent      size = {658, 522};
    double      lower = 0;  // than the middle of the stage
    Spot        closeAt = {604, -6};
    Placed      titleBand = {}, transferIcon = {}, amountBand = {};
    double      amountTop = 286;  // where the part about the amount begins
    double      confirmGap = 10;  // below the slider
    bool        coins = true, rolling = true;
    bool        amountAsMoney = true;  // otherwise in the smallest unit
};

namespace walletArt {

inline constexpr Area    trackSlice{10, 10, 154, 22};
inline constexpr Picture trackBefore{"Wallet/categoriesFrame", Media::Lobby, {174, 42}, trackSlice},
    trackAfter{"Wallet/selectFrame", Media::Lobby, {174, 42}, trackSlice},
    thumb{"newWallet/balanceAdjustBtn", Media::Lobby, {52, 56}},
    amountFrame{"Wallet/coinAmountFrame", Media::Lobby, {164, 38}},
    underMaintenance{"newWallet/walletMaintenanceIcon", Media::Lobby, amountFrame.size},
    notYetOpen{"newWallet/walletCSIcon", Media::Lobby, amountFrame.size};

inline constexpr TouchPictures exchange{{"newWallet/exchangeBtn", Media::Lobby, {76, 64}}, "newWallet/exchangeBtn_down"},
    less{{"newWallet/leftBtn", Media::Lobby, {60, 60}}, "newWallet/leftBtn_down"},
    more{{"newWallet/rightBtn", Media::Lobby, {60, 60}}, "newWallet/rightBtn_down"};

}  // namespace walletArt

extern const WalletSkin pelloryWallet, orlentWallet, vintrelWallet, pelloryLiveWallet, orlentLiveWallet;
