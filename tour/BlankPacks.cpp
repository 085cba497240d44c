#include "tour/BlankPacks.h"

#include "media/checkout.h"
#include "media/packs/contents.h"
#include "media/packs/Sheet.h"
#include "records/catalogue.h"

#include <zip.h>
#include <fstream>
#include <set>
#include <stdexcept>

namespace fs = std::filesystem;

namespace {

std::set<std::string> allPictures() {
    std::set<std::string> names;
    const auto add = [&](const std::vector<Asset>& assets) {
        for (const Asset& asset : assets) {
            if (asset.kind == Asset::picture) names.insert(asset.key);
            if (asset.kind == Asset::clip) names.insert(asset.key + "0001");
        }
    };
    for (const Brand& brand : brands())
        if (brand.skins) add(shippedMedia(brand)), add(lobbyPack(brand));
    for (const GameRecord& game : catalogue())
        for (const std::string& pack : game.packs) add(gamePack(pack));
    return names;
}

Atlas blankAtlas() {
    std::vector<std::pair<std::string, Sheet>> pixels;
    for (const std::string& name : allPictures()) pixels.emplace_back(name, Sheet({1, 1}, 1));
    return {std::move(pixels), "atlas.webp"};
}

void writeZip(const fs::path& archive, const fs::path& media) {
    zip_t* zip = zip_open(archive.c_str(), ZIP_CREATE | ZIP_TRUNCATE, nullptr);
    for (const char* name : {"atlas.webp", "atlas.xml"})
        zip_file_add(zip, name, zip_source_file(zip, (media / name).c_str(), 0, -1), 0);
    if (zip_close(zip) != 0) throw std::runtime_error("Can't write " + archive.string());
}

}  // namespace

BlankPacks::BlankPacks(fs::path where) : folder(std::move(where)), pack(folder / "pack.zip") {
    const fs::path media = folder / "media", shown = media / "default";
    fs::create_directories(shown);
    for (const auto& text : fs::directory_iterator(checkout::texts()))
        fs::copy(text, text.path().extension() == ".xml" ? shown : media, fs::copy_options::overwrite_existing);
    const Atlas atlas = blankAtlas();
    std::ofstream(shown / "atlas.webp", std::ios::binary) << atlas.webp();
    std::ofstream(shown / "atlas.xml", std::ios::binary) << atlas.description();
    writeZip(pack, shown);
}

BlankPacks::~BlankPacks() {
    std::error_code ignored;
    fs::remove_all(folder, ignored);
}
