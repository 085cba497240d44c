// The pop-ups that transfer money between wallets: their rules, their pictures and their places. Places are counted
// from the pop-up's corner.
#pragma once

#include <array>
#include <span>

#include "records/skins/Picture.h"

struct WalletKind {
    std::string_view name, title = {};  // the server's name, and the title as a key of the language file

    // Titles in the order of `languages`, instead of `title`.
    std::array<std::string_view, std::size(languages)> titles = {};

    constexpr std::string_view titleIn(std::string_view language) const {
        for (std::size_t i = 0; i < titles.size(); ++i)
            if (languages[i].code == language) return titles[i];
        return titles[0];
    }
};

struct WalletRules {
    enum class Wallets {
        // The player's own wallets, one for each category. Money can be transferred between any two. At first the
        // source is the wallet of the open category.
        categories,
        // The wallets of other companies' platforms, in the server's order. At first the source is the brand's own
        // wallet.
        platforms,
    };
    // Which of the platforms' wallets is the brand's own.
    enum class OwnWallet {
        first,
        named,  // the wallet named "PELLORY"
        keyed,  // the wallet with the key "pellory" or the order 1; if there is none, the wallet "main"
    };
    // Which controls are disabled during a transfer; with `amount`, the pickers still work.
    enum class Locks { confirm, amount, all };

    Wallets                     wallets = Wallets::categories;
    std::span<const WalletKind> categories = {};
    OwnWallet                   ownWallet = OwnWallet::first;
    Locks                       locks = Locks::confirm;

    bool pinned = false;         // whether transfers always involve the brand's own wallet
    bool readsStatus = true;     // true: only active wallets can transfer; false: the server decides
    bool followsList = true;     // true: wallets that a new list lacks disappear
    // The slider's step, in the smallest unit of money. True: 100, 10 or 1, for amounts with 0, 1 or 2 decimal places;
    // false: always 100.
    bool stepAsShown = false;
    // The buttons beside the slider. True: they move it to its ends; false: they change the amount by 100.
    bool jumpsToEnds = false;
    int  holdTicks = 0;  // how many ticks lie between two steps while a button is held down; 0: each step needs a tap
    // True: the reply to a transfer changes the lobby's balance; false: the lobby's next request does.
    bool writesCredit = false;
};

struct WalletArt {
    static constexpr Area trackSlice{10, 10, 154, 22};

    Picture trackBefore = {"Wallet/categoriesFrame", Media::Lobby, {174, 42}, trackSlice};
    Picture trackAfter = {"Wallet/selectFrame", Media::Lobby, {174, 42}, trackSlice};
    Picture thumb = {"newWallet/balanceAdjustBtn", Media::Lobby, {52, 56}};
    Picture amountFrame = {"Wallet/coinAmountFrame", Media::Lobby, {164, 38}};
    Picture underMaintenance = {"newWallet/walletMaintenanceIcon", Media::Lobby, amountFrame.size};
    Picture notYetOpen = {"newWallet/walletCSIcon", Media::Lobby, amountFrame.size};

    TouchPictures exchange = {.up = {"newWallet/exchangeBtn", Media::Lobby, {76, 64}}, .down = "newWallet/exchangeBtn_down", .mayEndOutside = false};
    TouchPictures less = {.up = {"newWallet/leftBtn", Media::Lobby, {60, 60}}, .down = "newWallet/leftBtn_down", .mayEndOutside = false};
    TouchPictures more = {.up = {"newWallet/rightBtn", Media::Lobby, {60, 60}}, .down = "newWallet/rightBtn_down", .mayEndOutside = false};
    TouchPictures confirm = {};  // none: a button of the theme
    TouchPictures close = {};    // none: the brand's close button
};

struct WalletSkin {
    WalletRules rules = {};
    WalletArt   art = {};
    Extent      size = {658, 522};
    double      lower = 0;  // how far the pop-up's middle lies below the stage's middle
    Spot        closeAt = {604, -6};
    Placed      titleBand = {}, transferIcon = {}, amountBand = {};
    double      amountTop = 286;  // the top of the part for the amount
    double      confirmGap = 10;  // the distance from the slider to the confirm button
    bool        coins = true, rolling = true;
};

extern const WalletSkin pelloryWallet, orlentWallet, vintrelWallet, pelloryLiveWallet, orlentLiveWallet;
extern const WalletSkin selkirtWallet, mirraneWallet, calvreshWallet;
