#pragma once

#include "client/widget/slot/Playfield.h"

// Adds the bonus amount of the shown result to the amount in the win field, counting up, and calls `Done` a second
// later.
void addBonusToWinField(const Playfield&, Money win, Done);
