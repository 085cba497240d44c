// Advice to the memory allocator. It keeps freed memory for later, so that after a few games the system would count
// hundreds of unused megabytes as used by this program.
#pragma once

#include <cstddef>

namespace heap {
void expectUse(void* block, std::size_t size);  // the whole block will be used soon: asks for large pages
void keepLargeBlocksApart();                    // so that a large block goes back to the system when it is freed
void giveBack();  // returns freed memory to the system, in a thread of its own, since it takes up to 25 ms
}  // namespace heap
