/*
 * Builds its slot from ready parts alone: a reveal stage on a free games slot.
 */
#include "records/slots/games/slot_vessarop.h"

#include "client/screens/slot/FreeGamesBonusSlot.h"
#include "client/screens/slot/RevealSlot.h"

extern const SlotMaker slot_vessarop = slotOf<RevealSlot<slots::vessarop::bonusGame, RevealStage, FreeGamesBonusSlot>>;
