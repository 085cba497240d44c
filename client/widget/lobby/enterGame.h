// From a lobby into a game that the player plays for himself.
#pragma once

#include "client/widget/lobby/gameIcon.h"

void enterGame(const GameItem&);
