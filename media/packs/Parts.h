// The parts from which a pack is put together: its own pictures, each of its sounds and, in a lobby's pack, each game's
// tile. Each part is stored separately, so that a change to one tile or one sound makes only this part anew.
#pragma once

#include "media/packs/galleries.h"
#include "records/Assets.h"

#include <filesystem>
#include <functional>
#include <string>
#include <vector>

class Parts {
public:
    // `name` is "default", "lobby" or the id of a game's pack.
    Parts(const std::string& name, const std::vector<Asset>&, const Edition&);

    std::string digest() const;
    // Makes the parts that the store's folder lacks, and returns the files of all parts.
    std::vector<std::filesystem::path> makeFiles(const std::filesystem::path& store) const;

private:
    using Missing = std::vector<std::string>;
    struct Part {
        std::filesystem::path name;
        std::string digest;
        std::function<Missing(const std::filesystem::path& folder)> make;
    };

    void addPictures(const std::filesystem::path& name, std::string digest, std::vector<Asset>, Edition);
    void addSound(const std::string& pack, const std::string& name, const std::string& digest);

    std::vector<Part> parts;
};
