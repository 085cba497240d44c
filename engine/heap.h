// The allocator keeps what is freed for later, and the system counts that as ours: after a few games, hundreds of
// megabytes.
#pragma once

namespace heap {
void keepLargeBlocksApart();  // each then goes back to the system as it is freed
void giveBack();              // the holes between the small ones; worth its time when a pack has gone
}  // namespace heap
