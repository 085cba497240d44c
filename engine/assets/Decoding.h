// The part of a load that other threads do: they read and decode each file and lay the pictures out on pages, so that
// the display thread only takes names over.
#pragma once

#include "engine/assets/decode.h"
#include "engine/assets/Pack.h"
#include "engine/draw/Texture.h"
#include "engine/motion/Ticker.h"

#include <atomic>
#include <condition_variable>
#include <memory>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

struct Queued {
    std::shared_ptr<const Pack> pack;
    const Pack::File* file;
};

struct Decoded {
    std::string name;  // of the file, without folder and extension
    Content asset;
    Texture picture;  // on its page, in place of the pixels
};

class Decoding {
public:
    Decoding(std::vector<Queued> files, const Ticker::Errand&);
    ~Decoding();  // what is begun is ended, nothing else

    std::size_t files() const { return queue.size(); }
    std::size_t done() const { return laidOut; }
    std::vector<Decoded> take() { return std::move(results); }  // once all are done, in the order of the queue

private:
    void decodeFiles();
    void layOutPictures(std::stop_token);
    Content read(PackReader&, const Queued&);

    const std::vector<Queued> queue;
    std::vector<Decoded> results;
    std::vector<char> decoded;  // which results are there
    std::mutex mutex;
    std::condition_variable_any more;
    std::atomic<std::size_t> next = 0, laidOut = 0;
    std::atomic<std::int64_t> pixels = 0;
    std::vector<std::jthread> threads;  // last, so that they end first
};
