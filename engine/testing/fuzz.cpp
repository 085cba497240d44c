/*
 * Damages byte strings at random, and feeds a test function with such damage for a given time.
 * `of` makes one to eight changes through `once`, and stops early when no bytes are left.
 * `fuzzFor` passes the same generator to each call of `feed`, and gives up at the first call that
 * takes too much processor time.
 */
#include "engine/testing/fuzz.h"

#include <chrono>
#include <ctime>
#include <iostream>

namespace {

constexpr double slowest = 5;  // the most seconds of processor time for one input, with memory checks

}  // namespace

std::string RandomDamage::of(std::string bytes, const std::string& other) {
    for (int i = below(8) + 1; i > 0 && !bytes.empty(); --i) once(bytes, other);
    return bytes;
}

// `bytes` must not be empty, since `at` has to be the index of an existing byte.
void RandomDamage::once(std::string& bytes, const std::string& other) {
    // The largest and smallest numbers do the most harm.
    static const std::string edges[] = {{4, '\0'}, {4, '\xff'}, "\x7f\xff\xff\xff", {'\x80', 0, 0, 0}, {1, 0, 0, 0}};
    const std::size_t at = below(bytes.size()), length = std::min<std::size_t>(below(64), bytes.size() - at);
    switch (below(8)) {
        case 0:
            bytes[at] ^= static_cast<char>(1 << below(8));
            break;
        case 1:
            bytes[at] = static_cast<char>(random());
            break;
        case 2:
            bytes.resize(at);
            break;
        case 3:
            bytes.erase(at, length);
            break;
        case 4:
            bytes.insert(at, bytes.substr(at, length));
            break;
        case 5:
            // An empty `other` is allowed: `below(0)` is 0, and the piece is then merely removed.
            bytes.replace(at, length, other.substr(below(other.size()), length));
            break;
        case 6:
            bytes.replace(at, std::min<std::size_t>(4, bytes.size() - at), edges[below(std::size(edges))]);
            break;
        case 7:  // a piece repeated for megabytes, as a small packed file may contain
            // Doubling an empty piece would never end, hence the test. A single byte grows to
            // 4,194,304 bytes.
            std::string piece = bytes.substr(at, length);
            while (!piece.empty() && piece.size() < 3'000'000) piece += piece;
            bytes.insert(at, piece);
            break;
    }
}

bool fuzzFor(double seconds, const std::function<void(RandomDamage&)>& feed) {
    RandomDamage damage;
    int fed = 0;
    for (const auto end = std::chrono::steady_clock::now() + std::chrono::duration<double>(seconds);
         std::chrono::steady_clock::now() < end; ++fed) {
        // Processor time doesn't grow while other programs hold the processor. The call isn't
        // interrupted; it is measured once it returns.
        const std::clock_t before = std::clock();
        feed(damage);
        if (const double took = double(std::clock() - before) / CLOCKS_PER_SEC; took > slowest) {
            std::cerr << "The last one fed took " << took << " s\n";
            return false;
        }
    }
    std::cout << fed << " damaged inputs did no harm\n";
    return true;
}
