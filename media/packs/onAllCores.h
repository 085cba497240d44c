// Runs tasks on all processor cores.
#pragma once

#include <functional>
#include <vector>

using Tasks = std::vector<std::function<void()>>;

// Starts the tasks in their order and waits until all have finished. Rethrows a task's exception.
void onAllCores(const Tasks&);
