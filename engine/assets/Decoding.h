// Loads the files of packs in other threads: reads them, lays the pictures out on pages and decodes everything. After
// that, the display thread only has to add the names.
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

// The contents of a file. If there is neither an asset nor a picture, the file was damaged or refused, and the log says
// so.
struct Decoded {
    std::string name;  // of the file, without folder and extension
    Content asset;
    Texture picture;  // refers to the page that holds the pixels
};

class Decoding {
public:
    // The destructor waits only for files whose decoding has begun.
    Decoding(std::vector<Queued> files, const Ticker::PendingWork&);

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
    std::vector<std::shared_ptr<File>> loaded;  // shared with the pages, which may have to decode their pictures again
    PagePlan plan;
    std::map<const Page*, std::size_t> picturesOn;
    std::int64_t pixels = 0, data = 0;  // what was read so far: the pixels of pictures, and the bytes of data
    std::atomic<std::int64_t> soundBytes = 0;
    std::atomic<std::size_t> finished = 0;
    std::jthread thread;  // declared last, so that it ends before the other members are destroyed
};
