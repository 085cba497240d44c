// The pop-up that lists the public and private tables of a game between players.
#pragma once

#include <span>

#include "records/skins/Picture.h"

// What the columns show of a game's tables. An expression names fields of a table's record: amounts joined by "-",
// counts by "/".
struct GameTitleOption {
    std::string_view game = {};
    std::string_view blinkTitle = "Blind", buyInTitle = "Buy In";  // keys of the language file
    std::string_view blinkExpress = "minbet", buyInExpress = "maxbuy", onlineuserExpress = "onlineuser";
};

// In the units of its frame.
struct TablePickerSkin {
    std::span<const GameTitleOption> gameTitles = {};

    Picture general = {}, privately = {};  // the frame, which shows the open tab
    double  top = 0;                       // on the stage; it is centred across
    double  tabWidth = 200;
    Picture reconnect = {}, reconnectDown = {};

    std::string_view titleFolder = {};  // a game's id follows, with its language or without
    Extent           titleSize = {440, 84};

    Picture headCell = {}, playersIcon = {}, cell = {}, chosen = {};
    double  columns[4] = {115, 238, 212, 112};
    double  listWidth = 717;

    static constexpr double tabHeight = 70, gap = 5, rowHeight = 52;
};
