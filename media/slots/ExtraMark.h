// Draws the ribbon on symbols that win further free games.
#pragma once

#include "media/slots/SlotFeatures.h"

namespace art {

void addExtraMark(Gallery& gallery, const SlotGame& game);

SlotFeatures extraGames();  // for a game whose scatters win one free game each

}  // namespace art
