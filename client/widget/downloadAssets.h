// Brings an asset pack into its asset manager: from local storage when its version is current, otherwise from the
// download server. Dropping it cancels.
#pragma once

#include "engine/motion/Scope.h"
#include "records/Packs.h"

#include <filesystem>
#include <functional>

class downloadAssets {
public:
    // Progress runs from 0 to 1. `done` comes once: false when the pack can't be had.
    downloadAssets(Scope& owner, Pack, std::function<void(double)> progress, std::function<void(bool)> done);

private:
    bool stored() const;
    void fetch();
    void keep();
    void forget();
    void load(double from);
    void discard();
    void finish(bool loaded);

    Scope scope;
    Pack pack;
    std::filesystem::path archive, version;
    std::function<void(double)> progress;
    std::function<void(bool)> done;
};
