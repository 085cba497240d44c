// Puts a tall wild over each column that shows a wild and has a part in a win. `Done` is called some seconds later, or
// at once if there is no such column.
#pragma once

#include "client/widget/slot/Playfield.h"

void showWonWildReels(const Playfield&, Done);
