// The pop-up that lists the tables of one game.
#pragma once

#include "records/skins/Picture.h"

// One table, in its own units.
struct RoomSkin {
    Picture frame = {};
    Caption number = {}, stake = {}, limits = {};
    ClipArt chips = {};  // one for each height of stakes
    Spot    chip = {};
};

struct ChooserSkin {
    Area          frame = {}, list = {};
    double        rowGap = 5, page = 169;  // one row
    TouchPictures close = {};
    Spot          spinner = {};  // its middle
    Caption       loading = {};
    RoomSkin      room = {};

    std::string_view genre = "public";  // the kind of tables that it asks the server for; empty: any
};

// All brands share its design.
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
