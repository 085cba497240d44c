/*
 * Turns a path on the download server into a pack and returns the pack's file, which is made if
 * the store lacks it. packAt splits the path and chooses the assets and the edition; get hands
 * these to Parts, which makes the files, and zips them unless the pack is a single picture. The
 * method shipped takes the same way through Parts for the files that come with a client, but sorts
 * them into folders and adds the texts. Digests name the results, so changed code or texts lead to
 * a new file.
 */
#include "media/packs/PackStore.h"

#include "media/checkout.h"
#include "media/packs/cachedFile.h"
#include "media/packs/Code.h"
#include "media/packs/contents.h"
#include "media/packs/files.h"
#include "media/packs/Parts.h"
#include "records/Packs.h"
#include "records/skins/BrandSkins.h"
#include "records/split.h"

#include <algorithm>
#include <iostream>
#include <set>

namespace fs = std::filesystem;

namespace {

struct Place {
    std::string_view root, language, kind, file;  // "tolvane_my_kiosk", "eng", "lobby", "lobby5001002.zip"
};

std::optional<Place> placeOf(std::string_view remotePath) {
    const auto parts = split(remotePath, '/');
    // The path must have exactly five parts. The second one is ignored.
    if (parts.size() != 5) return std::nullopt;
    return Place{parts[0], parts[2], parts[3], parts[4]};
}

// The file "slot_velmoriad3001001.zip" belongs to "slot_velmoriad": the version has seven digits. A few packs have no
// version.
std::string_view gameOf(const Place& place) {
    constexpr std::size_t digits = 7;
    const std::string_view name = place.file.substr(0, place.file.rfind('.'));
    // The name must be longer than the version, or the subtraction would wrap around and a name of
    // seven digits would become empty. Only the last seven digits go: "slot_owl23001001" gives
    // "slot_owl2".
    const bool versioned =
        name.size() > digits && name.find_first_not_of("0123456789", name.size() - digits) == name.npos;
    return versioned ? name.substr(0, name.size() - digits) : name;
}

std::optional<RemotePack> bannerAt(const Place& place) {
    // Unlike a game's file, a banner's must match a known name as it is, without a version.
    const std::string name = fs::path(place.file).stem().string();
    const BrandSkins* skins = skinsOf(place.root);
    if (!skins || std::ranges::count(banners, name) == 0) return std::nullopt;
    return RemotePack{name,
                      fs::path(place.root) / place.language / name,
                      {{Asset::picture, name, skins->bannerSize()}},
                      {std::string(place.language), std::string(place.root)},
                      true};
}

}  // namespace

fs::path pictureAmong(const std::vector<fs::path>& files) {
    // The list must contain a .webp file, since the result of the search is dereferenced
    // unchecked. Parts also returns pack.json, so taking the first file wouldn't do.
    return *std::ranges::find(files, ".webp", [](const fs::path& file) { return file.extension(); });
}

void copyTexts(const fs::path& media) {
    // `media` and its folder "default" must exist already: `copy` puts a file into an existing
    // folder, but would otherwise create a file with the folder's name.
    for (const auto& text : fs::directory_iterator(checkout::texts()))
        copy(text, text.path().extension() == ".xml" ? media / "default" : media);
}

fs::path PackStore::shipped(const Brand& brand) const {
    // If players can choose the language, the shipped pictures are the same for all languages.
    const bool oneLanguage = brand.skins->login->rows.empty();
    const Parts parts("default", shippedMedia(brand),
                      {std::string(oneLanguage ? brand.lang : "eng"), std::string(brand.id)});
    // A directory is listed in no particular order. The set sorts the texts, so the same texts
    // always give the same digest.
    const std::set<fs::path> texts(fs::directory_iterator(checkout::texts()), {});
    std::string all = parts.digest();
    for (const fs::path& text : texts) all += text.filename().string() + contentOf(text);

    return cachedFile(folder / "shipped" / brand.id, digestOf(all), [&](const fs::path& application) {
        std::cerr << "Drawing the pictures of " << brand.id << "\n";
        const fs::path media = application / "media", shown = media / "default", own = media / brand.logoFolder;
        create_directories(shown);
        create_directories(own);
        for (const fs::path& file : parts.makeFiles(folder))
            copy(file, file.filename().string().starts_with("logo_") ? own : shown);
        copyTexts(media);
    });
}

std::optional<RemotePack> packAt(std::string_view remotePath) {
    const auto place = placeOf(remotePath);
    if (!place) return std::nullopt;
    if (place->kind == "banner") return bannerAt(*place);
    const bool lobby = place->kind == "lobby";
    const Brand& brand = brandOf(place->root);
    const std::string game(lobby ? "" : gameOf(*place));
    // brandOf can return a brand with another id than the path's root. A lobby is refused then,
    // while a game's pack is made for that brand and stored under the requested root.
    if (lobby && brand.id != place->root) return std::nullopt;
    const BonusSkin* bonus = bonusOf(brand.skins->promotions, game);
    const auto assets = lobby ? lobbyPack(brand) : bonus ? bonusPack(*bonus) : gamePack(game);
    if (assets.empty()) return std::nullopt;

    const std::string name = lobby ? "lobby" : game;
    return RemotePack{name,
                      fs::path(place->root) / place->language / name,
                      assets,
                      {std::string(place->language), std::string(brand.id), game, bonus}};
}

std::optional<fs::path> PackStore::get(std::string_view remotePath) const {
    const auto pack = packAt(remotePath);
    if (!pack) return std::nullopt;
    const Parts parts(pack->name, pack->assets, pack->edition);
    if (pack->loose) return pictureAmong(parts.makeFiles(folder));
    // The digest in the name covers all parts, so a change to any of them leads to another
    // archive. The parts are made inside the callback, when the archive itself is needed.
    return cachedFile(folder / pack->place, parts.digest() + ".zip",
                      [&](const fs::path& archive) { writeArchive(archive, parts.makeFiles(folder)); });
}
