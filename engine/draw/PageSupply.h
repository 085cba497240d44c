// Pages on their way to the driver. Other threads paint them and make their textures, but the pages themselves belong
// to the drawing thread.
#pragma once

#include "engine/draw/Page.h"
#include "engine/draw/SharedContext.h"

#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

// Brings pages to the driver in a thread of its own, so that no picture is held up.
class PageSupplier {
public:
    using Upload = std::function<std::shared_ptr<void>(const Pixels&)>;  // makes the texture
    PageSupplier(OpenGl::Find, Upload);

    struct Delivery {
        std::shared_ptr<Page> page;  // null: no page is ready
        std::shared_ptr<void> texture;
        Pixels pixels;  // in place of the texture, where only the drawing thread can make one
    };
    void ask(const std::shared_ptr<Page>&);
    bool isIdle();
    Delivery take();

private:
    struct Order {
        std::weak_ptr<Page> page;  // used only by the drawing thread
        Page copy;                 // holds only the sources of its pictures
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
