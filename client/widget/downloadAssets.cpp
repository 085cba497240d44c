#include "client/widget/downloadAssets.h"

#include "client/assets.h"
#include "client/global.h"
#include "engine/log.h"
#include "engine/net/Http.h"
#include "engine/storage/Store.h"

#include <fstream>
#include <system_error>

namespace {

constexpr std::size_t largestPack = 256u << 20;
constexpr double fetchShare = 0.5;  // the share of the progress that the download takes, if there is one

}  // namespace

downloadAssets::downloadAssets(Scope& owner, Pack wanted, std::function<void(double)> progress,
                               std::function<void(bool)> done)
    : scope(owner),
      pack(std::move(wanted)),
      archive(folders::storage() / pack.local),
      version(archive.string() + ".version"),
      progress(std::move(progress)),
      done(std::move(done)) {
    if (stored())
        load(0);
    else
        fetch();
}

// Whether the current version of the pack is in local storage. A file beside the archive holds the pack's remote path,
// which names the version.
bool downloadAssets::stored() const {
    std::string kept;
    std::getline(std::ifstream(version), kept);
    std::error_code missing;
    return kept == pack.remote && std::filesystem::exists(archive, missing);
}

void downloadAssets::fetch() {
    removeMark();
    download(
        scope, global.packAddress + "/" + pack.remote, archive, largestPack,
        [this](double part) { progress(part * fetchShare); },
        [this](bool complete) {
            if (!complete) return finish(false);
            load(fetchShare);
        });
}

// Marks the stored pack as complete. This happens only once the pack has been loaded: otherwise, a damaged pack could
// crash the client at every start.
void downloadAssets::markComplete() {
    if (!stored()) std::ofstream(version, std::ios::trunc) << pack.remote << '\n';
}

void downloadAssets::removeMark() {
    std::error_code ignored;
    std::filesystem::remove(version, ignored);
}

void downloadAssets::load(double from) {
    AssetManager& into = assets.of(pack.media);
    into.purge();
    if (!into.enqueue(archive)) return discard();
    into.load(scope, [this, from, &into](double part) {
        if (part == 1 && into.damaged()) return discard();
        progress(from + part * (1 - from));
        if (part < 1) return;
        markComplete();
        finish(true);
    });
}

// Removes the pack from local storage, so that it is downloaded again next time.
void downloadAssets::discard() {
    logLine("The pack " + pack.id + " is damaged and was removed");
    assets.of(pack.media).purge();
    removeMark();
    std::error_code ignored;
    std::filesystem::remove(archive, ignored);
    finish(false);
}

void downloadAssets::finish(bool loaded) {
    const auto call = std::move(done);
    done = {};
    if (call) call(loaded);
}
