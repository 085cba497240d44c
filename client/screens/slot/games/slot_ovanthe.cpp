// Evening falls as soon as free games are won. In free games a won key symbol shows the multiplier of its lines.
#include "records/slots/games/slot_ovanthe.h"

#include "client/screens/slot/BadgeSlot.h"
#include "client/screens/slot/screenOf.h"

class slot_ovantheScreen : public BadgeSlot {
public:
    explicit slot_ovantheScreen(const slots::SlotSpec& spec) : BadgeSlot(spec, {slots::ovanthe::windingKey}) {}

private:
    void showWins(Done done) override {
        if (round.winsGoToTotal) freeGames->showScenery(true);
        BadgeSlot::showWins(std::move(done));
    }

    // When the free games open, their counter starts to blink.
    void openFree(Done done) override {
        BadgeSlot::openFree(std::move(done));
        Node& counter = freeGames->plate();
        counter.scope().clock().after(
            0.2, [&counter] { counter.visible(!counter.visible()); }, 0);
    }
};

extern const SlotMaker slot_ovanthe = slotOf<slot_ovantheScreen>;
