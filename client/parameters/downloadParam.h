// A request to show another screen, with the asset pack that must be loaded first.
#pragma once

#include "records/Packs.h"

#include <functional>
#include <string>

struct downloadParam {
    std::string gameID = {};  // the screen to show
    bool preload = true;      // false: the screen is shown at once, without loading a pack
    Pack pack = {};           // ignored if `preload` is false
    // "left": the player has gone back instead of waiting. Anything else but "ok": the pack couldn't be loaded. In both
    // cases the screen isn't shown.
    std::string status = "ok";
    // False: the view that shows the progress has no background, as in a pop-up, and doesn't cover the stage.
    bool backgroundDisplay = true;

    std::function<void(const downloadParam&)> callBack = {};  // called when the pack has been loaded, or has failed
};

// Show another screen. The second function first loads the screen's pack in the player's language.
void changeTo(std::string_view screen);
void changeTo(std::string_view screen, PackKind, std::string_view packId);
