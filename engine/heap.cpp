#include "engine/heap.h"

#include <cstdlib>
#include <thread>

#ifdef __GLIBC__
#include <malloc.h>

void heap::keepLargeBlocksApart() {
    mallopt(M_MMAP_THRESHOLD, 3 << 20);
    mallopt(M_TRIM_THRESHOLD, 4 << 20);
}

void heap::giveBack() { std::thread(malloc_trim, 0).detach(); }
#else
void heap::keepLargeBlocksApart() {}
void heap::giveBack() {}
#endif
