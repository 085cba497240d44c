// The allocator keeps freed memory for later, and the system counts that as used by this program: hundreds of
// megabytes after a few games.
#pragma once

#include <cstddef>

namespace heap {
void expectUse(void* block, std::size_t size);  // all of it will be used soon, so the system should take large pages
void keepLargeBlocksApart();                    // each then goes back to the system as it is freed
void giveBack();  // returns freed memory to the system, in a thread of its own, since it takes up to 25 ms
}  // namespace heap
