// The stacked lobby, in which pages slide past a fixed bar: a home page, the games of one wallet, and the live rooms.
// All places are on the stage.
#pragma once

#include <optional>
#include <span>

#include "records/skins/NoticeBar.h"
#include "records/skins/SettingsSkin.h"
#include "records/skins/TablePickerSkin.h"
#include "records/skins/WalletLobbySkin.h"
#include "records/skins/PersonalBarSkin.h"

// A kind of games, which has the same name as the wallet that pays for them.
struct WalletCategory {
    std::string_view wallet = {};  // empty: a place that is kept free for later games
    Picture          button = {}, title = {};
    // An animation instead of `button`; `button` then only has the size of the area that takes touches.
    ClipArt          poster = {};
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
    TouchPictures           live = {};  // shown only if the login's reply allows live rooms
    bool                    overPages = true;
};

// The lobby's jackpot above the advertisements. Places are counted from the corner of the jackpot's panel.
struct JackpotPanel {
    Placed  panel = {};
    ClipArt bulbs = {};
    Caption digits = {}, lastDigits = {};
    Area    banner = {};
};

struct PromotionRow {
    Area   at = {};  // the row shrinks to fit into this area
    Side   side = Side::Left;
    double gap = 10;
    bool   fixedOrder = false;  // true: a promotion that returns gets its old place; false: it goes to the end
    bool   clicks = true;
    double pressedScale = 1;
};

struct HomeSkin {
    enum Rule {
        fromServer,  // a button for each wallet that the server lists, in the server's order
        // All buttons are shown. Buttons in the server's list take the places that the list gives them, and the others
        // keep their own places, even if two buttons then share a place.
        fixed,
        // Like `fixed`, but the other buttons take the places that are still free.
        reordered,
    };

    Picture                         background = {};
    JackpotPanel                    jackpot = {};  // without a picture the page has no jackpot
    std::span<const WalletCategory> categories = {};
    std::span<const Spot>           places = {};
    Rule                            rule = fromServer;
    PromotionRow                    promotions = {};
    TouchPictures                   live = {};  // for lobbies whose bar has no button for the live rooms
};

// The parts above the list on the pages behind the home page.
struct PageHead {
    TouchPictures back = {};   // none: the bar has the button that leads back
    Placed        plate = {};  // the title stands in the plate's middle
};

inline constexpr double standMiddle = 200;

struct GameListSkin {
    Picture                 background = {};
    std::span<const Placed> ornaments = {};
    PageHead                head = {};
    PagedGrid               list = {};
    GameItemSkin            tile = {};
    // A stand on which a game is shown if it is the only one in its list. The game's middle lies `standMiddle` below
    // the stand's top.
    Picture                 stand = {};
    Spot                    spinner = {};
    // Null: games between players open the same list of tables as other games.
    const TablePickerSkin*  picker = nullptr;
    std::string_view        fourD = {};  // the id of the lottery's screen
    // True: sorted by the server's field "seq"; false: in the order of the server's list.
    bool                    sortsBySeq = false;
};

struct LiveRoomSkin {
    PageHead      head = {};
    Picture       title = {};
    PlatformsSkin rooms = {};
};

struct StackedSkin {
    LobbyRequests               requests = {};
    BarSkin                     bar = {};
    const PersonalBarSkin*      personalBar = nullptr;  // set instead of `bar`
    HomeSkin                    home = {};
    GameListSkin                games = {};
    std::optional<LiveRoomSkin> live = {};
    const SettingsSkin*         settingsPopUp = nullptr;  // null: the brand's usual settings
};
