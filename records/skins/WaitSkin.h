// The screen that is shown during loading, above everything else: a text and, if a pack is loaded, the progress.
#pragma once

#include "records/skins/Picture.h"

struct WaitSkin {
    Picture background = {};
    ClipArt logo = {};
    Area    logoAt = {};
    Picture board = {};
    Area    boardAt = {};
    double  boardAlpha = 1;
    Caption text = {};

    // The progress, which is shown only while a pack is loaded.
    Picture track = {}, fill = {};
    Area    trackAt = {}, fillAt = {};  // `fillAt` is the area of the full bar
    double  emptyWidth = 0;             // the width of the fill at the start
    Picture stripe = {};                // a pattern that is repeated over the fill
    Area    stripesAt = {};             // the area of the first stripe; `width` is the distance to the next
    int     stripes = 0;
    double  stripesAlpha = 1;
    Caption percent = {};  // without a place, the percentage isn't shown

    std::string_view doing = "connecting";  // the text, as a key of the language file
    bool             percentInText = false;
    bool             logoAlways = false;  // whether the logo is also shown for promotions, which have no background
    // Whether a promotion's waiting screen covers the whole stage and darkens it. Otherwise it lies inside the pop-up.
    bool             bonusFullStage = false;
    bool             barAlone = false;  // whether the progress is shown without the text
};
