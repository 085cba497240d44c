// The packs of a download server, and the files that are shipped with a client. The store makes a pack when somebody
// first asks for it, and keeps it until the code that makes it changes. Threads, programs and checkouts may share a
// store's folder.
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
    std::filesystem::path place;  // the path within a store
    std::vector<Asset> assets;
    Edition edition;
    bool loose = false;  // a single picture, not an archive
};

std::optional<RemotePack> packAt(std::string_view remotePath);  // empty: there is no such pack
// Copies the client's texts to where the client looks for them.
void copyTexts(const std::filesystem::path& media);
// The only picture of a `loose` pack.
std::filesystem::path pictureAmong(const std::vector<std::filesystem::path>& files);

class PackStore {
public:
    explicit PackStore(std::filesystem::path folder) : folder(std::move(folder)) {}

    // The application's folder. It contains media/default, all texts, and the logo in the brand's own folder.
    std::filesystem::path shipped(const Brand&) const;

    // The file of a pack, found by its remote path. Empty: there is no such pack.
    std::optional<std::filesystem::path> get(std::string_view remotePath) const;

private:
    const std::filesystem::path folder;
};
