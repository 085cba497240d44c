// The room lobby, which is for games between players. Each game has a button. The pages that lead to its tables cover
// these buttons. All places are on the stage.
#pragma once

#include "records/skins/WalletLobbySkin.h"
#include "records/skins/promotions.h"

#include <array>

struct RoomGame {
    std::string_view gameid = {};
    Picture          button = {};
    std::string_view title = {};  // a key of the language file
};

// A column of buttons for the games that the lobby lists.
struct RoomColumn {
    std::span<const RoomGame> games = {};
    Spot                      at = {};
    double                    gap = 0;
};

struct RoomHomeSkin {
    Picture                   background = {};
    ClipArt                   logo = {};
    Area                      logoAt = {}, avatar = {};
    Placed                    plate = {}, coin = {}, add = {};
    DigitArt                  digits = {};
    Area                      balance = {};
    TouchPictures             settings = {};
    std::array<RoomColumn, 2> columns = {};
};

struct RoomPageSkin {
    Picture       background = {};
    TouchPictures back = {};
    Placed        frame = {}, title = {};
};

struct JoinSkin {
    RoomPageSkin             page = {};
    Area                     list = {};
    double                   gap = 0;
    std::span<const Picture> chips = {};  // in the order of the stakes
    Caption                  stake = {};  // the stake, written on a chip
    Picture                  reconnect = {};
};

struct KeypadSkin {
    struct Key {
        int     name = 0;  // a digit, `erase` or `enter`
        Picture picture = {};
    };
    static constexpr int erase = 11, enter = 12, columns = 3;

    RoomPageSkin         page = {};
    DigitArt             digits = {};
    Area                 display = {};
    std::span<const Key> keys = {};  // row by row
    Spot                 keysAt = {};
    double               gap = 0;
};

struct RoomLobbySkin {
    LobbyRequests requests = {};
    RoomHomeSkin  home = {};
    JoinSkin      join = {};
    KeypadSkin    keypad = {};
    Caption       version = {};
};
