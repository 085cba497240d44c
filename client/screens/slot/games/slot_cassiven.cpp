/*
 * Plays the shared reveal slot with this game's bonus record.
 */
#include "records/slots/games/slot_cassiven.h"

#include "client/screens/slot/RevealSlot.h"

extern const SlotMaker slot_cassiven = slotOf<RevealSlot<slots::cassiven::bonusGame>>;
