// The lobby whose tabs choose what one page area shows: a list of games, or the live rooms. All places are on the stage.
#pragma once

#include <span>

#include "records/skins/NoticeBar.h"
#include "records/skins/SettingsSkin.h"
#include "records/skins/TablePickerSkin.h"
#include "records/skins/WalletLobbySkin.h"

struct Tab {
    std::string_view list = {};  // as the server names it; empty: the live rooms
    Picture          up = {}, selected = {};
    Area             at = {};
    std::string_view label = {};  // in the language file; empty: its pictures say it
};

struct NavBarSkin {
    std::span<const Tab> tabs = {};
    Caption              words = {};  // of labels
    std::uint32_t        selectedColour = 0xffffff;

    // With `ofWallets`, only tabs of wallets that the server lists are shown, in a row that shrinks to fit.
    bool    ofWallets = false;
    Area    row = {};
    double  gap = 0;
    Picture separator = {};

    ClipArt flash = {};  // now and then, on the tab of the live rooms
    bool    liveOpens = true;
};

struct JackpotSign {
    Placed      sign = {};  // without a picture only its lights are shown
    ClipArt     lights = {};
    Area        lightsAt = {};
    Caption     digits = {}, lastDigits = {};
    std::size_t leastDigits = 0;
    bool        unlit = false;  // faint eights stand behind the digits
};

struct UserBarSkin {
    Caption name = {}, balance = {};
    Area    coinAt = {};  // a touch here opens the wallets
    Picture coin = {};    // none: that of the open wallet
};

struct TabbedSkin {
    LobbyCalls              calls = {};
    Picture                 background = {};
    std::span<const Placed> ornaments = {};
    ClipArt                 logo = {};
    Area                    logoAt = {};
    UserBarSkin             user = {};
    Caption                 version = {};
    NoticeBar               notice = {};
    bool                    noticeFollows = false;  // otherwise it keeps its first text
    JackpotSign             jackpot = {};
    NavBarSkin              nav = {};
    TouchPictures           live = {};  // if the login's reply allows it
    TouchPictures           sound = {}, settings = {};
    TouchClip               topUp = {};
    bool                    clicks = false;  // its tabs and buttons are heard

    Placed banner = {};  // its place, and what it shows while the server advertises nothing

    PagedGrid              list = {};
    GameItemSkin           tile = {};
    Spot                   spinner = {};
    PlatformsSkin          rooms = {};
    const TablePickerSkin* picker = nullptr;
    std::string_view       fourD = "tessory";        // the lottery's screen id
    const SettingsSkin*    settingsPopUp = nullptr;  // none: the brand's
    std::span<const Placed> profile = {};  // the pictures of the profile's pop-up, where the brand has one
};

inline constexpr Picture coinAmtBox{"coinAmtBox", Media::Lobby, {220, 44}}, coinIcon{"coinIcon", Media::Lobby, {56, 56}};

// The pictures of the profile's pop-up, in its own units.
inline constexpr Placed profilePictures[] = {
    {{"titleUnderline", Media::Default, {360, 4}}, {67, 66}}, {coinAmtBox, {150, 86}}, {coinIcon, {122, 80}}};
