#pragma once

#include "client/widget/slot/Playfield.h"

// Counts the shown result's bonus amount onto the amount in the win field, and calls `Done` a second later.
void growBonusOntoWin(const Playfield&, Money win, Done);
