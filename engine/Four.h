// Calculates with four numbers at once. Only the few lines that run for every picture of every frame need this.
#pragma once

using Four = float __attribute__((vector_size(16)));

// A function marked HOT is compiled twice: for any processor, and for those of the last ten years. When the program
// starts, it chooses one of the two.
#if defined(__x86_64__) && defined(__gnu_linux__) && !defined(__clang__) && !defined(__SANITIZE_ADDRESS__)
#define HOT __attribute__((target_clones("arch=x86-64-v3", "default")))
#else
#define HOT
#endif

template <int... place>
Four pick(Four from) {
    return __builtin_shufflevector(from, from, place...);
}
template <int... place>
Four pick(Four from, Four second) {  // `place` 0 to 3 means a number of `from`, 4 to 7 one of `second`
    return __builtin_shufflevector(from, second, place...);
}

inline Four smaller(Four a, Four b) { return a < b ? a : b; }
inline Four larger(Four a, Four b) { return a > b ? a : b; }
