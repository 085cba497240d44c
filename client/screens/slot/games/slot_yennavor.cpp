#include "records/slots/games/slot_yennavor.h"

#include "client/screens/slot/FreeGamesBonusSlot.h"
#include "client/screens/slot/screenOf.h"
#include "client/widget/slot/RevealStage.h"

class slot_yennavorScreen : public FreeGamesBonusSlot {
public:
    using FreeGamesBonusSlot::FreeGamesBonusSlot;

private:
    void furnish() override { addMusic(spec.guide.music); }  // the game opens with its rules

    void playBonus(Done done) override { reveal(playfield(), slots::yennavor::bonusGame, std::move(done)); }
};

extern const SlotMaker slot_yennavor = slotOf<slot_yennavorScreen>;
