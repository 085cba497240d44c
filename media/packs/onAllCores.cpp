#include "media/packs/onAllCores.h"

#include <algorithm>
#include <atomic>
#include <future>
#include <thread>

void onAllCores(const Tasks& tasks) {
    std::atomic<std::size_t> next = 0;
    const auto work = [&] {
        for (std::size_t i = next++; i < tasks.size(); i = next++) tasks[i]();
    };
    std::vector<std::future<void>> hands;
    while (hands.size() < std::min<std::size_t>(tasks.size(), std::max(1u, std::thread::hardware_concurrency())))
        hands.push_back(std::async(std::launch::async, work));
    for (auto& hand : hands) hand.get();
}
