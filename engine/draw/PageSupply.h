// Pages on their way to the driver. Other threads paint them and make their textures, but the pages themselves belong
// to who draws.
#pragma once

#include "engine/draw/Page.h"
#include "engine/draw/SharedContext.h"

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

// Brings pages to the driver in a thread of its own, so that no picture is held up.
class PageSupplier {
public:
    using Upload = std::function<std::shared_ptr<void>(const Pixels&)>;  // makes the texture
    PageSupplier(OpenGl::Find, Upload);

    struct Delivery {
        std::shared_ptr<Page> page;  // null: there is none
        std::shared_ptr<void> texture;
        Pixels pixels;  // instead, where only who draws can reach the driver
    };
    void ask(const std::shared_ptr<Page>&, Pixels);  // without pixels, the page is painted again
    bool isIdle();
    Delivery take();

private:
    struct Order {
        std::weak_ptr<Page> page;  // looked at only by who draws
        Page copy;                 // of its sources
        std::shared_ptr<void> texture;
    };
    void work(std::stop_token);

    SharedContext context;
    Upload upload;
    std::mutex mutex;
    std::condition_variable_any asked;
    std::deque<Order> orders, done;  // the first is being worked on
    std::jthread worker;             // last, so that it ends first
};
