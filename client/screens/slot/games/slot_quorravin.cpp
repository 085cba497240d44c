#include "records/slots/games/slot_quorravin.h"

#include "client/screens/slot/RevealSlot.h"

class slot_quorravinScreen : public RevealSlot<slots::quorravin::bonusGame> {
public:
    using RevealSlot::RevealSlot;

private:
    // A spin begins by silencing all effects, so the click sounds a moment later.
    void click(slots::Role) const override {
        playfield().screen.scope().clock().after(0, [this] { cues.cue(slots::Event::click); });
    }
};

extern const SlotMaker slot_quorravin = slotOf<slot_quorravinScreen>;
