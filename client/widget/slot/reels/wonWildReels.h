// A wild on a reel of a win fills that whole reel, some seconds before the wins are shown.
#pragma once

#include "client/widget/slot/Playfield.h"

void showWonWildReels(const Playfield&, Done);
