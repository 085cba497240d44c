// The lobby whose pages slide past a fixed bar: a home page, the games of one wallet, and the live rooms.
// All places are on the stage.
#pragma once

#include <optional>
#include <span>

#include "records/skins/NoticeBar.h"
#include "records/skins/SettingsSkin.h"
#include "records/skins/TablePickerSkin.h"
#include "records/skins/WalletLobbySkin.h"
#include "records/skins/PersonalBarSkin.h"

// A kind of games, named as its wallet is.
struct WalletCategory {
    std::string_view wallet = {};  // empty: it only holds a place for what is to come
    Picture          button = {}, title = {};
    ClipArt          poster = {};  // shown instead of `button`, whose size is then only the part that takes touches
};

struct BarSkin {
    std::span<const Placed> ornaments = {};
    ClipArt                 logo = {};
    Area                    logoAt = {};
    Caption                 name = {}, balance = {}, version = {};
    NoticeBar               notice = {};
    bool                    hidesEmptyNotice = false;
    TouchClip               wallet = {}, topUp = {};
    TouchPictures           settings = {};
    TouchPictures           live = {};  // if the login's reply allows it
    bool                    overPages = true;
};

// The lobby's jackpot above the banners, in the units of its panel.
struct JackpotPanel {
    Placed  panel = {};
    ClipArt bulbs = {};
    Caption digits = {}, lastDigits = {};
    Area    banner = {};
};

struct PromotionRow {
    Area   at = {};  // it shrinks to fit
    Side   side = Side::Left;
    double gap = 10;
    bool   fixedOrder = false;  // otherwise a promotion that returns goes to the end
    bool   clicks = true;
    double pressedScale = 1;
};

struct HomeSkin {
    enum Rule {
        fromServer,  // a button for each wallet that the server lists, in its order
        fixed,       // every button at its own place, unless the server's list moves it
        reordered,   // every button; the server's list moves some to its places, and the others shift
    };

    Picture                         background = {};
    JackpotPanel                    jackpot = {};  // without a picture: none
    std::span<const WalletCategory> categories = {};
    std::span<const Spot>           places = {};
    Rule                            rule = fromServer;
    PromotionRow                    promotions = {};
    TouchPictures                   live = {};  // where it isn't in the bar
};

// What the pages behind the home page have above their list.
struct PageHead {
    TouchPictures back = {};  // none: the way back is in the bar
    Placed        plate = {};  // the title lies in its middle
};

inline constexpr double standHeart = 200;

struct GameListSkin {
    Picture                 background = {};
    std::span<const Placed> ornaments = {};
    PageHead                head = {};
    PagedGrid               list = {};
    GameItemSkin            tile = {};
    Picture                 stand = {};  // around a game that is alone in its list, whose middle is `standHeart` below its top
    Spot                    spinner = {};
    const TablePickerSkin*  picker = nullptr;  // none: games between players get the room list, too
    std::string_view        fourD = {};        // the lottery's screen id
    bool sortsBySeq = false;  // otherwise the games stand as the server lists them
};

struct LiveRoomSkin {
    PageHead      head = {};
    Picture       title = {};
    PlatformsSkin rooms = {};
};

struct StackedSkin {
    LobbyCalls                  calls = {};
    BarSkin                     bar = {};
    const PersonalBarSkin* personalBar = nullptr;  // instead of `bar`
    HomeSkin                    home = {};
    GameListSkin                games = {};
    std::optional<LiveRoomSkin> live = {};
    const SettingsSkin*         settings = nullptr;  // none: the brand's
};
