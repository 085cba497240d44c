// In the server's reply, the win includes the bonus amount. The screen first counts what the lines have won, then plays
// the bonus game, and then counts the rest.
#include "records/slots/games/slot_istrevan.h"

#include "client/assets.h"
#include "client/screens/slot/BottomBarSlot.h"
#include "client/screens/slot/screenOf.h"
#include "client/widget/slot/RevealStage.h"

#include <algorithm>
#include <utility>

class slot_istrevanScreen : public BottomBarSlot {
public:
    explicit slot_istrevanScreen(const slots::SlotSpec& spec) : BottomBarSlot(spec, {.afterWild = 0}) {}

private:
    struct Unplayed {  // `bonus`: the result has a bonus but no won line. Then no bonus game is played.
        bool bonus;
    };

    bool decodeOwn(const Json&, slots::DrawResult& result) override {
        result.own = Unplayed{!result.bonus.empty() && result.wins.empty()};
        if (result.wins.empty()) result.bonus.clear();
        result.bonusAmount = result.bonus.empty() ? 0 : std::min(result.bonusAmount, result.amount);
        result.amount -= result.bonusAmount;
        return true;
    }

    bool lingers() const override { return inFree() && round.shown->own.as<Unplayed>().bonus; }

    void playBonus(Done done) override {
        const bool afterJackpot = round.shown->award.kind == slots::Award::cash;
        after(afterJackpot ? 1 : 2, [this, done = std::move(done)] {
            reveal(playfield(), slots::istrevan::bonusGame, done);
            switchBgSnd(slots::istrevan::bonusMusic);
        });
    }

    void furnish() override {
        BottomBarSlot::furnish();
        switchBgSnd(slots::istrevan::music);
    }

    void freeGameStarts() override { switchBgSnd(slots::istrevan::freeMusic); }

    // The panel of the total shows all that the paid spin has won, including its bonus.
    void closeFree(Done done) override {
        round.draw.amount += std::exchange(round.draw.bonusAmount, 0);
        closeFreeWith(0, std::move(done));
    }

    void roundOver() override { switchBgSnd(slots::istrevan::music); }

    // Music that a spin or the guide has stopped stays silent until other music is chosen.
    void switchBgSnd(Name music) {
        if (std::exchange(currBgSND, music) == music) return;
        assets.soundManager.stopAllBgMusic();
        addMusic(music);
    }

    Name currBgSND;
};

extern const SlotMaker slot_istrevan = slotOf<slot_istrevanScreen>;
