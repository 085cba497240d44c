// Parts of the records of all lobbies that have wallets.
#pragma once

#include <span>

#include "records/skins/PagedGrid.h"

// How the lobby's requests to the server are named, when they are sent, and how their replies are used.
struct LobbyRequests {
    // `selector` is the field of the request that names the open list; empty: there is no such field.
    std::string_view action = "wlobby", selector = "wallet";
    std::string_view firstList = {};                          // the list in the first request

    bool treasureBox = false;        // whether a reply may call the player out of a game to a treasure box, a bonus
    // True: if the first request fails, the lobby doesn't open. False: the lobby opens anyway, and repeats the request.
    bool needsFirstReply = true;
    // True: the first reply sets the balance. False: the balance from the login stays until the next reply.
    bool takesFirstBalance = false;
    bool asksWhenBuilt = false;      // true: the second request is sent at once, without the usual pause
    // True: the live rooms request only the balance; false: they request the last list again.
    bool liveAsksBalance = true;
    // True: while the player is at a table of the game server, no message says that a request was refused.
    bool quietBeneathTables = true;
};

// A button that is an animation.
struct TouchClip {
    ClipArt clip = {};  // none: there is no such button
    Picture down = {};
    Spot    at = {};
};

inline constexpr std::string_view bigTileFolder = "BigGameIcon/";

// A game in a list. Places are counted from the game's corner.
struct GameItemSkin {
    Extent  size = {165, 165};  // the size of the game's picture
    Spot    at = {};            // the place of the picture in the game's field of the list
    Picture unknown = {"gameicons/douDiZhu", Media::Lobby, size};
    Spot    badges = {-20, -20};
    Picture isNew = {"icons/gameNewIcon", Media::Lobby, {72, 72}}, isHot = {"icons/gameHotIcon", Media::Lobby, {72, 72}};
    bool    hotHidesNew = false;
    Picture statuses[2] = {{"comingsoon", Media::Lobby, {162, 52}}, {"maintenance", Media::Lobby, {162, 52}}};
    Picture jackpot = {"icon_JackpotFrame", Media::Lobby, {152, 42}};
    double  overhang = .5;  // how much of the jackpot's frame lies below the game's picture, as a share
    Caption digits = {.at = {0, 3, 110, 32}, .size = {30}, .side = Side::Right, .font = "jp_digital"};
    Caption lastDigits = {.at = {113, 9, 34, 26}, .size = {22}, .font = "jp_digital"};
    Picture players = {"icons/gameUserIcon", Media::Lobby, {48, 28}, {24, 0, 12, 0}};
    Caption playerCount = {.at = {24, 0, 65, 27}, .size = {22}, .font = "chineseFont"};
    bool    hidesNegativePlayers = true;

    // Pictures as high as two rows, for games that are hot or new. Such games come first. The key is `bigTileFolder`
    // and the game's id.
    std::span<const Picture> big = {};
};

// The platforms of other companies with live dealers.
struct PlatformsSkin {
    PagedGrid                list = {};
    std::span<const Picture> icons = {};  // the icons of known platforms; a key is `folder` and the platform's code
    std::string_view         folder = "livegame/liveGameIcon/";
    // True: only platforms in `icons` are shown; false: all whose icon the pack contains.
    bool                     knownOnly = false;
};
