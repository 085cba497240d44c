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

    // A file, a folder or a zip archive. False: missing or unreadable; the caller says so and may delete the pack.
    bool enqueue(const std::filesystem::path&);

    // Reports progress in later ticks: from 0 to 0.9 for the files, then up to 1, which comes exactly once. An empty
    // queue reports 1 at once. Decoding happens off the display thread.
    void load(Scope&, std::function<void(double)> progress);
    void cancel();  // nothing is reported afterwards
    bool isLoading() const;
    bool damaged() const;  // some file since the last purge couldn't be read or decoded

    // Pictures, sounds and data are separate name spaces.
    bool has(std::string_view picture) const;  // ask this; never compare with the placeholder
    bool hasSound(std::string_view) const;
    Texture texture(std::string_view) const;                     // missing: logged once, a placeholder
    std::vector<Texture> frames(std::string_view prefix) const;  // the prefix and four digits, in their order
    Sound sound(std::string_view) const;                         // missing: logged once, ends on the next tick
    const nlohmann::json* json(std::string_view) const;
    pugi::xml_node xml(std::string_view) const;  // the root element, or an empty node
    const std::string* bytes(std::string_view) const;
    const std::map<std::string, Texture, std::less<>>& pictures() const;  // all, by name

    void purge();  // drops the names; what a node, a text or a voice still holds lives on

    static int misses();  // how many names were asked for in vain, of all managers; the log tells which

private:
    struct State;
    std::shared_ptr<State> state;
};
