// Counts money from one place on the screen to another, one step a tick.
#pragma once

#include "engine/motion/Steps.h"
#include "records/Money.h"

#include <functional>

// `show` gets the sum moved so far, at last exactly `amount`; then `done`, once.
void countUp(Scope& scope, Money amount, Money step, std::function<void(Money moved)> show, Done done);
