#include "media/packs/PackStore.h"

#include "media/packs/contents.h"
#include "media/packs/Pack.h"

#include <iostream>
#include <ranges>
#include <system_error>
#include <vector>

namespace fs = std::filesystem;

namespace {

struct Place {
    std::string_view root, language, kind, file;  // "tolvane_my_kiosk", "eng", "lobby", "lobby5001002.zip"
};

std::optional<Place> placeOf(std::string_view remotePath) {
    std::vector<std::string_view> parts;
    for (const auto part : std::views::split(remotePath, '/')) parts.emplace_back(part.begin(), part.end());
    if (parts.size() != 5) return std::nullopt;
    return Place{parts[0], parts[2], parts[3], parts[4]};
}

std::vector<Asset> contentsOf(const Place& place) {
    if (place.kind == "lobby") {
        const Brand& brand = brandOf(place.root);
        return brand.id == place.root && brand.skins ? lobbyPack(brand) : std::vector<Asset>{};
    }
    // "slot_velmoriad3001001.zip": the version has seven digits.
    constexpr std::size_t ending = 7 + 4;
    return place.file.size() > ending ? gamePack(place.file.substr(0, place.file.size() - ending)) : std::vector<Asset>{};
}

// Newer drawings make a kept pack stale.
bool isCurrent(const fs::path& archive) {
    std::error_code missing;
    const auto      kept = fs::last_write_time(archive, missing);
    if (missing) return false;
    const auto drawings = fs::last_write_time(DRAWINGS, missing);
    return missing || kept > drawings;
}

}  // namespace

PackStore::PackStore(fs::path folder) : folder(std::move(folder)) {}

std::optional<fs::path> PackStore::get(std::string_view remotePath) {
    const auto place = placeOf(remotePath);
    if (!place) return std::nullopt;
    const auto assets = contentsOf(*place);
    if (assets.empty()) return std::nullopt;

    std::mutex* mine;
    {
        const std::lock_guard lock(mutex);
        mine = &drawing[std::string(remotePath)];
    }
    const std::lock_guard lock(*mine);
    const fs::path        archive = folder / remotePath;
    if (!isCurrent(archive))
        for (const std::string& name : writeArchive(assets, place->language, archive))
            std::cerr << remotePath << " lacks " << name << "\n";
    return archive;
}
