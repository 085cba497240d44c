// The pop-up that lists the public and private tables of a game between players.
#pragma once

#include <span>

#include "records/skins/Picture.h"

// The columns of the list, for one game. An expression has the name of a field in the table's record, or several names
// with "-" between amounts and "/" between counts. A number is shown as it is: "onlineuser/8".
struct GameTitleOption {
    std::string_view game = {};
    std::string_view blinkTitle = "Blind", buyInTitle = "Buy In";  // keys of the language file
    std::string_view blinkExpress = "minbet", buyInExpress = "maxbuy", onlineuserExpress = "onlineuser";
};

// The look of the pop-up. Places are counted from the corner of its frame.
struct TablePickerSkin {
    std::span<const GameTitleOption> gameTitles = {};

    Picture general = {}, privately = {};  // the frame with the public or the private tab open
    double  top = 0;                       // the pop-up's upper edge; between left and right it stands in the middle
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
