// A request to change screen, with the asset pack that has to be there first.
#pragma once

#include "records/Packs.h"

#include <functional>
#include <string>

struct downloadParam {
    std::string gameID = {};        // the screen to show
    bool preload = true;            // false: at once, without fetching anything
    Pack pack = {};                 // what to fetch, unless `preload` is false
    std::string status = "ok";      // anything else: the pack couldn't be had, and the target isn't shown
    bool backgroundDisplay = true;  // the preloading view covers the stage; pop-ups show its board alone

    std::function<void(const downloadParam&)> callBack = {};  // called when the pack is loaded, or can't be
};

// Changes to a screen that needs no pack, or to one with its pack in the player's language.
void changeTo(std::string_view screen);
void changeTo(std::string_view screen, PackKind, std::string_view packId);
