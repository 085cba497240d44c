// The lobby with a tile for each category. A tile opens a list of the category's games, in pages.
#pragma once

#include <span>

#include "records/skins/NoticeBar.h"
#include "records/skins/PagedGrid.h"
#include "records/skins/SettingsSkin.h"

// A category shows the games of one or more of the server's lists, such as "singleplayer.games.slot", in the order of
// `lists`.
struct Category {
    std::string_view                  id = {};
    Picture                           tile = {}, title = {};
    std::span<const std::string_view> lists = {};
};

// The lobby's jackpot.
struct Meter {
    Picture frame = {};
    ClipArt frames = {};  // a moving frame instead of the still one
    Spot    at = {};
    Caption amount = {};
};

struct TileLobbySkin {
    std::span<const Category> categories = {};
    // `listBackground` is shown while a category is open; none: `background` stays.
    Picture                   background = {}, listBackground = {};
    ClipArt                   logo = {};
    Area                      logoAt = {};
    // Bars, frames and figures. They lie on the background and behind everything else.
    std::span<const Placed>   ornaments = {};
    NoticeBar                 notice = {};
    double                    noticeRise = 0;  // how far the notice moves up while a category is open
    Meter                     jackpot = {};    // hidden while a category is open
    Area                      strip = {};      // the categories' tiles stand in the middle of this area
    Spot                      title = {};      // the middle of the upper edge of an open category's title
    PagedGrid                 list = {};
    TouchPictures             settings = {}, back = {};
    Caption                   nameLabel = {}, name = {}, balance = {}, version = {};
    // True: the player's name comes from the lobby's first reply; false: from the login's.
    bool                      nameFromReply = false;
    // The id of the lottery's screen; empty: the lobby doesn't list the lottery.
    std::string_view          fourD = {};
    const SettingsSkin*       settingsPopUp = nullptr;       // null: the brand's usual settings
};

// A game in the list. All tile lobbies use this design.
struct GameTileSkin {
    Extent  size = {180, 180};
    // Lies on the game's picture, lower than the title.
    Placed  jackpot = {{"icon_jackpotBg", Media::Lobby, {148, 32}}, {16, 140}};
    Caption amount = {.at = {16, 140, 148, 30}, .size = {25}, .colour = 0xffe45c, .side = Side::Centre,
                      .font = "chineseFont"};
    Picture comingSoon = {"comingsoon", Media::Lobby, {162, 52}};
    Picture maintenance = {"maintenance", Media::Lobby, {162, 52}};
    Spot    badge = {9, 58};
};
