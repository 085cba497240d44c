// Pictures, sounds, fonts and data by name, read from files, folders and zip archives.
//
// A name is the file name without folder and extension; entries of an atlas may contain slashes ("login/Btn").
#pragma once

#include "engine/draw/Texture.h"
#include "engine/motion/Scope.h"
#include "engine/sound/Sound.h"

#include <filesystem>
#include <functional>
#include <map>
#include <memory>
#include <nlohmann/json_fwd.hpp>
#include <string>
#include <string_view>
#include <vector>

namespace pugi {
class xml_node;
}

class AssetManager {
public:
    AssetManager();
    ~AssetManager();

    // Takes a file, a folder or a zip archive. Returns false if it is missing or unreadable; the caller logs that, and
    // may delete the pack.
    bool enqueue(const std::filesystem::path&);

    // Reports progress in later ticks: from 0 to 0.9 for the files, then up to 1, which comes exactly once. An empty
    // queue reports 1 at once. Decoding happens off the display thread.
    void load(Scope&, std::function<void(double)> progress);
    void cancel();  // nothing is reported afterwards
    bool isLoading() const;
    bool damaged() const;  // whether some file couldn't be read or decoded since the last purge

    // Pictures, sounds and data are separate name spaces.
    bool has(std::string_view picture) const;  // use this instead of comparing a texture with the placeholder
    bool hasSound(std::string_view) const;
    Texture texture(std::string_view) const;  // logs a missing name once, and returns a placeholder
    // The pictures whose names are `prefix` and four digits, in the order of their numbers.
    std::vector<Texture> frames(std::string_view prefix) const;
    // Logs a missing name once, and returns a sound that ends on the next tick.
    Sound sound(std::string_view) const;
    const nlohmann::json* json(std::string_view) const;
    pugi::xml_node xml(std::string_view) const;  // the root element, or an empty node
    const std::string* bytes(std::string_view) const;
    const std::map<std::string, Texture, std::less<>>& pictures() const;  // all, by name

    void purge();  // forgets all names; a picture, font or sound that is still in use stays in memory

    static int misses();  // how many missing names were asked for, in all managers together; the log lists them

private:
    struct State;
    std::shared_ptr<State> state;
};
