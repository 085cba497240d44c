// The lobby whose pages slide past a fixed bar: a home page, the games of one wallet, and the live rooms.
// All places are on the stage.
#pragma once

#include <optional>
#include <span>

#include "records/skins/NoticeBar.h"
#include "records/skins/PagedGrid.h"
#include "records/skins/SettingsSkin.h"
#include "records/skins/TablePickerSkin.h"

// What a lobby of wallets asks its server.
struct LobbyCalls {
    std::string_view action = "wlobby", selector = "wallet";  // the field that names the open list
    bool             treasureBox = false;                     // a reply may call the player out of his game
};

// A button that is a clip.
struct TouchClip {
    ClipArt clip = {};  // none: no such button
    Picture down = {};
    Spot    at = {};
};

// A kind of games, named as its wallet is.
struct WalletCategory {
    std::string_view wallet = {};  // empty: it only holds a place for what is to come
    Picture          button = {}, title = {};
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
    bool   fixedOrder = false;  // otherwise one that comes back goes to the end
    bool   clicks = true;
    double pressedScale = 1;
};

struct HomeSkin {
    enum Rule {
        fromServer,  // a button for each wallet that the server lists, in its order
        fixed,       // every button at its own place, unless the server's list moves it
    };

    Picture                         background = {};
    JackpotPanel                    jackpot = {};
    std::span<const WalletCategory> categories = {};
    std::span<const Spot>           places = {};
    Rule                            rule = fromServer;
    PromotionRow                    promotions = {};
    TouchPictures                   live = {};  // where it isn't in the bar
};

// One game in a list, in its own units.
struct GameItemSkin {
    Extent  size = {165, 165};
    Picture unknown = {"gameicons/douDiZhu", Media::Lobby, size};
    Spot    badges = {-20, -20};
    Picture isNew = {"icons/gameNewIcon", Media::Lobby, {72, 72}}, isHot = {"icons/gameHotIcon", Media::Lobby, {72, 72}};
    Picture statuses[2] = {{"comingsoon", Media::Lobby, {162, 52}}, {"maintenance", Media::Lobby, {162, 52}}};
    Picture jackpot = {"icon_JackpotFrame", Media::Lobby, {152, 42}};  // astride the lower edge
    Caption digits = {.at = {0, 3, 110, 32}, .size = {30}, .side = Side::Right, .font = "jp_digital"};
    Caption lastDigits = {.at = {113, 9, 34, 26}, .size = {22}, .font = "jp_digital"};
    Picture players = {"icons/gameUserIcon", Media::Lobby, {48, 28}, {24, 0, 12, 0}};
    Caption playerCount = {.at = {24, 0, 65, 27}, .size = {22}, .font = "chineseFont"};
    bool    hidesNegativePlayers = true;
};

// What the pages behind the home page have above their list.
struct PageHead {
    TouchPictures back = {};
    Placed        plate = {};  // the title lies in its middle
};

struct GameListSkin {
    Picture                 background = {};
    std::span<const Placed> ornaments = {};
    PageHead                head = {};
    PagedGrid               list = {};
    GameItemSkin            tile = {};
    Spot                    spinner = {};
    const TablePickerSkin*  picker = nullptr;  // none: games between players get the room list, too
    std::string_view        fourD = {};        // the lottery's screen id
};

struct LiveRoomSkin {
    PageHead                 head = {};
    Picture                  title = {};
    PagedGrid                list = {};
    std::span<const Picture> icons = {};  // of the platforms that are known: the folder and a platform's code
    std::string_view         folder = "livegame/liveGameIcon/";
    bool                     knownOnly = false;  // otherwise any platform whose icon the pack holds
};

struct StackedSkin {
    LobbyCalls                  calls = {};
    BarSkin                     bar = {};
    HomeSkin                    home = {};
    GameListSkin                games = {};
    std::optional<LiveRoomSkin> live = {};
    const SettingsSkin*         settings = nullptr;  // none: the brand's
};
