// Work that is shared among the cores.
#pragma once

#include <functional>
#include <vector>

using Tasks = std::vector<std::function<void()>>;

// Begins the tasks in their order and waits for all. What one of them throws is thrown here.
void onAllCores(const Tasks&);
