/*
 * Makes all files of a pack in memory, then writes them to a folder or a zip archive. The
 * constructor of Maker does the making: it plans a task for nearly every asset, runs the tasks on
 * several threads and puts the pictures with a "/" in their names on an atlas. When it returns,
 * `files` and `missing` are complete, and writeFolder or writeArchive stores the one and returns
 * the other. While the threads run, one mutex guards these results and the position in the list of
 * tasks.
 */
#include "media/packs/Pack.h"

#include "media/packs/fontPage.h"
#include "media/packs/fonts.h"
#include "media/packs/Sheet.h"
#include "media/packs/sounds.h"

#include <zip.h>
#include <fstream>
#include <functional>
#include <limits>
#include <map>
#include <mutex>
#include <sstream>
#include <stdexcept>
#include <thread>

namespace fs = std::filesystem;

namespace {

constexpr int scale = 2;  // pictures have twice the stage's resolution

// How long a picture takes goes with its size; a piece of music takes longer than any.
constexpr double music = std::numeric_limits<double>::infinity();

// Gives an empty string for a file that can't be opened, which keep() then counts as missing.
std::string contentOf(const fs::path& file) {
    std::ostringstream out;
    out << std::ifstream(file, std::ios::binary).rdbuf();
    return out.str();
}

// "logo_0001" is the first of "logo_".
std::string frameName(const std::string& prefix, int frame) {
    // Frames count from 0 but names from 1, so frame 11 of "logo_" is "logo_0012". The minimum
    // keeps the subtraction from wrapping around when a number has more than four digits.
    const std::string number = std::to_string(frame + 1);
    return prefix + std::string(4 - std::min<std::size_t>(4, number.size()), '0') + number;
}

// Collects what a pack holds while all cores make it.
class Maker {
public:
    Maker(const std::vector<Asset>& assets, const Edition& edition, const fs::path& sounds)
        : gallery(galleryOf(edition)), game(edition.game), language(edition.language), sounds(sounds) {
        fs::create_directories(sounds);
        files["pack.json"] = "{\"scale\": " + std::to_string(int(scale)) + "}\n";
        // All tasks must be planned before work() starts, because the threads walk through `tasks`
        // without expecting it to change. The atlas has to wait until work() has joined them.
        for (const Asset& asset : assets) plan(asset);
        work();
        if (inAtlas.empty()) return;
        const Atlas atlas(std::move(inAtlas), "atlas.png");
        files["atlas.png"] = atlas.png();
        files["atlas.xml"] = atlas.description();
    }

    std::map<std::string, std::string> files;  // by their names
    Missing missing;

private:
    void plan(const Asset& asset) {
        const std::string& key = asset.key;
        switch (asset.kind) {
            case Asset::picture:
                picture(key, asset.size, gallery.find(key));
                break;
            case Asset::clip:
                clip(key, asset.size);
                break;
            case Asset::sound:
                tasks.emplace(music, [this, key] { keep(key, soundFile(game, key, sounds)); });
                break;
            case Asset::font:
                font(key);
                break;
        }
    }

    void clip(const std::string& prefix, Extent size) {
        const auto* work = gallery.find(prefix);
        for (int frame = 0; frame < (work ? work->frames : 1); ++frame)
            picture(frameName(prefix, frame), size, work, frame);
    }

    void picture(const std::string& name, Extent size, const art::Gallery::Work* work, int frame = 0) {
        // This needs no lock, since planning happens before any thread starts. The task itself
        // must lock.
        if (!work) missing.push_back(name);
        tasks.emplace(size.width * size.height, [this, name, size, work, frame] {
            Sheet sheet(size, scale);
            if (work)
                work->draw(sheet.context(), {{size.width, size.height}, language, frame});
            else
                standIn(sheet.context());
            // A name without "/" becomes a file of its own; others wait for the atlas. Compression
            // happens before the lock is taken, so that threads don't wait for each other's.
            const bool loose = name.find('/') == name.npos;
            const std::string png = loose ? sheet.png() : "";

            const std::lock_guard lock(mutex);
            if (loose)
                files[name + ".png"] = png;
            else
                inAtlas.emplace_back(name, std::move(sheet));
        });
    }

    void font(const std::string& name) {
        const auto* painted = gallery.findFont(name);
        // A font that nobody painted is copied from a file straight away, during planning. A
        // painted one takes two files, the page and its description, and its key of 0 puts it at
        // the end of the tasks.
        if (!painted) return keep(name, fontFile(name));
        tasks.emplace(0, [this, name, painted] {
            FontPage page = fontPage(name, *painted, scale);

            const std::lock_guard lock(mutex);
            files[name + ".png"] = std::move(page.png);
            files[name + ".xml"] = std::move(page.description);
        });
    }

    static void standIn(cairo_t* c) {
        cairo_set_source_rgba(c, 1, 0, 0.6, 0.6);
        cairo_paint(c);
    }

    void keep(const std::string& name, const fs::path& file) {
        // An empty path, an unreadable file and an empty file all end up in `missing`, and nothing
        // is stored for them. Otherwise the file keeps its extension behind the asset's name.
        std::string bytes = file.empty() ? "" : contentOf(file);

        const std::lock_guard lock(mutex);
        if (bytes.empty())
            missing.push_back(name);
        else
            files[name + file.extension().string()] = std::move(bytes);
    }

    void work() {
        // `next` is declared before `hands`, so the threads are joined before it goes. This
        // joining at the end of the method is also what makes work() wait for all tasks.
        auto next = tasks.begin();
        std::vector<std::jthread> hands;
        // hardware_concurrency may return 0 if the number is unknown; one thread must run even
        // then.
        for (unsigned i = 0; i < std::max(1u, std::thread::hardware_concurrency()); ++i)
            hands.emplace_back([&] {
                for (;;) {
                    std::unique_lock lock(mutex);
                    if (next == tasks.end()) return;
                    const auto& task = (next++)->second;
                    // The task locks the same mutex to store its result, so it would deadlock if
                    // the lock were still held. The reference to the task stays valid, as nothing
                    // is added to or removed from the map meanwhile.
                    lock.unlock();
                    task();
                }
            });
    }

    const art::Gallery& gallery;
    const std::string game, language;
    const fs::path sounds;
    std::mutex mutex;

    std::multimap<double, std::function<void()>, std::greater<>> tasks;  // the longest first
    std::vector<std::pair<std::string, Sheet>> inAtlas;
};

}  // namespace

Missing writeFolder(const std::vector<Asset>& assets, const Edition& edition, const fs::path& sounds,
                    const fs::path& folder) {
    const Maker made(assets, edition, sounds);
    fs::create_directories(folder);
    for (const auto& [name, bytes] : made.files) {
        std::ofstream out(folder / name, std::ios::binary);
        if (!out.write(bytes.data(), std::streamsize(bytes.size()))) throw std::runtime_error("Can't write " + name);
    }
    return made.missing;
}

Missing writeArchive(const std::vector<Asset>& assets, const Edition& edition, const fs::path& sounds,
                     const fs::path& archive) {
    const Maker made(assets, edition, sounds);
    fs::create_directories(archive.parent_path());
    // The archive is written under another name and renamed at the end, so a failure in between
    // leaves an earlier archive as it was.
    const fs::path fresh = archive.string() + ".new";
    zip_t* zip = zip_open(fresh.c_str(), ZIP_CREATE | ZIP_TRUNCATE, nullptr);
    if (!zip) throw std::runtime_error("Can't write " + fresh.string());
    for (const auto& [name, bytes] : made.files) {
        // With 0 as the last argument, libzip neither copies nor frees the bytes. It reads them
        // only in zip_close, so `made` must live until then.
        zip_source_t* source = zip_source_buffer(zip, bytes.data(), bytes.size(), 0);
        const zip_int64_t place = zip_file_add(zip, name.c_str(), source, ZIP_FL_ENC_UTF_8);
        zip_set_file_compression(zip, zip_uint64_t(place), ZIP_CM_STORE, 0);  // pictures and sounds are packed already
    }
    // A failed zip_close leaves the archive open, so it must be discarded to free it.
    if (zip_close(zip) != 0) {
        zip_discard(zip);
        throw std::runtime_error("Can't write " + fresh.string());
    }
    fs::rename(fresh, archive);
    return made.missing;
}
