// Distributes work over several processor cores.
#pragma once

#include <algorithm>
#include <atomic>
#include <functional>
#include <thread>
#include <vector>

// Calls `work` with each number from 0 to `count` - 1, on up to `most` threads, and waits until all calls have
// returned. The calls begin in the order of their numbers.
inline void runInParallel(std::size_t count, const std::function<void(std::size_t)>& work, unsigned most = 8) {
    std::atomic<std::size_t> next = 0;
    const auto runWork = [&] {
        for (std::size_t i = next++; i < count; i = next++) work(i);
    };
    const std::size_t threads = std::min<std::size_t>(count, std::clamp(std::thread::hardware_concurrency(), 1u, most));
    std::vector<std::jthread> others;
    for (std::size_t i = 1; i < threads; ++i) others.emplace_back(runWork);
    runWork();
}
