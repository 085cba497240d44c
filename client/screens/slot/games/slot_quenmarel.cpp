// If a spin wins free games and the server lists prizes with it, a train first runs over the reels and leaves a prize
// on each cell.
#include "records/slots/games/slot_quenmarel.h"

#include "client/assets.h"
#include "client/screens/slot/BottomBarSlot.h"
#include "client/screens/slot/screenOf.h"
#include "client/widget/slot/games/slot_quenmarel_CashTrain.h"

class slot_quenmarelScreen : public BottomBarSlot {
public:
    explicit slot_quenmarelScreen(const slots::SlotSpec& spec)
        : BottomBarSlot(spec, {.withoutLine = 0.5, .afterWild = 0}) {}

private:
    bool lingers() const override {
        return inFree() ? BottomBarSlot::lingers() : round.shown->column(3).count(slots::wild, spec.grid.rows) > 0;
    }

    // The wild's sound usually repeats until it is stopped. If the spin also wins a prize that is no money, the sound
    // plays only twice.
    const slots::WinSound* winSound() const override {
        static const slots::WinSound twice{.sound = "slot_quenmarel_wildWin", .times = 2};
        const slots::WinSound* usual = Slot::winSound();
        return usual->sound == twice.sound && round.shown->award.kind == slots::Award::item ? &twice : usual;
    }

    void showIntro(Done done) override {
        if (!carriesPicks()) return done();
        make<slot_quenmarel_CashTrain>(playfield(), std::move(done));
    }

    void closeFree(Done done) override {
        if (!round.draw.bonus.empty()) {
            assets.soundManager.stopAllSound();
            playEffect(slots::quenmarel::totalSound);
        }
        BottomBarSlot::closeFree(std::move(done));
    }
};

extern const SlotMaker slot_quenmarel = slotOf<slot_quenmarelScreen>;
