// The player opens pots in a bonus stage. How a pot opens depends on the number of the pick and on the pot's row, never
// on the prize in the pot.
#include "records/slots/games/slot_lantrevis.h"

#include "client/screens/slot/FreeGamesBonusSlot.h"
#include "client/screens/slot/RevealSlot.h"

namespace lantrevis = slots::lantrevis;

class slot_lantrevis_bonusGame : public RevealStage {
public:
    using RevealStage::RevealStage;

private:
    void open(int pot, int pick, Done done) override {
        pictureOf(pot).pause();
        const bool front = pot < lantrevis::frontPots;
        const slots::Opening& opening = pick > 1 ? lantrevis::potUp
                                        : front  ? lantrevis::potRainbow
                                                 : lantrevis::smallPotRainbow;
        Node& over = playOver(pot, opening, std::move(done));
        if (pick > 1 && !front) over.scale(0.8);
        if (pick == 1 && pot == lantrevis::frontPots - 1)
            over.scaleX(-1);  // otherwise the rainbow would leave the stage
    }
};

extern const SlotMaker slot_lantrevis =
    slotOf<RevealSlot<lantrevis::bonusGame, slot_lantrevis_bonusGame, FreeGamesBonusSlot>>;
