#include "engine/heap.h"

#include <cstdint>
#include <cstdlib>
#include <thread>

#ifdef __linux__
#include <sys/mman.h>

// At the first use of each page of memory, the system halts the program to clear the page. With small pages this takes
// 2 ms a megabyte on slow machines, so this function asks for large ones.
void heap::expectUse(void* block, std::size_t size) {
    constexpr std::size_t page = 2 << 20;
    const auto begin = (reinterpret_cast<std::uintptr_t>(block) + page - 1) & ~(page - 1);
    const auto end = (reinterpret_cast<std::uintptr_t>(block) + size) & ~(page - 1);
    if (begin < end) madvise(reinterpret_cast<void*>(begin), end - begin, MADV_HUGEPAGE);
}
#else
void heap::expectUse(void*, std::size_t) {}
#endif

#ifdef __GLIBC__
#include <malloc.h>

void heap::keepLittle() {
    mallopt(M_MMAP_THRESHOLD, 3 << 20);
    mallopt(M_TRIM_THRESHOLD, 4 << 20);
    mallopt(M_ARENA_MAX, 2);  // otherwise every thread that decodes pictures keeps some megabytes for itself
}

void heap::giveBack() { std::thread(malloc_trim, 0).detach(); }
#else
void heap::keepLittle() {}
void heap::giveBack() {}
#endif
