// The number of allocations that the test program has made.
#pragma once

long allocations();
