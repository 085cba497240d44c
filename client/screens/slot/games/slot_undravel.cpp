#include "records/slots/games/slot_undravel.h"

#include "client/screens/slot/FiftyLineSlot.h"
#include "client/screens/slot/screenOf.h"

namespace {

class slot_undravelScreen : public FiftyLineSlot {
public:
    explicit slot_undravelScreen(const slots::SlotSpec& spec) : FiftyLineSlot(spec, slots::undravel::features) {}

private:
    // The header's button closes the guide and leaves the music on, unlike the guide's own button.
    void guideDisplay() override { toggleGuide(); }

    // When an item prize was won, Undravel's song isn't repeated.
    const slots::WinSound* winSound() const override {
        const slots::WinSound* sound = FiftyLineSlot::winSound();
        if (!sound || round.shown->award.kind != slots::Award::item) return sound;
        once = *sound;
        once.times = 1;
        return &once;
    }

    mutable slots::WinSound once;
};

}  // namespace

extern const SlotMaker slot_undravel = slotOf<slot_undravelScreen>;
