// Counts what the test program allocates.
#pragma once

long allocations();
