// When the reels come to rest, only scatters and the last reel make a sound.
#include "records/slots/games/slot_velmoriad.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"

class slot_velmoriadScreen : public Slot {
public:
    using Slot::Slot;

private:
    std::vector<ReelBoard::Stop> stopPlan(const slots::DrawResult& result) const override {
        std::vector<ReelBoard::Stop> plan = Slot::stopPlan(result);
        ReelBoard::Stop& last = plan.back();
        const bool rings = last.result.count(slots::scatter, spec.grid.rows) > 0;
        if (!rings && last.scattersBefore < 3) last.sound = slots::velmoriad::stopSound;
        return plan;
    }
};

extern const SlotMaker slot_velmoriad = slotOf<slot_velmoriadScreen>;
