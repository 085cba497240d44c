// The allocator keeps what is freed for later, and the system counts that as ours: after a few games, hundreds of
// megabytes.
#pragma once

#include <cstddef>

namespace heap {
void expectUse(void* block, std::size_t size);  // all of it, and soon: the system then gives a large one in large pages
void keepLargeBlocksApart();                    // each then goes back to the system as it is freed
void giveBack();  // the holes between the small ones: beside the caller, since it takes up to 25 ms
}  // namespace heap
