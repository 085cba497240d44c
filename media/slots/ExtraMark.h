// Draws the ribbon on symbols that win further free games.
#pragma once

#include "media/slots/SlotFeatures.h"

namespace art {

void addExtraMark(Gallery& gallery, const SlotGame& game);

SlotFeatures extraGames();  // for a game in which two or more scatters in free games win one further game each

}  // namespace art
