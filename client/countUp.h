// Counts an amount of money up on the screen, by one step in each tick.
#pragma once

#include "engine/motion/Steps.h"
#include "records/Money.h"

#include <functional>

// Calls `show` in each tick with the sum counted so far, at last exactly `amount`, and then `done` once.
void countUp(Scope& scope, Money amount, Money step, std::function<void(Money moved)> show, Done done);
