#include "media/packs/onAllCores.h"

#include <malloc.h>
#include <algorithm>
#include <atomic>
#include <future>
#include <thread>

namespace {

// Memory that is reused: thousands of pictures are drawn one after the other, on any core. It is returned to the system
// only at the end.
class Memory {
public:
    Memory() {
        ++users;
        mallopt(M_ARENA_MAX, 1);
        mallopt(M_MMAP_THRESHOLD, 32 << 20);
        mallopt(M_TRIM_THRESHOLD, 1 << 30);
    }
    Memory(const Memory&) = delete;
    ~Memory() {
        if (--users == 0) malloc_trim(0);
    }

private:
    static inline std::atomic<int> users = 0;  // a counter, since a task may start further tasks
};

}  // namespace

void onAllCores(const Tasks& tasks) {
    const Memory memory;
    std::atomic<std::size_t> next = 0;
    const auto work = [&] {
        for (std::size_t i = next++; i < tasks.size(); i = next++) tasks[i]();
    };
    std::vector<std::future<void>> workers;
    while (workers.size() < std::min<std::size_t>(tasks.size(), std::max(1u, std::thread::hardware_concurrency())))
        workers.push_back(std::async(std::launch::async, work));
    for (auto& worker : workers) worker.get();
}
