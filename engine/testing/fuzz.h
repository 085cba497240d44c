// Helpers for the fuzz tests: random numbers, damage to files, and a time limit.
#pragma once

#include <algorithm>
#include <cstddef>
#include <functional>
#include <random>
#include <string>

class RandomDamage {
public:
    int below(std::size_t limit) { return static_cast<int>(random() % std::max<std::size_t>(limit, 1)); }
    bool chance(double share) { return random() < share * double(std::mt19937::max()); }
    template <class List>
    const auto& oneOf(const List& list) {
        return list[static_cast<std::size_t>(below(std::size(list)))];
    }

    // Returns damaged `bytes`, some of them replaced by bytes of `other`.
    std::string of(std::string bytes, const std::string& other);

private:
    void once(std::string& bytes, const std::string& other);

    std::mt19937 random{std::random_device{}()};
};

// Calls `feed` until the time is over. Returns false if a single call took so long that the game would have stood
// still.
bool fuzzFor(double seconds, const std::function<void(RandomDamage&)>& feed);
