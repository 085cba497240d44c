// A folder with the packs of a download server, and the files that are shipped with a client. A pack is made when it is
// first requested, and kept until the code that makes it changes. Threads, programs and copies of the project may share
// the folder.
#pragma once

#include "media/packs/galleries.h"
#include "records/Assets.h"
#include "records/Brand.h"

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

struct RemotePack {
    std::string name;
    std::filesystem::path place;  // the path within the store's folder
    std::vector<Asset> assets;
    Edition edition;
    bool loose = false;  // true: the pack is a single picture, not an archive
};

std::optional<RemotePack> packAt(std::string_view remotePath);  // empty: there is no such pack
// Copies the client's texts to where the client looks for them.
void copyTexts(const std::filesystem::path& media);
// The only picture of a pack that is `loose`.
std::filesystem::path pictureAmong(const std::vector<std::filesystem::path>& files);

class PackStore {
public:
    explicit PackStore(std::filesystem::path folder) : folder(std::move(folder)) {}

    // The application's folder. It contains media/default, all texts, and the logo in the brand's own folder.
    std::filesystem::path shipped(const Brand&) const;

    // Returns the file of a pack. Empty if there is no such pack.
    std::optional<std::filesystem::path> get(std::string_view remotePath) const;

private:
    const std::filesystem::path folder;
};
