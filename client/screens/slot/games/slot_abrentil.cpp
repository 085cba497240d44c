// If the server lists prizes to pick, the wilds turn into frames that the player can touch. The game waits for these
// touches only before and during free games.
#include "records/slots/games/slot_abrentil.h"

#include "client/screens/slot/BottomBarSlot.h"
#include "client/screens/slot/screenOf.h"
#include "client/widget/slot/reels/ReelPick.h"

class slot_abrentilScreen : public BottomBarSlot {
public:
    explicit slot_abrentilScreen(const slots::SlotSpec& spec) : BottomBarSlot(spec, {}) {}

private:
    void beforeWins(Done done) override {
        if (!carriesPicks()) return done();
        frameWilds();
        std::vector<int> prizes;
        for (const slots::Prize& prize : round.shown->prizes) prizes.push_back(slots::countOf(prize.value));
        picks = &add(std::make_unique<ReelPick>(playfield(), slots::abrentil::reelPick, prizes), &playfield().bar);
        done();
    }

    bool lingers() const override { return carriesPicks(); }

    void showIntro(Done done) override { afterPicks(std::move(done)); }

    // Only after a won line does the game wait for the player's touches: without one it has paused already.
    void fillTotal(Done done) override {
        Slot::fillTotal(
            [this, done = std::move(done)] { inFree() && !round.shown->wins.empty() ? afterPicks(done) : done(); });
    }

    void afterPicks(Done done) { picks ? picks->whenOver(std::move(done)) : done(); }

    void reelsStart() override { dropPicks(); }

    void closeFree(Done done) override {
        dropPicks();
        BottomBarSlot::closeFree(std::move(done));
    }

    void dropPicks() {
        if (picks) std::exchange(picks, nullptr)->dispose();
    }

    ReelPick* picks = nullptr;
};

extern const SlotMaker slot_abrentil = slotOf<slot_abrentilScreen>;
