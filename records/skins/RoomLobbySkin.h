// The lobby of games between players: a button for each, and pages that come up over them with the ways to a table.
// All places are on the stage.
#pragma once

#include "records/skins/WalletLobbySkin.h"
#include "records/skins/promotions.h"

#include <array>

struct RoomGame {
    std::string_view gameid = {};
    Picture          button = {};
    std::string_view title = {};  // in the language file
};

// The buttons of the games that are listed, one below the other.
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
    std::span<const Picture> chips = {};  // by the rank of the stake
    Caption                  stake = {};  // on a chip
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
    LobbyCalls   calls = {};
    RoomHomeSkin home = {};
    JoinSkin     join = {};
    KeypadSkin   keypad = {};
    Caption      version = {};
};
