// Paints pages and creates their textures in another thread, so that no frame has to wait for them. The pages
// themselves are used only by the drawing thread.
#pragma once

#include "engine/draw/Page.h"
#include "engine/draw/SharedContext.h"

#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

class PageSupplier {
public:
    using Upload = std::function<std::shared_ptr<void>(const Pixels&)>;  // creates the texture
    PageSupplier(OpenGl::FindFunction, Upload);

    struct Delivery {
        std::shared_ptr<Page> page;  // null: no page is ready
        std::shared_ptr<void> texture;
        Pixels pixels;  // instead of the texture, if only the drawing thread can create one
    };
    void ask(const std::shared_ptr<Page>&);
    bool isIdle();
    Delivery take();

private:
    struct Order {
        std::weak_ptr<Page> page;  // used only by the drawing thread
        Page copy;                 // has only the sources of the page's pictures
        std::shared_ptr<void> texture;
    };
    void work(std::stop_token);

    SharedContext context;
    Upload upload;
    std::mutex mutex;
    std::condition_variable_any asked;
    std::deque<Order> orders, done;  // the first of `orders` is being worked on
    std::jthread worker;             // declared last, so that it ends first
};
