#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/wonWildReels.h"

class slot_gelvanorScreen : public Slot {
public:
    using Slot::Slot;

private:
    void beforeWins(Done done) override { showWonWildReels(playfield(), std::move(done)); }
};

extern const SlotMaker slot_gelvanor = slotOf<slot_gelvanorScreen>;
