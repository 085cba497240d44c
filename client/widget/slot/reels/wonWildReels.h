// If a won column shows a wild, a tall wild fills that column. The wins follow some seconds later.
#pragma once

#include "client/widget/slot/Playfield.h"

void showWonWildReels(const Playfield&, Done);
