// Before the free games, the manta Quillomar lies down over the second and the fourth reel, row by row.
#include "records/slots/games/slot_quillomar.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/reels/WildReels.h"

class slot_quillomarScreen : public Slot {
public:
    using Slot::Slot;

private:
    static constexpr double firstRowAfter = 2;

    void furnish() override { wildReels.emplace(playfield(), slots::quillomar::wildReels); }

    void showIntro(Done done) override {
        after(firstRowAfter,
              [this, done = std::move(done)] { wildReels->cover(slots::quillomar::wildReels.of(1), done); });
    }

    // The lines that won the free games aren't shown one by one.
    void showFirstPass(Done done) override {
        if (!inFree() && round.awarded > 0) return done();
        Slot::showFirstPass(std::move(done));
    }

    Controls controls(const SlotState& now) const override {
        Controls controls = Slot::controls(now);
        if (now.phase == Phase::doubling) controls.spin = ButtonState::grey;
        return controls;
    }

    std::optional<WildReels> wildReels;
};

extern const SlotMaker slot_quillomar = slotOf<slot_quillomarScreen>;
