// Pages on their way to the driver. Other threads paint them, but only pixels go from thread to thread: the pages and
// their textures belong to who draws.
#pragma once

#include "engine/draw/Page.h"

#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

struct FullPage {
    std::shared_ptr<Page> page;  // null: there is none
    Pixels pixels;
};

// Those that a load has painted before they are shown. The driver takes over one with each picture, so that a new
// screen doesn't begin with a halt.
namespace fullPages {
constexpr std::int64_t room = 24 << 20;  // while more wait, the oldest lose their pixels

void add(std::weak_ptr<Page>, Pixels);  // from any thread
FullPage take();
Pixels pixelsOf(const Page&);  // taken out, too; empty: it isn't among them
}  // namespace fullPages

// Paints pages that the driver has dropped, in a thread of its own.
class Repainting {
public:
    Repainting();
    void ask(const std::shared_ptr<Page>&);
    FullPage take();

private:
    struct Order {
        std::weak_ptr<Page> page;  // looked at only by who draws
        Page copy;                 // of its sources
    };
    void work(std::stop_token);

    std::mutex mutex;
    std::condition_variable_any asked;
    std::deque<Order> orders, done;
    std::jthread painter;  // last, so that it ends first
};
