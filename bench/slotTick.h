// What a tick of a spinning slot with all lines shown takes, drawing included, in the slowest game.
#pragma once

#include <functional>

// `timeOf` measures one call of what it is given.
double slotTickTime(const std::function<double(const std::function<void()>&)>& timeOf);
