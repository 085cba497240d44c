#include "engine/assets/Decoding.h"

#include "engine/assets/limits.h"
#include "engine/log.h"
#include "engine/runInParallel.h"

#include <SDL_thread.h>

#include <algorithm>
#include <map>

namespace {

// A screen at rest shows small pictures and the first frames of clips. These share pages with nothing else, so that the
// driver needs few pages before something moves or another scene begins.
int groupOf(std::string_view name, const std::vector<Rect>& pieces) {
    constexpr double small = 120'000;  // pixels
    const bool isLarge = std::ranges::any_of(pieces, [](const Rect& one) { return one.width * one.height > small; });
    const std::string_view frame = name.substr(name.size() - std::min<std::size_t>(name.size(), 4));
    const bool isLaterFrame =
        frame.size() == 4 && frame != "0001" && frame.find_first_not_of("0123456789") == frame.npos;
    return isLarge + 2 * isLaterFrame;
}

}  // namespace

struct Decoding::File {
    std::string place, bytes;
    std::atomic<bool> damaged = false;

    void draw(std::size_t piece, Pixels& page, int x, int y) {
        damaged = damaged || !decodePiece(bytes, place, piece, page, x, y);
    }
};

// The thread keeps a copy of `pendingWork` until it ends, so that tests wait for the thread.
Decoding::Decoding(std::vector<Queued> files, const Ticker::PendingWork& pendingWork)
    : queue(std::move(files)),
      results(queue.size()),
      loaded(queue.size()),
      thread([this, pendingWork](std::stop_token stopped) { work(std::move(stopped)); }) {}

void Decoding::work(std::stop_token stopped) {
    PackReader reader;
    std::vector<std::size_t> others;  // files that aren't pictures
    std::map<std::pair<const OpenPack*, std::int64_t>, std::size_t> firstOf;
    for (std::size_t i = 0; i < queue.size() && !stopped.stop_requested(); ++i) {
        const auto& [pack, file] = queue[i];
        results[i].name = std::filesystem::path(file->path).stem().string();
        const std::size_t first = firstOf.try_emplace({pack.get(), file->entry}, i).first->second;
        if (const Texture& same = results[first].picture) {  // equal files are different names for the same pixels
            loaded[i] = loaded[first];
            results[i].picture = same.part({0, 0, same.size().width, same.size().height});
            ++finished;
            continue;
        }
        auto bytes = reader.read(*pack, *file);
        if (bytes) loaded[i] = std::make_shared<File>((pack->place / file->path).string(), std::move(*bytes));
        if (!bytes || !dataFits(*loaded[i]))
            ++finished;
        else if (headerOf(loaded[i]->bytes).pixels() == 0)
            others.push_back(i);
        else if (!layOut(i))
            ++finished;
    }
    // Sounds and data come before the pages of pictures, since a piece of music takes longer than any page.
    const auto decodeTask = [&](std::size_t task) {
        if (stopped.stop_requested()) return;
        if (task < others.size()) {
            decodeWhole(others[task]);
            ++finished;
        } else {
            const auto& page = plan.pages[task - others.size()];
            page->thumbnail = Page::thumbnailOf(page->painted(Page::Cores::one));
            finished += picturesOn[page.get()];
        }
        // Frees SDL's messages about damaged files, which SDL frees itself only in threads that it created.
        SDL_TLSCleanup();
    };
    constexpr unsigned most = 6;  // a page of several pictures takes up to 11 MB until its thumbnail is made
    runInParallel(others.size() + plan.pages.size(), decodeTask, most);
}

bool Decoding::dataFits(const File& file) {
    if (!isData(file.bytes)) return true;
    data += std::ssize(file.bytes);
    if (data > limits::dataBytes) logLine(file.place + " is more data than a pack may have");
    return data <= limits::dataBytes;
}

// The memory that a sound takes is known only once the sound is decoded: a small file may hold much silence.
void Decoding::decodeWhole(std::size_t i) {
    Content& asset = results[i].asset;
    asset = decode(std::move(loaded[i]->bytes), loaded[i]->place);
    const auto* sound = std::get_if<Sound>(&asset);
    if (!sound || (soundBytes += sound->bytes()) <= limits::soundBytes) return;
    logLine(loaded[i]->place + " is one sound too many to keep in memory");
    asset = {};
}

bool Decoding::layOut(std::size_t i) {
    const PictureHeader header = headerOf(loaded[i]->bytes);
    std::vector<PagePlan::Piece> pieces;
    for (const Rect& part : header.pieces) {
        pixels += std::int64_t(part.width * part.height);
        pieces.push_back({part, [file = loaded[i], number = pieces.size()](Pixels& page, int x, int y) {
                              file->draw(number, page, x, y);
                          }});
    }
    // A small pack needs few pages anyway, and what lies side by side takes fewer draw calls.
    const int group = queue.size() < 300 ? 0 : groupOf(results[i].name, header.pieces);
    if (pixels <= limits::packPixels)
        results[i].picture = plan.add(header.size, std::move(pieces), queue[i].pack->scale, group);
    if (const Texture& laid = results[i].picture) return ++picturesOn[laid.page().get()] > 0;
    logLine(loaded[i]->place + " is one picture too many to keep in memory");
    return false;
}

std::vector<Decoded> Decoding::take() {
    thread.join();
    for (std::size_t i = 0; i < results.size(); ++i)
        if (loaded[i] && loaded[i]->damaged) results[i].picture = {};
    return std::move(results);
}
