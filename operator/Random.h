// Random numbers. The same seed gives the same numbers on every machine, which the standard distributions don't
// guarantee.
#pragma once

#include <cstdint>
#include <random>

namespace standin {
class Random {
public:
    explicit Random(std::uint64_t seed) : engine_(seed) {}

    int below(int limit) { return static_cast<int>(engine_() % static_cast<std::uint64_t>(limit)); }
    bool chance(double share) { return static_cast<double>(engine_() >> 11) * 0x1p-53 < share; }

    template <class List>
    const auto& oneOf(const List& list) {
        return list[static_cast<std::size_t>(below(static_cast<int>(std::size(list))))];
    }

    template <class List>
    void shuffle(List& list) {
        for (int i = static_cast<int>(list.size()) - 1; i > 0; --i) std::swap(list[i], list[below(i + 1)]);
    }

private:
    std::mt19937_64 engine_;
};
}  // namespace standin
