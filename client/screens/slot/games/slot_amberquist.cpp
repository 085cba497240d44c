/*
 * Runs the shared mystery slot with this game's own mystery record, and names no node to stay
 * above the announcement.
 */
#include "records/slots/games/slot_amberquist.h"

#include "client/screens/slot/MysterySlot.h"
#include "client/screens/slot/screenOf.h"

class slot_amberquistScreen : public MysterySlot<slots::amberquist::mystery> {
public:
    using MysterySlot::MysterySlot;

private:
    Node* aboveAnnouncement() const override { return nullptr; }  // the falling curtain covers everything
};

extern const SlotMaker slot_amberquist = slotOf<slot_amberquistScreen>;
