#include "records/slots/games/slot_gorsaline.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/StayingLineSlot.h"
#include "client/widget/slot/RevealStage.h"

class slot_gorsalineScreen : public StayingLineSlot {
public:
    using StayingLineSlot::StayingLineSlot;

private:
    void playBonus(Done done) override {
        playfield().wins.showFirst();
        after(1, [this, done = std::move(done)] { reveal(playfield(), slots::gorsaline::bonusGame, done); });
    }

    // The panel of the total shows the paid spin's bonus as a part of the free games.
    void closeFree(Done done) override {
        round.draw.freeTotal += round.draw.bonusAmount;
        Slot::closeFree(std::move(done));
    }

    void fillTotal(Done done) override { freeGames->fillTotal(std::move(done), round.shown->amount); }
};

extern const SlotMaker slot_gorsaline = slotOf<slot_gorsalineScreen>;
