/*
 * Shows a prize that is an item, not cash, over a dark sheet until the player presses the close
 * button. The constructor lays the pictures from back to front, so the order of its calls decides
 * what covers what. The sounds start in `build` and belong to the node's scope.
 */
#include "client/widget/jackpotprizeAnimation.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/widget/prizeEffects.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "records/skins/BrandSkins.h"

#include <algorithm>

namespace {

void putCentred(Node& into, const Picture& picture, Spot middle) {
    const auto [width, height] = picture.size;
    put(into, picture, {middle.x - width / 2, middle.y - height / 2, width, height});
}

}  // namespace

jackpotprizeAnimation::jackpotprizeAnimation(int prize, const CashAwardSkin& skin) {
    // Takes all touches, so that none reaches the game.
    make<Quad>(Stage::size.width, Stage::size.height, 0x0c0618).alpha(0.86);
    make<PrizeBackdrop>(Stage::size.width, Stage::size.height, skin.backdrop);

    const auto words = std::ranges::find(itemAward.congratulations, global.lang, &ItemAwardSkin::Words::language);
    // A language without a picture gets no congratulation; the rest is shown as usual.
    if (words != std::end(itemAward.congratulations)) putCentred(*this, words->picture, itemAward.congratulationAt);
    put(*this, itemAward.light, itemAward.lightAt, scope().clock());
    make<Cheerers>(Stage::size.height, skin);

    const int index = prize - ItemAwardSkin::firstPrize;
    // Prizes are numbered from `firstPrize`, so that number itself gives index 0. A prize outside
    // the table shows no picture or caption, but the overlay can still be closed.
    if (index >= 0 && index < std::ssize(itemAward.prizes)) {
        putCentred(*this, itemAward.prizes[index].picture, itemAward.prizeAt);
        putCentred(*this, itemAward.prizes[index].caption, itemAward.captionPlace(prize));
    }
    put(*this, itemAward.fireworks, itemAward.fireworksAt, scope().clock());

    const BrandSkins& skins = *Enviroment::brand().skins;
    TouchPictures close = skins.settings ? skins.settings->close : skins.popUp->close;
    close.at = {780, 80};
    put(*this, close).tapped.connect(scope(), [this] {
        assets.soundManager.playSfx(assets.gameAssetsManager, "click");
        dispose();
        closed();
    });
}

void jackpotprizeAnimation::build() {
    // The volume is read once, for both sounds. The music waits for the fireworks to end and then
    // repeats endlessly.
    const double volume = assets.soundManager.volume(SoundKind::sfx);
    const auto startMusic = [this, volume] {
        play(scope(), assets.assetsManager.sound("bgmusicfx"), {.times = endless, .volume = volume});
    };
    play(scope(), assets.assetsManager.sound("fireworksound"), {.volume = volume, .ended = startMusic});
}
