// Covers each column that has won and shows a wild with a tall wild. `Done` is called some seconds later, or at once if
// there is no such column.
#pragma once

#include "client/widget/slot/Playfield.h"

void showWonWildReels(const Playfield&, Done);
