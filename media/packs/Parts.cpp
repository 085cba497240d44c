/*
 * Splits a pack into parts that are cached separately, and collects their files. The constructor
 * only plans: it gives each part a name, a digest of what it depends on and a function that makes
 * it. The method digest condenses these into one value without making anything, whereas makeFiles
 * runs the functions for the parts that the store lacks. Packs that name a part alike and have the
 * same digest for it share its folder.
 */
#include "media/packs/Parts.h"

#include "media/checkout.h"
#include "media/packs/cachedFile.h"
#include "media/packs/CodeDigests.h"
#include "media/packs/contents.h"
#include "media/packs/drawing.h"
#include "media/packs/files.h"
#include "media/packs/onAllCores.h"
#include "media/sound/Sounds.h"
#include "records/catalogue.h"
#include "records/skins/promotions.h"
#include "records/skins/WalletLobbySkin.h"

#include <algorithm>
#include <iostream>

namespace fs = std::filesystem;

namespace {

void printMissing(const fs::path& part, const std::vector<std::string>& missing) {
    if (missing.empty()) return;
    std::string line = part.string();
    // Comparing addresses finds the first name, so two names give "pictures/eng/owl lacks a, b".
    // The line is put together first and printed at once, because several threads may print.
    for (const std::string& name : missing) line += (&name == &missing[0] ? " lacks " : ", ") + name;
    std::cerr << line + "\n";
}

}  // namespace

Parts::Parts(const std::string& name, const std::vector<Asset>& assets, const Edition& edition) {
    const CodeDigests& digests = CodeDigests::ofThisProgram();
    const GameRecord* record = gameOfPack(edition.game);
    const std::string game(record ? record->id : edition.game);
    const std::string ownSounds = digests.ofSounds(game), sharedSounds = digests.ofSounds("");
    const fs::path language = edition.language;

    std::vector<Asset> own;
    for (const Asset& asset : assets) {
        // The small and the big tile of a game have different keys, and so are two parts, but both
        // depend on the digest of the same game.
        const std::string tiled = asset.key.substr(asset.key.starts_with(bigTileFolder) ? bigTileFolder.size() : 0);
        if (asset.kind == Asset::sound) {
            const std::string pack = packOfSound(edition.game, asset.key);
            // If `game` is empty, every pack's name starts with it, but then both digests are the
            // same one.
            addSound(pack, asset.key, pack.starts_with(game) ? ownSounds : sharedSounds);
        } else if (game.empty() && std::ranges::count(tiledGames(), tiled)) {
            addPictures("tiles" / language / asset.key, digests.ofTile(tiled), {asset}, tileEdition(edition.language));
        } else {
            own.push_back(asset);
        }
    }
    // The pictures of a game or a promotion are the same for all brands; those of other packs may differ.
    const std::string owner = record          ? edition.game
                              : edition.bonus ? std::string(edition.bonus->title)
                                              : edition.brand + "-" + name;
    std::string code = game.empty() || edition.bonus ? digests.ofBrands() : digests.ofGame(game);
    // Pictures are made anew when this file changes; the digests of tiles and sounds leave it out.
    code += contentOf(checkout::texts() / "lang.xml");
    addPictures("pictures" / language / owner, code, own, edition);
    // The part of the pictures was added last, even if `own` is empty, so there is always a last
    // element to move. The others keep their order.
    std::ranges::rotate(parts, parts.end() - 1);  // pictures take longest, so they are made first
}

void Parts::addPictures(const fs::path& name, std::string digest, std::vector<Asset> assets, Edition edition) {
    // The list of assets counts as well as the code: a new size or another key must give a new
    // digest.
    for (const auto& [kind, key, size] : assets)
        digest += std::to_string(kind) + key + std::to_string(size.width) + "x" + std::to_string(size.height);
    // The function runs long after this call, so it holds copies of the assets and the edition.
    parts.push_back(
        {name, digestOf(digest), [=](const fs::path& folder) { return drawInto(folder, assets, edition); }});
}

void Parts::addSound(const std::string& pack, const std::string& name, const std::string& digest) {
    parts.push_back({fs::path("sounds") / pack / name, digest, [=](const fs::path& folder) {
                         return renderSound(pack, name, folder / (name + ".ogg")) ? Missing{} : Missing{name};
                     }});
}

std::string Parts::digest() const {
    std::string all;
    for (const Part& part : parts) all += part.name.string() + part.digest;
    return digestOf(all);
}

std::vector<fs::path> Parts::makeFiles(const fs::path& store) const {
    // The tasks keep references to these elements, so the vector has its full size from the start
    // and grows only after onAllCores. Each task writes only its own element and needs no lock.
    std::vector<fs::path> folders(parts.size());
    Tasks tasks;
    for (std::size_t i = 0; i < parts.size(); ++i)
        tasks.push_back([&part = parts[i], &folder = folders[i], &store] {
            folder = cachedFile(store / part.name, part.digest, [&](const fs::path& fresh) {
                create_directory(fresh);
                printMissing(part.name, part.make(fresh));
            });
        });
    onAllCores(tasks);

    folders.push_back(cachedFile(store / "description", std::to_string(packScale), [](const fs::path& fresh) {
        create_directory(fresh);
        writeFile(fresh / "pack.json", "{\"scale\": " + std::to_string(packScale) + "}\n");
    }));
    std::vector<fs::path> all;
    for (const fs::path& folder : folders) all.insert(all.end(), fs::directory_iterator(folder), {});
    // Neither the parts nor a directory's listing give a useful order; sorting makes the result
    // the same each time.
    std::ranges::sort(all);
    return all;
}
