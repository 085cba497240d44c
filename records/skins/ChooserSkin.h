// The pop-up that lists the tables of a game.
#pragma once

#include "records/skins/Picture.h"

// The look of a table in this list. Places are counted from its corner.
struct RoomSkin {
    Picture frame = {};
    Caption number = {}, stake = {}, limits = {};
    ClipArt chips = {};  // a picture for each level of stakes
    Spot    chip = {};
};

struct ChooserSkin {
    Area          frame = {}, list = {};
    double        rowGap = 5, page = 169;  // `page` is how far the list moves for one row
    TouchPictures close = {};
    Spot          spinner = {};  // the spinner's middle
    Caption       loading = {};
    RoomSkin      room = {};

    std::string_view genre = "public";  // the kind of tables to request from the server; empty: any kind
};

// The design of a table, which all brands share.
inline constexpr RoomSkin roomTile{
    .frame = {"roomselect/frame", Media::Lobby, {168, 164}},
    .number = {.at = {8, 12, 152, 26}, .size = {18}, .side = Side::Centre},
    .stake = {.at = {58, 38, 52, 76}, .size = {20}, .side = Side::Centre, .font = "chineseFont", .outlined = true},
    .limits = {.at = {8, 124, 152, 28}, .size = {17}, .colour = 0xd8d2ea, .side = Side::Centre, .font = "chineseFont"},
    .chips = {"roomselect/chip/", Media::Lobby, 0_fps, {146, 88}},
    .chip = {11, 37},
};

constexpr Caption loadingTables(double y) {
    return {.key = "loadinggameinfo", .at = {380, y, 200, 30}, .size = fontSize(15), .side = Side::Centre};
}
