#include "engine/assets/Decoding.h"

#include "engine/assets/limits.h"
#include "engine/log.h"

#include <algorithm>

// The errand goes home with the last thread.
Decoding::Decoding(std::vector<Queued> files, const Ticker::Errand& errand)
    : queue(std::move(files)), results(queue.size()), decoded(queue.size()) {
    const std::size_t hands = std::clamp(std::thread::hardware_concurrency(), 1u, 8u);
    for (std::size_t i = 0; i < std::min(queue.size(), hands); ++i)
        threads.emplace_back([this, errand] { decodeFiles(); });
    threads.emplace_back([this, errand](std::stop_token stopped) { layOutPictures(std::move(stopped)); });
}

Decoding::~Decoding() { next = queue.size(); }

void Decoding::decodeFiles() {
    PackReader reader;
    for (std::size_t i = next++; i < queue.size(); i = next++) {
        results[i].name = std::filesystem::path(queue[i].file->path).stem().string();
        results[i].asset = read(reader, queue[i]);
        const std::lock_guard lock(mutex);
        decoded[i] = true;
        more.notify_one();
    }
}

Content Decoding::read(PackReader& reader, const Queued& one) {
    auto bytes = reader.read(*one.pack, *one.file);
    if (!bytes) return {};
    const std::string place = (one.pack->place / one.file->path).string();
    const std::int64_t wanted = pixelsOf(*bytes);
    if ((pixels += wanted) > limits::packPixels) {
        pixels -= wanted;
        logLine(place + " is one picture too many to keep in memory");
        return {};
    }
    return decode(std::move(*bytes), place);
}

// One after the other, in the order of the queue: neighbours come to lie on the same page.
void Decoding::layOutPictures(std::stop_token stopped) {
    Album album;
    for (std::size_t i = 0; i < queue.size(); ++i) {
        std::unique_lock lock(mutex);
        if (!more.wait(lock, stopped, [&] { return decoded[i]; })) return;
        lock.unlock();
        if (auto* picture = std::get_if<Pixels>(&results[i].asset)) {
            results[i].picture = album.add(std::move(*picture), queue[i].pack->scale);
            results[i].asset = {};
        }
        ++laidOut;
    }
}
