// The lobby with tabs. The selected tab decides whether the page shows a list of games or the live rooms. All places
// are on the stage.
#pragma once

#include <span>

#include "records/skins/NoticeBar.h"
#include "records/skins/SettingsSkin.h"
#include "records/skins/TablePickerSkin.h"
#include "records/skins/WalletLobbySkin.h"

struct Tab {
    std::string_view list = {};  // the server's name of the list; empty: the live rooms
    Picture          up = {}, selected = {};
    Area             at = {};
    std::string_view label = {};  // a key of the language file; empty: the tab's pictures contain the words
};

struct NavBarSkin {
    std::span<const Tab> tabs = {};
    Caption              words = {};  // the look of the labels
    std::uint32_t        selectedColour = 0xffffff;

    // If `ofWallets` is set, the row shows only tabs of wallets that the server lists, and shrinks to fit.
    bool    ofWallets = false;
    Area    row = {};
    double  gap = 0;
    Picture separator = {};

    ClipArt flash = {};           // a flash on the tab of the live rooms, from time to time
    bool    liveTabWorks = true;  // false: the tab of the live rooms takes no touches, and only shows the brand's name
};

struct JackpotSign {
    Placed      sign = {};  // without a picture, only the sign's lights are shown
    ClipArt     lights = {};
    Area        lightsAt = {};
    Caption     digits = {}, lastDigits = {};
    std::size_t leastDigits = 0;
    bool        unlit = false;  // whether unlit digits, as faint eights, are drawn behind the jackpot's digits
};

struct UserBarSkin {
    Caption name = {}, balance = {};
    Area    coinAt = {};  // a touch here opens the wallets
    Picture coin = {};    // none: the coin of the open wallet
};

struct TabbedSkin {
    LobbyRequests           requests = {};
    Picture                 background = {};
    std::span<const Placed> ornaments = {};
    ClipArt                 logo = {};
    Area                    logoAt = {};
    UserBarSkin             user = {};
    Caption                 version = {};
    NoticeBar               notice = {};
    // Whether the notice changes when the server sends a new text. Otherwise the first text stays.
    bool                    noticeFollows = false;
    JackpotSign             jackpot = {};
    NavBarSkin              nav = {};
    TouchPictures           live = {};  // shown only if the login's reply allows live rooms
    TouchPictures           sound = {}, settings = {};
    TouchClip               topUp = {};
    bool                    clicks = false;  // whether tabs and buttons make a sound

    Placed banner = {};  // the place of advertisements, and a picture to show while the server has none

    PagedGrid               list = {};
    GameItemSkin            tile = {};
    Spot                    spinner = {};
    PlatformsSkin           rooms = {};
    const TablePickerSkin*  picker = nullptr;
    std::string_view        fourD = "tessory";        // the id of the lottery's screen
    const SettingsSkin*     settingsPopUp = nullptr;  // null: the brand's usual settings
    std::span<const Placed> profile = {};  // pictures of the profile's pop-up; empty: there is no such pop-up
};

inline constexpr Picture coinAmtBox{"coinAmtBox", Media::Lobby, {220, 44}}, coinIcon{"coinIcon", Media::Lobby, {56, 56}};

// The pictures of the profile's pop-up. Places are counted from the pop-up's corner.
inline constexpr Placed profilePictures[] = {
    {{"titleUnderline", Media::Default, {360, 4}}, {67, 66}}, {coinAmtBox, {150, 86}}, {coinIcon, {122, 80}}};
