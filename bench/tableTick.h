// What a tick of a roulette takes while the ball runs and sixty stacks of chips lie on the cloth, drawing included.
#pragma once

#include <functional>

// `timeOf` measures one call of what it is given, from twenty.
double tableTickTime(const std::function<double(const std::function<void()>&)>& timeOf);
