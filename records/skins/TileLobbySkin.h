// The lobby of category tiles, each of which opens a paged list of its games.
#pragma once

#include <span>

#include "records/skins/NoticeBar.h"
#include "records/skins/PagedGrid.h"
#include "records/skins/SettingsSkin.h"

// The server groups games by lists, "singleplayer.games.slot"; a category joins some of them, in this order.
struct Category {
    std::string_view                  id = {};
    Picture                           tile = {}, title = {};
    std::span<const std::string_view> lists = {};
};

// The lobby's jackpot.
struct Meter {
    Picture frame = {};
    ClipArt frames = {};  // instead of a still frame
    Spot    at = {};
    Caption amount = {};
};

struct TileLobbySkin {
    std::span<const Category> categories = {};
    Picture                   background = {}, listBackground = {};  // the latter while a category is open, if any
    ClipArt                   logo = {};
    Area                      logoAt = {};
    std::span<const Placed>   ornaments = {};  // bars, frames, figures: above the background, below all else
    NoticeBar                 notice = {};
    double                    noticeRise = 0;  // how far up the notice moves while a category is open
    Meter                     jackpot = {};    // gives way to the list
    Area                      strip = {};      // the category tiles stand in its middle
    Spot                      title = {};      // middle of the top edge of an open category's title
    PagedGrid                 list = {};
    TouchPictures             settings = {}, back = {};
    Caption                   nameLabel = {}, name = {}, balance = {}, version = {};
    bool                      balanceOnlyWhenShown = false;  // polls leave the balance alone while a game is open
    bool                      nameFromReply = false;         // from the lobby's first reply, not the login's
    std::string_view          fourD = {};                    // the lottery's screen id, where the lobby lists it
    const SettingsSkin*       settingsPopUp = nullptr;       // none: the brand's
};

// One game in the list. All tile lobbies share its design.
struct GameTileSkin {
    Extent  size = {180, 180};
    Placed  jackpot = {{"icon_jackpotBg", Media::Lobby, {148, 32}}, {16, 140}};  // below the picture's title
    Caption amount = {.at = {16, 140, 148, 30}, .size = {25}, .colour = 0xffe45c, .side = Side::Centre,
                      .font = "chineseFont"};
    Picture comingSoon = {"comingsoon", Media::Lobby, {162, 52}};
    Picture maintenance = {"maintenance", Media::Lobby, {162, 52}};
    Spot    badge = {9, 58};
};
