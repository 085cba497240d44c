// What the records of all lobbies of wallets are made of.
#pragma once

#include <span>

#include "records/skins/PagedGrid.h"

// What a lobby asks its server, and when.
struct LobbyCalls {
    std::string_view action = "wlobby", selector = "wallet";  // the field that names the open list; empty: none
    std::string_view firstList = {};                          // the list that the first call names

    bool treasureBox = false;        // a reply may call the player out of his game
    bool needsFirstReply = true;     // otherwise the lobby is built even after a failed reply, and goes on asking
    bool takesFirstBalance = false;  // otherwise the login's balance stays until the first refresh
    bool asksWhenBuilt = false;      // the first refresh comes at once, not after the usual wait
    bool liveAsksBalance = true;     // otherwise the live rooms go on asking for the last list
    bool quietBeneathTables = true;  // a refusal brings up no message while he plays on a game server
};

// A button that is a clip.
struct TouchClip {
    ClipArt clip = {};  // none: no such button
    Picture down = {};
    Spot    at = {};
};

inline constexpr std::string_view bigTileFolder = "BigGameIcon/";

// One game in a list, in its own units.
struct GameItemSkin {
    Extent  size = {165, 165};  // of its picture
    Spot    at = {};            // of the picture, in its place in the list
    Picture unknown = {"gameicons/douDiZhu", Media::Lobby, size};
    Spot    badges = {-20, -20};
    Picture isNew = {"icons/gameNewIcon", Media::Lobby, {72, 72}}, isHot = {"icons/gameHotIcon", Media::Lobby, {72, 72}};
    bool    hotHidesNew = false;
    Picture statuses[2] = {{"comingsoon", Media::Lobby, {162, 52}}, {"maintenance", Media::Lobby, {162, 52}}};
    Picture jackpot = {"icon_JackpotFrame", Media::Lobby, {152, 42}};
    double  overhang = .5;  // the share of the jackpot's frame that lies below the game's picture
    Caption digits = {.at = {0, 3, 110, 32}, .size = {30}, .side = Side::Right, .font = "jp_digital"};
    Caption lastDigits = {.at = {113, 9, 34, 26}, .size = {22}, .font = "jp_digital"};
    bool    countsBelowZero = true;
    Picture players = {"icons/gameUserIcon", Media::Lobby, {48, 28}, {24, 0, 12, 0}};
    Caption playerCount = {.at = {24, 0, 65, 27}, .size = {22}, .font = "chineseFont"};
    bool    hidesNegativePlayers = true;

    // Pictures as high as both rows, for games that are hot or new: `bigTileFolder` and a game's id. They stand first.
    std::span<const Picture> big = {};
};

// The outside platforms with live dealers.
struct PlatformsSkin {
    PagedGrid                list = {};
    std::span<const Picture> icons = {};  // of the known platforms, named by `folder` and the platform's code
    std::string_view         folder = "livegame/liveGameIcon/";
    bool                     knownOnly = false;  // only those in `icons`; otherwise any whose icon the pack holds
};
