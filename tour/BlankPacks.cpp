#include "tour/BlankPacks.h"

#include "media/packs/cachedFile.h"
#include "media/packs/contents.h"
#include "media/packs/files.h"
#include "media/packs/fonts.h"
#include "media/packs/PackStore.h"
#include "media/packs/Sheet.h"

namespace fs = std::filesystem;

namespace {

// Each blank clip has the frames 1 to 6. A single frame wouldn't do, since many clips show a state, such as lit, by one
// of their frames.
constexpr char framesOfClip = '6';

// A silent WAV file of a tenth of a second.
std::string silence() {
    const char head[] = "RIFF\x98\x22\0\0WAVEfmt \x10\0\0\0\1\0\1\0\x44\xac\0\0\x88\x58\1\0\2\0\x10\0data\x74\x22\0\0";
    return std::string(head, sizeof head - 1) + std::string(0x2274, '\0');
}

// A picture of a single opaque pixel. A transparent picture would get no place on a texture page.
Sheet dot() {
    Sheet sheet({1, 1}, 1);
    cairo_paint(sheet.context());
    return sheet;
}

std::vector<fs::path> writeBlank(const std::vector<Asset>& assets, const fs::path& into) {
    fs::create_directories(into);
    std::vector<std::pair<std::string, Sheet>> pixels;
    for (const Asset& asset : assets) {
        if (asset.kind == Asset::picture) pixels.emplace_back(asset.key, dot());
        if (asset.kind == Asset::clip)
            for (char frame = '1'; frame <= framesOfClip; ++frame)
                pixels.emplace_back(asset.key + "000" + frame, dot());
        if (asset.kind == Asset::font)
            copy_file(fontFile(asset.key), into / (asset.key + ".ttf"), fs::copy_options::overwrite_existing);
        if (asset.kind == Asset::sound) writeFile(into / (asset.key + ".wav"), silence());
    }
    const Atlas atlas(pixels, "atlas.webp");
    writeFile(into / "atlas.webp", atlas.webp());
    writeFile(into / "atlas.xml", atlas.description());
    return {fs::directory_iterator(into), {}};
}

}  // namespace

fs::path BlankPacks::shipped(const Brand& brand) const {
    return cachedFile(folder / "shipped" / brand.id, "blank", [&](const fs::path& application) {
        writeBlank(shippedMedia(brand), application / "media" / "default");
        copyTexts(application / "media");
    });
}

std::optional<fs::path> BlankPacks::get(std::string_view remotePath) const {
    const auto pack = packAt(remotePath);
    if (!pack) return std::nullopt;
    if (pack->loose) return pictureAmong(writeBlank(pack->assets, folder / "loose" / pack->place));
    return cachedFile(folder / pack->place, "blank.zip", [&](const fs::path& archive) {
        writeArchive(archive, writeBlank(pack->assets, folder / "loose" / pack->place));
    });
}

BlankPacks::~BlankPacks() {
    std::error_code ignored;
    fs::remove_all(folder, ignored);
}
