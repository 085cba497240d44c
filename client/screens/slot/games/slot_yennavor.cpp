#include "records/slots/games/slot_yennavor.h"

#include "client/assets.h"
#include "client/screens/slot/FreeGamesBonusSlot.h"
#include "client/screens/slot/screenOf.h"
#include "client/widget/slot/RevealStage.h"

class slot_yennavorScreen : public FreeGamesBonusSlot {
public:
    using FreeGamesBonusSlot::FreeGamesBonusSlot;

private:
    // The guide's music starts when the game opens. The guide's own button ends all music.
    void furnish() override {
        assets.soundManager.playBgMusic(assets.gameAssetsManager, spec.guide.music, SoundOf::game, 0, 0, endless);
        guide().closed.connect(scope(), [] { assets.soundManager.stopAllBgMusic(); });
    }

    void playBonus(Done done) override { reveal(playfield(), slots::yennavor::bonusGame, std::move(done)); }
};

extern const SlotMaker slot_yennavor = slotOf<slot_yennavorScreen>;
