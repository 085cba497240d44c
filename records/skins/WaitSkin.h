// What players see while something loads: a text over everything, and with a pack also its progress.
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

    // Only with a pack.
    Picture track = {}, fill = {};
    Area    trackAt = {}, fillAt = {};  // `fillAt`: the fill when all has loaded
    double  emptyWidth = 0;             // the fill at the start
    Picture stripe = {};                // repeated over the fill
    Area    stripesAt = {};             // the first stripe; `width` is the step to the next
    int     stripes = 0;
    double  stripesAlpha = 1;
    Caption percent = {};  // without a place: none

    std::string_view doing = "connecting";  // what the text says, in the language file
    bool             percentInText = false;
    bool             logoAlways = false;  // also without the background
    bool    bonusFullStage = false;  // for a promotion it lies on a veil of its own, not in the pop-up
    bool barAlone = false;  // the progress comes without the text
};
