// Free games begin with a bonus stage. A picture announces the stage until the player goes on.
#include "records/slots/games/slot_yarrowen.h"

#include "client/screens/slot/ChainedSlot.h"
#include "client/widget/slot/RevealStage.h"

class slot_yarrowenScreen : public PacedSlot {
public:
    explicit slot_yarrowenScreen(const slots::SlotSpec& spec) : PacedSlot(spec, slots::yarrowen::pace) {}

private:
    void playBaseMusic() const override { addMusic(slots::yarrowen::music); }

    // The bonus stage is played if free games were won, whatever the server's field for the bonus says.
    bool playsBonus() const override { return !inFree() && round.shown->freeSpins > 0; }

    void showIntro(Done done) override {
        cues.cue(slots::Event::intro);
        auto& ready = make<Node>();
        auto& veil = putVeil(ready);  // covers the parts of the reels that the picture leaves free
        veil.y(playArea.y);
        veil.touchable(false);
        putArt(ready, slots::yarrowen::ready, {154, 116});
        putButton(ready, spec.total.button, {403, 458}).tapped.connect(ready.scope(), [this, &ready, done] {
            cues.cue(slots::Event::click);
            ready.dispose();
            done();
        });
    }

    void playBonus(Done done) override { reveal(playfield(), slots::yarrowen::bonusGame, std::move(done)); }

    void fillTotal(Done done) override {
        if (inFree() || !mustFillTotal()) return PacedSlot::fillTotal(std::move(done));
        freeGames->fillTotal([this, done = std::move(done)] { after(0.5, done); });
    }
};

extern const SlotMaker slot_yarrowen = slotOf<slot_yarrowenScreen>;
