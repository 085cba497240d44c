// How a pot opens depends on the pick and on its row, never on what it holds.
#include "records/slots/games/slot_lantrevis.h"

#include "client/screens/slot/GamesOnlyBonusSlot.h"
#include "client/screens/slot/RevealSlot.h"

class slot_lantrevis_bonusGame : public RevealStage {
public:
    using RevealStage::RevealStage;

private:
    void open(int pot, int pick, Done done) override {
        pictureOf(pot).pause();
        const bool front = pot < slots::frontPots;
        const slots::Opening& opening = pick > 1 ? slots::potUp : front ? slots::potRainbow : slots::smallPotRainbow;
        Node& over = playOver(pot, opening, std::move(done));
        if (pick > 1 && !front) over.scale(0.8);
        if (pick == 1 && pot == slots::frontPots - 1) over.scaleX(-1);  // otherwise the rainbow would leave the stage
    }
};

extern const SlotMaker slot_lantrevis =
    slotOf<RevealSlot<slots::slot_lantrevis_bonusGame, slot_lantrevis_bonusGame, GamesOnlyBonusSlot>>;
