// When a volcano, dragon or knight has won, further sounds follow the sound of the win.
#include "records/slots/games/slot_sarvenith.h"

#include "client/assets.h"
#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"

class slot_sarvenithScreen : public Slot {
public:
    using Slot::Slot;

private:
    void showWins(Done done) override {
        Slot::showWins([this, done = std::move(done)] {
            if (!round.shown->wins.empty()) playChorus(winSound()->sound);
            done();
        });
    }

    static void playChorus(Name after) {
        for (const slots::sarvenith::Chorus& chorus : slots::sarvenith::choruses) {
            if (std::ranges::count(chorus.after, after) == 0) continue;
            SoundManager::Playlist list{
                {chorus.sounds.begin(), chorus.sounds.end()}, std::vector(chorus.sounds.size(), 1), chorus.repeatsAll};
            if (!chorus.repeatsAll) list.times.back() = endless;
            assets.soundManager.loopDiffSound(assets.gameAssetsManager, SoundKind::sfx, std::move(list), chorus.name);
        }
    }
};

extern const SlotMaker slot_sarvenith = slotOf<slot_sarvenithScreen>;
