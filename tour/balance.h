// What the header of an open game tells the player about his money.
#pragma once

#include "tour/World.h"

Money balanceInHeader(const World&);  // by its words; throws if another brand's players would read them
