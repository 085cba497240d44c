// Packs as a download server has them, and what is shipped with a client: made when they are first asked for, then
// kept until the code that makes them changes. Threads, programs and checkouts may share a folder.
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
    std::filesystem::path place;  // within a store
    std::vector<Asset> assets;
    Edition edition;
    bool loose = false;  // a single picture, not an archive
};

std::optional<RemotePack> packAt(std::string_view remotePath);  // none: no such pack
void copyTexts(const std::filesystem::path& media);             // to where the client looks for them
std::filesystem::path pictureAmong(const std::vector<std::filesystem::path>& files);  // a `loose` pack's only picture

class PackStore {
public:
    explicit PackStore(std::filesystem::path folder) : folder(std::move(folder)) {}

    // The application's folder: media/default, beside it the logo in the brand's own folder, and all texts.
    std::filesystem::path shipped(const Brand&) const;

    // By its remote path. None: no such pack.
    std::optional<std::filesystem::path> get(std::string_view remotePath) const;

private:
    const std::filesystem::path folder;
};
