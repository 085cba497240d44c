#include "media/packs/PackStore.h"

#include "media/checkout.h"
#include "media/packs/contents.h"
#include "media/packs/Pack.h"
#include "media/packs/upToDate.h"
#include "records/split.h"

#include <fstream>
#include <iostream>
#include <vector>

namespace fs = std::filesystem;

namespace {

struct Place {
    std::string_view root, language, kind, file;  // "tolvane_my_kiosk", "eng", "lobby", "lobby5001002.zip"
};

std::optional<Place> placeOf(std::string_view remotePath) {
    const auto parts = split(remotePath, '/');
    if (parts.size() != 5) return std::nullopt;
    return Place{parts[0], parts[2], parts[3], parts[4]};
}

// "slot_velmoriad3001001.zip": the version has seven digits.
std::string_view gameOf(const Place& place) {
    constexpr std::size_t ending = 7 + 4;
    return place.file.size() > ending ? place.file.substr(0, place.file.size() - ending) : "";
}

// Newer drawings make what was kept stale.
bool isCurrent(const fs::path& file) {
    return upToDate(file, checkout::drawings()) && upToDate(file, checkout::sounds());
}

void tell(std::string_view pack, const Missing& missing) {
    if (missing.empty()) return;
    std::string line(pack);
    for (const std::string& name : missing) line += (&name == &missing[0] ? " lacks " : ", ") + name;
    std::cerr << line + "\n";
}

void copyTexts(const fs::path& media) {
    for (const auto& text : fs::directory_iterator(checkout::texts())) {
        const fs::path name = text.path().filename();
        fs::copy_file(text.path(), (name.extension() == ".xml" ? media / "default" : media) / name,
                      fs::copy_options::overwrite_existing);
    }
}

}  // namespace

PackStore::PackStore(fs::path folder) : folder(std::move(folder)), sounds(this->folder / "sounds") {}

std::mutex& PackStore::mutexOf(const std::string& name) {
    const std::lock_guard lock(mutex);
    return drawing[name];
}

fs::path PackStore::shipped(const Brand& brand) {
    const fs::path application = folder / "shipped" / brand.id, done = application / "done";
    const std::lock_guard lock(mutexOf(application.string()));
    if (!isCurrent(done)) {
        std::cerr << "Drawing the pictures of " << brand.id << "\n";
        tell(brand.id, writeFolder(shippedMedia(brand), {"eng", std::string(brand.id)}, sounds,
                                   application / "media" / "default"));
        std::ofstream(done) << brand.id << "\n";
    }
    copyTexts(application / "media");
    return application;
}

std::optional<fs::path> PackStore::get(std::string_view remotePath) {
    const auto place = placeOf(remotePath);
    if (!place) return std::nullopt;
    const bool lobby = place->kind == "lobby";
    const Brand& brand = brandOf(place->root);
    const std::string game(lobby ? "" : gameOf(*place));
    if (lobby && (brand.id != place->root || !brand.skins)) return std::nullopt;
    const auto assets = lobby ? lobbyPack(brand) : gamePack(game);
    if (assets.empty()) return std::nullopt;

    const std::lock_guard lock(mutexOf(std::string(remotePath)));
    const fs::path archive = folder / remotePath;
    const Edition edition{std::string(place->language), std::string(brand.id), game};
    if (!isCurrent(archive)) tell(remotePath, writeArchive(assets, edition, sounds, archive));
    return archive;
}
