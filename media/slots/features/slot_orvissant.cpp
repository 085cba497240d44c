/*
 * Returns the shared extra-games features as they are, without reading a record.
 */
#include "media/slots/ExtraMark.h"

namespace art::features::slot_orvissant {

SlotFeatures describe() { return extraGames(); }

}  // namespace art::features::slot_orvissant
