// The part of a load that other threads do: they read each file, lay the pictures out on pages and decode everything,
// so that the display thread only takes names over.
#pragma once

#include "engine/assets/decode.h"
#include "engine/assets/Pack.h"
#include "engine/draw/PagePlan.h"
#include "engine/motion/Ticker.h"

#include <atomic>
#include <map>
#include <memory>
#include <string>
#include <thread>
#include <vector>

struct Queued {
    std::shared_ptr<const OpenPack> pack;
    const OpenPack::File* file;
};

// What a file held. With neither an asset nor a picture it was damaged or refused, and the log says so.
struct Decoded {
    std::string name;  // of the file, without folder and extension
    Content asset;
    Texture picture;  // on its page, in place of the pixels
};

class Decoding {
public:
    Decoding(std::vector<Queued> files, const Ticker::Errand&);  // the destructor waits only for files that were begun

    std::size_t files() const { return queue.size(); }
    std::size_t done() const { return finished; }
    std::vector<Decoded> take();  // once all are done, in the order of the queue

private:
    struct File;
    void work(std::stop_token);
    bool dataFits(const File&);
    void decodeWhole(std::size_t i);
    bool layOut(std::size_t i);

    const std::vector<Queued> queue;
    std::vector<Decoded> results;
    std::vector<std::shared_ptr<File>> read;  // a page keeps the files of its pictures
    PagePlan plan;
    std::map<const Page*, std::size_t> picturesOn;
    std::int64_t pixels = 0, data = 0;  // read so far; `data` in bytes
    std::atomic<std::int64_t> soundBytes = 0;
    std::atomic<std::size_t> finished = 0;
    std::jthread thread;  // last, so that it ends first
};
