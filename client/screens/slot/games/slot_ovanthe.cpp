// The evening comes as soon as free games are won. In them a won key tells what it has multiplied its lines by.
#include "records/slots/games/slot_ovanthe.h"

#include "client/screens/slot/BadgeSlot.h"
#include "client/screens/slot/screenOf.h"

class slot_ovantheScreen : public BadgeSlot {
public:
    explicit slot_ovantheScreen(const slots::SlotSpec& spec) : BadgeSlot(spec, {slots::ovanthe::windingKey}) {}

private:
    void wins(Done done) override {
        if (round.gathers) freeGames->look(true);
        BadgeSlot::wins(std::move(done));
    }
};

extern const SlotMaker slot_ovanthe = slotOf<slot_ovantheScreen>;
