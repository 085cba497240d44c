/*
 * Joins the shared reveal bonus to the shared slot for free-games bonuses.
 */
#include "records/slots/games/slot_dormelin.h"

#include "client/screens/slot/FreeGamesBonusSlot.h"
#include "client/screens/slot/RevealSlot.h"

extern const SlotMaker slot_dormelin = slotOf<RevealSlot<slots::dormelin::bonusGame, RevealStage, FreeGamesBonusSlot>>;
