// If a column that has won shows a wild, covers that column with a tall wild. The wins are shown some seconds later.
#pragma once

#include "client/widget/slot/Playfield.h"

void showWonWildReels(const Playfield&, Done);
