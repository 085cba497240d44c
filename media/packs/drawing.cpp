/*
 * Turns a list of assets into files in a folder. drawInto writes fonts and texts at once and
 * collects pictures and frames of clips as stills, which writeStills then draws and encodes as
 * parallel tasks. Stills with a slash in their name are kept in memory until all tasks are done,
 * and then share atlas pages. An asset that nobody makes doesn't stop the work: its name is
 * returned, and a picture gets a pink substitute.
 */
#include "media/packs/drawing.h"

#include "media/packs/files.h"
#include "media/packs/fontPage.h"
#include "media/packs/fonts.h"
#include "media/packs/onAllCores.h"

#include <algorithm>
#include <functional>
#include <future>
#include <map>
#include <mutex>
#include <utility>

namespace fs = std::filesystem;

namespace {

// The first frame of "logo_" is "logo_0001".
std::string frameName(const std::string& prefix, int frame) {
    const std::string number = std::to_string(frame + 1);
    // The minimum keeps the unsigned subtraction from wrapping around. Frame 11 has the number
    // "12" and gets two zeros, while a number of five digits gets none.
    return prefix + std::string(4 - std::min<std::size_t>(4, number.size()), '0') + number;
}

// Encodes equal pictures only once. A clip has equal frames while nothing moves.
class Encoder {
public:
    // The first thread that brings a picture leaves a future in the map and encodes outside the
    // lock, so different pictures are encoded at the same time. Threads with an equal picture wait
    // for that future.
    std::string webp(const Sheet& sheet) {
        // The width is included because pictures of different shapes may have the same bytes, such
        // as blank ones of 10 by 20 and 20 by 10 pixels.
        const std::pair fingerprint(sheet.columns(), std::hash<std::string_view>()(sheet.pixels()));
        std::promise<std::string> promise;
        std::unique_lock lock(access);
        const auto [known, isNew] = files.try_emplace(fingerprint);
        if (isNew) known->second = promise.get_future().share();
        const std::shared_future<std::string> file = known->second;
        lock.unlock();
        // This must come before get(), or the thread would wait for itself. If webp() throws, the
        // promise is destroyed unfulfilled, and the waiting threads get an exception instead of
        // waiting forever.
        if (isNew) promise.set_value(sheet.webp());
        return file.get();
    }

private:
    std::mutex access;
    std::map<std::pair<int, std::size_t>, std::shared_future<std::string>> files;
};

void writeStills(const fs::path& folder, std::vector<Still> stills, std::string_view language) {
    // Large pictures come first, since they take longest.
    std::ranges::sort(stills, std::greater(), [](const Still& still) { return still.size.width * still.size.height; });
    Encoder encoder;
    std::mutex mutex;
    std::vector<std::pair<std::string, Sheet>> inAtlas;
    Tasks tasks;
    // The tasks hold references to the elements of `stills`, so the vector must not change from
    // here until they have run.
    for (const Still& still : stills)
        tasks.push_back([&] {
            Sheet sheet = still.draw(language);
            if (still.name.find('/') == still.name.npos)
                return writeFile(folder / (still.name + ".webp"), encoder.webp(sheet));
            // The lock covers only the append; the drawing above runs in parallel. So the pictures
            // stand in the order in which the threads finish.
            const std::lock_guard lock(mutex);
            inAtlas.emplace_back(still.name, std::move(sheet));
        });
    onAllCores(tasks);
    // If a part has a single picture, the atlas is named after that picture, since another part of the same pack may
    // have the name "atlas".
    const std::string first = stills.size() == 1 ? "atlas_" + fs::path(stills[0].name).filename().string() : "atlas";
    // The constructor of Atlas takes the pictures that it places out of `inAtlas`, which is what
    // ends this loop. The pages are called "atlas", "atlas2", "atlas3", or for a single still
    // "ui/gold" "atlas_gold" and so on.
    for (int page = 1; !inAtlas.empty(); ++page) {
        const std::string name = page == 1 ? first : first + std::to_string(page);
        const Atlas atlas(inAtlas, name + ".webp");
        writeFile(folder / (name + ".webp"), atlas.webp());
        writeFile(folder / (name + ".xml"), atlas.description());
    }
}

// A painted font goes before a font file of the same name. The result is false only if there is
// neither.
bool writeFont(const fs::path& folder, const std::string& name, const art::Gallery& gallery) {
    if (const auto* painted = gallery.findFont(name)) {
        const FontPage page = fontPage(name, *painted, packScale);
        writeFile(folder / (name + ".webp"), page.webp);
        writeFile(folder / (name + ".xml"), page.description);
        return true;
    }
    const fs::path file = fontFile(name);
    // The copy takes the font's name but keeps the extension of its source, as in "thaiFont.ttf".
    // copy_file throws if the target exists, so a font may be listed only once for a folder.
    return exists(file) && copy_file(file, folder / (name + file.extension().string()));
}

bool writeData(const fs::path& folder, const Asset& asset, const art::Gallery& gallery) {
    const std::string* text = gallery.findText(asset.key);
    if (text) writeFile(folder / (asset.key + (asset.kind == Asset::xml ? ".xml" : ".json")), *text);
    return text;
}

}  // namespace

Sheet Still::draw(std::string_view language) const {
    Sheet sheet(size, packScale);
    if (artwork) {
        artwork->draw(sheet.context(), {{size.width, size.height}, language, frame});
        // This works on the finished pixels, so it has to follow the last drawing step.
        sheet.develop();
    } else {
        cairo_set_source_rgba(sheet.context(), 1, 0, 0.6, 0.6);
        cairo_paint(sheet.context());
    }
    return sheet;
}

std::vector<Still> stillsOf(const Asset& asset, const art::Gallery& gallery) {
    const auto* artwork = gallery.find(asset.key);
    std::vector<Still> stills;
    if (asset.kind == Asset::picture) stills.push_back({asset.key, asset.size, artwork});
    // A clip without artwork still yields one frame, so it gets one pink picture and is reported
    // once, as "logo_0001" for the prefix "logo_".
    if (asset.kind == Asset::clip)
        for (int frame = 0; frame < (artwork ? artwork->frames : 1); ++frame)
            stills.push_back({frameName(asset.key, frame), asset.size, artwork, frame});
    return stills;
}

std::vector<std::string> drawInto(const fs::path& folder, const std::vector<Asset>& assets, const Edition& edition) {
    const art::Gallery& gallery = galleryOf(edition);
    std::vector<std::string> missing;
    std::vector<Still> stills;
    for (const Asset& asset : assets) {
        if (asset.kind == Asset::font && !writeFont(folder, asset.key, gallery)) missing.push_back(asset.key);
        const bool data = asset.kind == Asset::xml || asset.kind == Asset::json;
        if (data && !writeData(folder, asset, gallery)) missing.push_back(asset.key);
        for (const Still& still : stillsOf(asset, gallery)) {
            if (!still.artwork) missing.push_back(still.name);
            // Stills without artwork are kept too, so that the pack has a file under each name
            // that the client asks for.
            stills.push_back(still);
        }
    }
    writeStills(folder, std::move(stills), edition.language);
    return missing;
}
