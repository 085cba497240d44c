// The allocator keeps what is freed for later, and the system counts that as ours: after a few games, hundreds of
// megabytes.
#pragma once

namespace heap {
void keepLargeBlocksApart();  // each then goes back to the system as it is freed
void giveBack();              // the holes between the small ones: beside the caller, since it takes up to 25 ms
}  // namespace heap
