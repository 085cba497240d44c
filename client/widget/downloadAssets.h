// Loads an asset pack into its asset manager. If the current version isn't in local storage, the pack is downloaded
// first. Destroying the object cancels the download.
#pragma once

#include "engine/motion/Scope.h"
#include "records/Packs.h"

#include <filesystem>
#include <functional>

class downloadAssets {
public:
    // Progress runs from 0 to 1. `done` is called once, with false if the pack can't be loaded.
    downloadAssets(Scope& owner, Pack, std::function<void(double)> progress, std::function<void(bool)> done);

private:
    bool stored() const;
    void fetch();
    void markComplete();
    void removeMark();
    void load(double from);
    void discard();
    void finish(bool loaded);

    Scope scope;
    Pack pack;
    std::filesystem::path archive, version;
    std::function<void(double)> progress;
    std::function<void(bool)> done;
};
