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
    double        rowGap = 5, page = 180;
    TouchPictures close = {};
    Spot          spinner = {};  // its middle
    Caption       loading = {};
    RoomSkin      room = {};

    std::string_view genre = "public";  // of the tables that it asks for; empty: it names none
};
