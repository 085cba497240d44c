#include "engine/draw/PageSupply.h"

#include <chrono>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

namespace {

using namespace std::chrono_literals;

class Supply {
public:
    void offer(const std::shared_ptr<Page>& page) {
        std::unique_lock lock(mutex);
        const auto fits = [&] { return bytesOffered() + page->bytes() <= mostWaiting; };
        if (!fits() && drawing) drawing = changed.wait_for(lock, 100ms, fits);
        if (!fits()) return page->giveUp();
        offered.push_back(page);
    }

    void refill(const std::shared_ptr<Page>& page) {
        const std::lock_guard lock(mutex);
        ++refilling;
        wanted.push_back(page);
        if (!hand.joinable()) hand = std::jthread([this](std::stop_token stopped) { work(std::move(stopped)); });
        changed.notify_all();
    }

    std::shared_ptr<Page> take() {
        const std::lock_guard lock(mutex);
        drawing = true;
        std::shared_ptr<Page> next;
        if (!refilled.empty()) {
            next = std::move(refilled.front());
            refilled.pop_front();
            --refilling;
        }
        while (!next && !offered.empty()) {
            next = offered.front().lock();
            offered.pop_front();
        }
        changed.notify_all();
        return next;
    }

    void await() {
        std::unique_lock lock(mutex);
        changed.wait(lock, [this] { return !refilled.empty() || refilling == 0; });
    }

private:
    static constexpr std::int64_t mostWaiting = 32 << 20;

    std::int64_t bytesOffered() {
        std::int64_t bytes = 0;
        for (const auto& one : offered)
            if (const auto page = one.lock()) bytes += page->bytes();
        return bytes;
    }

    void work(std::stop_token stopped) {
        std::unique_lock lock(mutex);
        while (changed.wait(lock, stopped, [this] { return !wanted.empty(); })) {
            std::shared_ptr<Page> page = std::move(wanted.front());
            wanted.pop_front();
            lock.unlock();
            page->fill(Page::Cores::all);
            lock.lock();
            refilled.push_back(
                std::move(page));  // even if nobody needs it by now: only who draws may drop its textures
            changed.notify_all();
        }
    }

    std::mutex mutex;
    std::condition_variable_any changed;
    std::deque<std::weak_ptr<Page>> offered;
    std::deque<std::shared_ptr<Page>> wanted, refilled;
    int refilling = 0;    // wanted, in work or refilled
    bool drawing = true;  // until nothing was taken for a while
    std::jthread hand;    // last, so that it ends first
};

Supply& supply() {
    static Supply one;
    return one;
}

}  // namespace

void pageSupply::offer(const std::shared_ptr<Page>& page) { supply().offer(page); }
void pageSupply::refill(const std::shared_ptr<Page>& page) { supply().refill(page); }
std::shared_ptr<Page> pageSupply::take() { return supply().take(); }
void pageSupply::await() { supply().await(); }
