/*
 * Takes its entire description from extraGames, without passing any game data.
 */
#include "media/slots/ExtraMark.h"

namespace art::features::slot_hollomere {

SlotFeatures describe() { return extraGames(); }

}  // namespace art::features::slot_hollomere
