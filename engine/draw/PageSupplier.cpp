/*
 * Paints pages in a worker thread, from copies of their sources. `ask` queues an order, `work`
 * paints the first one and moves it to `done`, and `take` hands it to the drawing thread. One
 * mutex guards both queues, but it is released during painting, so that `ask` and `take` needn't
 * wait for that.
 */
#include "engine/draw/PageSupplier.h"

#include <algorithm>
#include <utility>

PageSupplier::PageSupplier(OpenGl::FindFunction find, Upload upload)
    : context(find), upload(std::move(upload)), worker([this](std::stop_token stopped) { work(std::move(stopped)); }) {}

void PageSupplier::ask(const std::shared_ptr<Page>& page) {
    const std::lock_guard lock(mutex);
    const auto isThis = [&](const Order& order) { return order.page.lock() == page; };
    if (std::ranges::any_of(orders, isThis) || std::ranges::any_of(done, isThis)) return;
    orders.push_back({page,
                      {.width = page->width, .height = page->height, .inlays = page->inlays, .shared = page->shared},
                      nullptr});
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
    // The wait also returns true after a stop if orders are left, so the stop is checked again.
    while (asked.wait(lock, stopped, [this] { return !orders.empty(); }) && !stopped.stop_requested()) {
        // The reference holds without the lock: `push_back` doesn't move a deque's elements, and
        // only this thread removes orders.
        Order& order = orders.front();
        lock.unlock();
        Page& page = order.copy;
        page.pixels = page.painted(Page::Cores::all);
        if (reachesDriver) order.texture = upload(std::exchange(page.pixels, {}));
        lock.lock();
        done.push_back(std::move(order));
        orders.pop_front();
    }
    context.leave();
}
