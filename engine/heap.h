// Advice to the memory allocator, which keeps freed memory for later. Without this advice, the program would hold
// hundreds of unused megabytes after the player has been in a few games.
#pragma once

#include <cstddef>

namespace heap {
void expectUse(void* block, std::size_t size);  // the whole block will be used soon: asks for large pages
void keepLittle();  // so that freed memory goes back to the system, or to the next thread that needs some
void giveBack();    // returns freed memory to the system, in a thread of its own, since it takes up to 25 ms
}  // namespace heap
