#include "client/widget/slot/games/slot_rostavel_bonusGame.h"

#include "client/assets.h"
#include "client/widget/slot/SlotCues.h"
#include "records/slots/games/slot_rostavel.h"

#include <cmath>

namespace rostavel = slots::rostavel;

namespace {

constexpr double wheelBrake = 0.02;  // how much slower the wheel gets each tick
// The degrees by which the wheel turns until it rests: the sum of its speeds in all ticks.
constexpr int wheelTravel = 903;

}  // namespace

slot_rostavel_bonusGame::slot_rostavel_bonusGame(Won won, Done done)
    : won(won), done(std::move(done)), turning(scope(), everyTick, 0, [this] { spinWheel(); }) {
    y(playArea.y);
    putArt(*this, rostavel::back, {}).touchable(true);  // takes all touches, so that none reaches the game
    wheel = &make<Node>();
    putArt(*wheel, rostavel::wheel, {-rostavel::wheel.width / 2.0, -rostavel::wheel.height / 2.0});
    wheel->at(rostavel::hub.x, rostavel::hub.y);

    const auto& [art, at] = rostavel::pointer;
    pointer = &put(*this, ClipArt{art.key, Media::Game, 6}, {at.x, at.y, double(art.width), double(art.height)},
                   scope().clock());
    pointer->stop();

    sign = &make<Node>();
    putArt(*sign, rostavel::startSign.art, rostavel::startSign.at);
    putButton(*sign, rostavel::start.art, rostavel::start.at).tapped.connect(scope(), scope().once([this] {
        start();
    }));
    if (won.field) wheelAngle = (rostavel::restOf(*won.field) - wheelTravel + 3 * 360) % 360;
}

void slot_rostavel_bonusGame::build() { playEffect(rostavel::openSound); }

void slot_rostavel_bonusGame::start() {
    assets.soundManager.stopAllSfx();
    assets.soundManager.playBgMusic(assets.gameAssetsManager, rostavel::turnSound, SoundOf::game, 0, 0, endless);
    pointer->play();
    sign->dispose();
    turning.start();
}

void slot_rostavel_bonusGame::spinWheel() {
    wheel->rotation(Angle::degrees(wheelAngle));
    wheelAngle = std::fmod(wheelAngle + wheelSpeed, 360);
    if (wheelSpeed > 0) {
        wheelSpeed -= wheelBrake;
        if (wheelSpeed < 1) pointer->rate(2);
        return;
    }
    turning.stop();
    pointer->stop();
    assets.soundManager.stopAllBgMusic();
    playEffect(rostavel::restSound);
    scope().clock().after(1, [this] { showResult(); });
}

void slot_rostavel_bonusGame::showResult() {
    putArt(*this, rostavel::resultSign.art, rostavel::resultSign.at);
    put(*this, rostavel::games, std::to_string(won.games));
    put(*this, rostavel::multiplier, std::to_string(won.multiplier));
    putButton(*this, rostavel::goOn.art, rostavel::goOn.at).tapped.connect(scope(), scope().once([this] {
        dispose();
        done();
        clickSound();
    }));
}
