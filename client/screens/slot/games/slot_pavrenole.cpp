#include "records/slots/games/slot_pavrenole.h"

#include "client/screens/slot/FiftyLineSlot.h"
#include "client/screens/slot/screenOf.h"

namespace {

class slot_pavrenoleScreen : public FiftyLineSlot {
public:
    explicit slot_pavrenoleScreen(const slots::SlotSpec& spec) : FiftyLineSlot(spec, slots::pavrenole::features) {}

private:
    // If the player spins by hand, a won line's sound is played after the line has been shown for the first time.
    void furnish() override {
        FiftyLineSlot::furnish();
        playfield().wins.winShown.connect(scope(), [this](const slots::Win& win) {
            const bool byHand = mode() == Mode::manual && !round.winsGoToTotal && phase() != Phase::doubling;
            if (byHand && win.line > 0) playEffect("slot_pavrenole_smallWin");
        });
    }
};

}  // namespace

extern const SlotMaker slot_pavrenole = slotOf<slot_pavrenoleScreen>;
