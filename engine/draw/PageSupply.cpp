#include "engine/draw/PageSupply.h"

namespace {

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

Pixels fullPages::pixelsOf(const Page& page) {
    const std::lock_guard lock(waitingMutex);
    const auto found =
        std::ranges::find_if(waiting, [&](const Waiting& one) { return one.page.lock().get() == &page; });
    if (found == waiting.end()) return {};
    Pixels pixels = std::move(found->pixels);
    waiting.erase(found);
    return pixels;
}

Repainting::Repainting() : painter([this](std::stop_token stopped) { work(std::move(stopped)); }) {}

void Repainting::ask(const std::shared_ptr<Page>& page) {
    const std::lock_guard lock(mutex);
    orders.push_back(
        {page, {.width = page->width, .height = page->height, .inlays = page->inlays, .shared = page->shared}});
    asked.notify_one();
}

FullPage Repainting::take() {
    const std::lock_guard lock(mutex);
    FullPage next;
    while (!next.page && !done.empty()) {
        next = {done.front().page.lock(), std::move(done.front().copy.pixels)};
        done.pop_front();
    }
    return next;
}

void Repainting::work(std::stop_token stopped) {
    std::unique_lock lock(mutex);
    while (asked.wait(lock, stopped, [this] { return !orders.empty(); }) && !stopped.stop_requested()) {
        Order order = std::move(orders.front());
        orders.pop_front();
        lock.unlock();
        order.copy.pixels = order.copy.painted(Page::Cores::all);
        lock.lock();
        done.push_back(std::move(order));
    }
}
