// The pop-up that lists the public and private tables of a game between players.
#pragma once

#include <span>

#include "records/skins/Picture.h"

// Which fields of a table's record the columns of the list show. An expression consists of names of fields: amounts are
// joined by "-", counts by "/".
struct GameTitleOption {
    std::string_view game = {};
    std::string_view blinkTitle = "Blind", buyInTitle = "Buy In";  // keys of the language file
    std::string_view blinkExpress = "minbet", buyInExpress = "maxbuy", onlineuserExpress = "onlineuser";
};

// The look of the pop-up. Places are counted from the corner of its frame.
struct TablePickerSkin {
    std::span<const GameTitleOption> gameTitles = {};

    Picture general = {}, privately = {};  // the frame with the public or the private tab open
    double  top = 0;                       // the height on the stage; horizontally the pop-up stands in the middle
    double  tabWidth = 200;
    Picture reconnect = {}, reconnectDown = {};

    // The beginning of a title's key; a game's id follows, with or without the language.
    std::string_view titleFolder = {};
    Extent           titleSize = {440, 84};

    Picture headCell = {}, playersIcon = {}, cell = {}, chosen = {};
    double  columns[4] = {115, 238, 212, 112};
    double  listWidth = 717;

    static constexpr double tabHeight = 70, gap = 5, rowHeight = 52;
};
