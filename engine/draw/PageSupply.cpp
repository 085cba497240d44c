/*
 * Holds painted pages until they go to the driver, and makes textures of pages in a worker thread.
 * `fullPages` is a store of pixels behind one mutex: `take` hands out the oldest page, `pixelsOf`
 * those of a certain page. `PageSupplier` has queues and a mutex of its own; an order passes from
 * `orders` to `done` and leaves through `take`.
 */
#include "engine/draw/PageSupply.h"

namespace {

// Refers to the page weakly, so that waiting here doesn't keep a page alive that nobody else uses.
struct Waiting {
    std::weak_ptr<Page> page;
    Pixels pixels;
};

std::mutex waitingMutex;
std::deque<Waiting> waiting;

}  // namespace

void fullPages::add(std::weak_ptr<Page> page, Pixels pixels) {
    const std::lock_guard lock(waitingMutex);
    std::erase_if(waiting, [](const Waiting& one) { return one.page.expired(); });
    waiting.push_back({std::move(page), std::move(pixels)});
    std::size_t bytes = 0;
    for (const Waiting& one : waiting) bytes += one.pixels.bytes.size();
    // Drops the oldest pixels until the rest fit. With room for 100 bytes, entries of 30, 40 and
    // 50 lose the first and keep 90. An entry that is larger than the room by itself is dropped at
    // once.
    for (; bytes > room; waiting.pop_front()) bytes -= waiting.front().pixels.bytes.size();
}

FullPage fullPages::take() {
    const std::lock_guard lock(waitingMutex);
    FullPage next;
    while (!next.page && !waiting.empty()) {
        next = {waiting.front().page.lock(), std::move(waiting.front().pixels)};
        waiting.pop_front();
    }
    return next;
}

// Moves the pixels out of the store and removes their entry. The result is empty if the page isn't
// waiting or its pixels were dropped for lack of room.
Pixels fullPages::pixelsOf(const Page& page) {
    const std::lock_guard lock(waitingMutex);
    const auto found =
        std::ranges::find_if(waiting, [&](const Waiting& one) { return one.page.lock().get() == &page; });
    if (found == waiting.end()) return {};
    Pixels pixels = std::move(found->pixels);
    waiting.erase(found);
    return pixels;
}

PageSupplier::PageSupplier(OpenGl::Find find, Upload upload)
    : context(find), upload(std::move(upload)), worker([this](std::stop_token stopped) { work(std::move(stopped)); }) {}

void PageSupplier::ask(const std::shared_ptr<Page>& page, Pixels pixels) {
    const std::lock_guard lock(mutex);
    const auto isThis = [&](const Order& order) { return order.page.lock() == page; };
    if (std::ranges::any_of(orders, isThis)) return;
    // The worker gets its own copy of the size and the sources, so it needn't read the page while
    // the drawing thread uses it.
    Page copy{.width = page->width, .height = page->height, .inlays = page->inlays, .shared = page->shared};
    copy.pixels = std::move(pixels);
    orders.push_back({page, std::move(copy), nullptr});
    asked.notify_one();
}

bool PageSupplier::isIdle() {
    const std::lock_guard lock(mutex);
    return orders.empty() && done.empty();
}

PageSupplier::Delivery PageSupplier::take() {
    const std::lock_guard lock(mutex);
    Delivery next;
    while (!next.page && !done.empty()) {
        next = {done.front().page.lock(), std::move(done.front().texture), std::move(done.front().copy.pixels)};
        done.pop_front();
    }
    return next;
}

void PageSupplier::work(std::stop_token stopped) {
    const bool reachesDriver = context.enter();
    std::unique_lock lock(mutex);
    while (asked.wait(lock, stopped, [this] { return !orders.empty(); }) && !stopped.stop_requested()) {
        Order& order = orders.front();
        lock.unlock();
        Page& page = order.copy;
        // Paints only what was ordered without pixels.
        if (page.pixels.empty()) page.pixels = page.painted(Page::Cores::all);
        if (reachesDriver) order.texture = upload(std::exchange(page.pixels, {}));
        lock.lock();
        // Both queues change under one lock, so `isIdle` can't find them both empty while an order
        // moves over.
        done.push_back(std::move(order));
        orders.pop_front();
    }
    context.leave();
}
