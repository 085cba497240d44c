/*
 * Runs cachedFile on real files in a temporary folder whose name contains the process id, and
 * removes that folder after each test. `ask` makes a file of 4 MiB and counts how often it did, so
 * a test can tell from the count or the size whose file it got. Other tests pass a maker of their
 * own, which dawdles or fails.
 */
#include "media/packs/cachedFile.h"

#include "media/packs/onAllCores.h"

#include <gtest/gtest.h>

#include <unistd.h>
#include <atomic>
#include <fstream>
#include <latch>
#include <semaphore>
#include <thread>

namespace {

class CachedFile : public testing::Test {
protected:
    ~CachedFile() override { remove_all(versions); }

    std::filesystem::path ask(const std::string& digest) {
        return cachedFile(versions, digest, [this](const std::filesystem::path& file) {
            ++made;
            std::ofstream(file) << std::string(4 << 20, 'x');
        });
    }

    const std::filesystem::path versions = testing::TempDir() + "kept" + std::to_string(getpid());
    std::atomic<int> made = 0;
};

TEST_F(CachedFile, IsMadeOnceIfSeveralThreadsAskAtOnce) {
    std::latch start(6);
    std::vector<std::jthread> askers;
    for (int i = 0; i < 6; ++i)
        askers.emplace_back([&] {
            start.arrive_and_wait();
            EXPECT_EQ(file_size(ask("a")), 4 << 20);
        });
    // Clearing the vector joins the threads, so the count is read when all six have their answer.
    askers.clear();
    EXPECT_EQ(made, 1);
}

TEST_F(CachedFile, IsMadeAgainWhileAProgramOfIdlePriorityMakesIt) {
    std::binary_semaphore begun(0), answered(0);
    bool inTime = false;
    std::jthread idler([&] {
        const sched_param none{};
        // On Linux this changes only the calling thread, and cachedFile also asks about the
        // calling thread, so the thread of the test keeps its priority.
        pthread_setschedparam(pthread_self(), SCHED_IDLE, &none);
        cachedFile(versions, "a", [&](const std::filesystem::path& file) {
            std::ofstream(file) << "late";
            begun.release();
            // Gives up after ten seconds, which happens if the other thread waits for this maker
            // instead of making its own file.
            inTime = answered.try_acquire_for(std::chrono::seconds(10));
        });
    });
    begun.acquire();
    EXPECT_EQ(file_size(ask("a")), 4 << 20);
    answered.release();
    idler.join();
    EXPECT_TRUE(inTime);
}

TEST_F(CachedFile, IsMadeAgainAfterAFailure) {
    const auto fails = [](const std::filesystem::path& file) {
        std::ofstream(file) << "half";
        onAllCores({[] { throw std::runtime_error("full disk"); }});
    };
    EXPECT_THROW(cachedFile(versions, "a", fails), std::runtime_error);
    EXPECT_EQ(file_size(ask("a")), 4 << 20);
}

TEST_F(CachedFile, OutlivesOtherVersionsWhileItIsUsed) {
    const auto forgotten = ask("a"), used = ask("b");
    for (const auto& file : {forgotten, used}) last_write_time(file, last_write_time(file) - std::chrono::hours(24));
    ask("b");
    // Old versions are removed only when a digest isn't found, so "c" must be new here. The
    // request for "b" has renewed its time before that.
    ask("c");
    EXPECT_FALSE(exists(forgotten));
    EXPECT_TRUE(exists(used));
}

}  // namespace
