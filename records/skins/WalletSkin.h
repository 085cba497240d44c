// The pop-ups that move money between wallets: their rules, and their pictures and places in their own units.
#pragma once

#include <array>
#include <span>

#include "records/skins/Picture.h"

struct WalletKind {
    std::string_view name, title = {};  // as the server knows it; its key in the language file

    std::array<std::string_view, std::size(languages)> titles = {};  // instead of `title`, in the order of `languages`

    constexpr std::string_view titleIn(std::string_view language) const {
        for (std::size_t i = 0; i < titles.size(); ++i)
            if (languages[i].code == language) return titles[i];
        return titles[0];
    }
};

struct WalletRules {
    enum class Of {
        categories,  // the player's own: any two trade, and the open category pays first
        platforms,   // those of outside platforms, in the server's order; the brand's own among them pays first
    };
    enum class Own {
        first,
        named,  // "PELLORY"
        keyed,  // "pellory" or of the order 1, else "main"
    };
    enum class Locks { confirm, amount, all };  // during a transfer; `amount` leaves the pickers free

    Of                          of = Of::categories;
    std::span<const WalletKind> categories = {};
    Own                         own = Own::first;
    Locks                       locks = Locks::confirm;

    bool pinned = false;         // a platform trades with the brand's own wallet alone
    bool readsStatus = true;     // only active wallets trade; otherwise the server decides
    bool followsList = true;     // each list drops what it doesn't name, and source and target are chosen anew
    bool stepAsShown = false;    // the step is not 100 but the whole part of the money text of 100
    bool jumpsToEnds = false;    // the buttons beside the slider move it to its ends; otherwise by 100
    int  holdTicks = 0;          // ticks between the steps of a held button; 0: each step needs a tap
    bool writesCredit = false;   // a transfer's reply brings the lobby's balance; otherwise its next refresh does
};

struct WalletArt {
    static constexpr Area trackSlice{10, 10, 154, 22};

    Picture trackBefore = {"Wallet/categoriesFrame", Media::Lobby, {174, 42}, trackSlice};
    Picture trackAfter = {"Wallet/selectFrame", Media::Lobby, {174, 42}, trackSlice};
    Picture thumb = {"newWallet/balanceAdjustBtn", Media::Lobby, {52, 56}};
    Picture amountFrame = {"Wallet/coinAmountFrame", Media::Lobby, {164, 38}};
    Picture underMaintenance = {"newWallet/walletMaintenanceIcon", Media::Lobby, amountFrame.size};
    Picture notYetOpen = {"newWallet/walletCSIcon", Media::Lobby, amountFrame.size};

    TouchPictures exchange = {.up = {"newWallet/exchangeBtn", Media::Lobby, {76, 64}}, .down = "newWallet/exchangeBtn_down", .endsAnywhere = false};
    TouchPictures less = {.up = {"newWallet/leftBtn", Media::Lobby, {60, 60}}, .down = "newWallet/leftBtn_down", .endsAnywhere = false};
    TouchPictures more = {.up = {"newWallet/rightBtn", Media::Lobby, {60, 60}}, .down = "newWallet/rightBtn_down", .endsAnywhere = false};
    TouchPictures confirm = {};  // none: the theme's
    TouchPictures close = {};    // none: the brand's
};

struct WalletSkin {
    WalletRules rules = {};
    WalletArt   art = {};
    Extent      size = {658, 522};
    double      lower = 0;  // how far its middle lies below the stage's
    Spot        closeAt = {604, -6};
    Placed      titleBand = {}, transferIcon = {}, amountBand = {};
    double      amountTop = 286;  // where the part about the amount begins
    double      confirmGap = 10;  // below the slider
    bool        coins = true, rolling = true;
    bool        amountAsMoney = true;  // the amount is written as money; otherwise in the smallest unit
};

extern const WalletSkin pelloryWallet, orlentWallet, vintrelWallet, pelloryLiveWallet, orlentLiveWallet;
extern const WalletSkin selkirtWallet, mirraneWallet, calvreshWallet;
