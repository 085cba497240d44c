#pragma once

#include "client/widget/slot/Playfield.h"

// The shown result's bonus amount is counted onto the win that stands in the field; a second later it is done.
void growBonusOntoWin(const Playfield&, Money win, Done);
