#include "records/slots/games/slot_dormelin.h"

#include "client/screens/slot/GamesOnlyBonusSlot.h"
#include "client/screens/slot/RevealSlot.h"

extern const SlotMaker slot_dormelin = slotOf<RevealSlot<slots::dormelin::bonusGame, RevealStage, GamesOnlyBonusSlot>>;
