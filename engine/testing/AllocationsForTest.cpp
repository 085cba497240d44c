#include "engine/testing/AllocationsForTest.h"

#include <atomic>
#include <cstdlib>
#include <new>

namespace {

std::atomic<long> count;

}  // namespace

long allocations() { return count; }

// Every allocation of a test program goes through these operators. If they were inlined, the compiler would warn that
// memory from `new` is freed by `free`.
[[gnu::noinline]] void* operator new(std::size_t size) {
    if (void* memory = operator new(size, std::nothrow)) return memory;
    throw std::bad_alloc();
}
[[gnu::noinline]] void* operator new(std::size_t size, const std::nothrow_t&) noexcept {
    ++count;
    return std::malloc(size);
}
[[gnu::noinline]] void operator delete(void* memory) noexcept { std::free(memory); }
[[gnu::noinline]] void operator delete(void* memory, std::size_t) noexcept { std::free(memory); }
