// The game's name stays until the first free game starts. Then the counter of free games moves to the name's place.
#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"

class slot_helvarineScreen : public Slot {
public:
    using Slot::Slot;

private:
    void freeGameStarts() override { freeGames->logo()->visible(false); }
};

extern const SlotMaker slot_helvarine = slotOf<slot_helvarineScreen>;
