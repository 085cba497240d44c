#include "engine/assets/Decoding.h"

#include "engine/assets/limits.h"
#include "engine/log.h"
#include "engine/shareOut.h"

struct Decoding::File {
    std::string place, bytes;
    bool damaged = false;

    Pixels picture() {
        Pixels decoded = damaged ? Pixels() : decodePicture(bytes, place);
        damaged = decoded.empty();
        return decoded;
    }
};

// The errand goes home with the thread.
Decoding::Decoding(std::vector<Queued> files, const Ticker::Errand& errand)
    : queue(std::move(files)),
      results(queue.size()),
      read(queue.size()),
      thread([this, errand](std::stop_token stopped) { work(std::move(stopped)); }) {}

void Decoding::work(std::stop_token stopped) {
    PackReader reader;
    std::vector<std::size_t> others;  // than pictures
    for (std::size_t i = 0; i < queue.size() && !stopped.stop_requested(); ++i) {
        const auto& [pack, file] = queue[i];
        results[i].name = std::filesystem::path(file->path).stem().string();
        auto bytes = reader.read(*pack, *file);
        if (bytes) read[i] = std::make_shared<File>(File{(pack->place / file->path).string(), std::move(*bytes)});
        if (bytes && pixelsOf(read[i]->bytes) == 0)
            others.push_back(i);
        else if (!bytes || !layOut(i))
            ++finished;
    }
    // Those first, since a piece of music takes longer than any page.
    shareOut(others.size() + plan.pages.size(), [&](std::size_t task) {
        if (stopped.stop_requested()) return;
        if (task < others.size()) {
            File& file = *read[others[task]];
            results[others[task]].asset = decode(std::move(file.bytes), file.place);
            ++finished;
        } else {
            const auto& page = plan.pages[task - others.size()];
            page->fill(Page::Cores::one);
            fullPages::add(page);
            finished += page->inlays.size();
        }
    });
}

bool Decoding::layOut(std::size_t i) {
    const Claim size = claimOf(read[i]->bytes);
    if (pixels + size.width * size.height > limits::packPixels) {
        logLine(read[i]->place + " is one picture too many to keep in memory");
        return false;
    }
    pixels += size.width * size.height;
    results[i].picture =
        plan.add(int(size.width), int(size.height), queue[i].pack->scale, [file = read[i]] { return file->picture(); });
    return true;
}

std::vector<Decoded> Decoding::take() {
    thread.join();
    for (std::size_t i = 0; i < results.size(); ++i)
        if (read[i] && read[i]->damaged) results[i].picture = {};
    return std::move(results);
}
