#include "client/widget/slot/games/slot_tavrenic_gamble.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/slot/parts.h"
#include "client/widget/slot/SlotCues.h"
#include "engine/motion/Random.h"

#include <algorithm>

namespace tavrenic = slots::tavrenic;

namespace {

// Times in seconds.
constexpr double unrolls = 2, scrollLeaves = 0.2, beforeRoll = 0.1, winStays = 2, lossStays = 1.5;
constexpr double longestSound = 4;  // limits the wait for a loss's sound, which might never end

}  // namespace

slot_tavrenic_gamble::slot_tavrenic_gamble(Host host, const slots::MultiplierPanelSpec& spec)
    : DoubleUpPanel(std::move(host), spec), spec(spec), staked(put(*this, spec.staked)) {
    // This node is in front of the background and behind everything else.
    Node& ground = add(std::make_unique<Node>(), children()[1].get());
    ground.touchable(false);
    putArt(ground, tavrenic::gambleFoot, {0, tavrenic::gambleFootY});

    choices = {&put(*this, spec.stop), &put(*this, spec.againButton)};
    stop = choices[0];
    again = choices[1];
    stop->tapped.connect(scope(), [this] { stopRoll(); });
    again->tapped.connect(scope(), [this] {
        assets.soundManager.stopAllSound();
        click();
        playGamble();
    });
    for (const auto& [factor, icon] : spec.prizes) {
        const std::string sign = std::string(tavrenic::multiplierSign.prefix) + std::to_string(factor);
        const auto [width, height] = tavrenic::multiplierSign.size;
        const double x = tavrenic::firstMultiplier.x + tavrenic::multiplierPitch * double(multipliers.size());
        multipliers.push_back(
            &put(*this, ClipArt{sign, Media::Game}, {x, tavrenic::firstMultiplier.y, width, height}, scope().clock()));
        multipliers.back()->stop();
    }
    for (int number = 0; number < std::ssize(strips); ++number) addStrip(number);
    flyingCoins->raise();  // the coins fly in front of the strips
    flyingCoins->touchable(false);
    offerRound({});
    setWinAmt(0);
    showStaked();
}

void slot_tavrenic_gamble::addStrip(int number) {
    const tavrenic::Strip& strip = tavrenic::strips[number];
    const ClipArt& art = tavrenic::rollers[number];
    Strip& shown = strips[std::size_t(number)];
    shown.icons = &make<slot_tavrenic_scrollIcon>(strip, anyIcons());
    for (std::size_t side = 0; side < shown.rollers.size(); ++side) {
        const Area at{tavrenic::rollersX[side], strip.rollersY, art.size.width, art.size.height};
        shown.rollers[side] = &put(*this, art, at, scope().clock());
        shown.rollers[side]->stop();
    }
}

// Uncovers the panel from right to left, behind the picture of a scroll.
void slot_tavrenic_gamble::build() {
    const auto [width, height] = tavrenic::scroll.size;
    Clip& scroll = put(*this, tavrenic::scroll, {playArea.width, 0, width, height}, scope().clock());
    clipRect(Rect{playArea.width, 0, playArea.width, playArea.height});
    Clock& motion = scope().clock();
    motion.tween(*this, unrolls, {{Property::clipX, 0}}, {.ease = linear});
    const auto open = [this, &scroll, width = width] {
        const auto gone = [this, &scroll] {
            scroll.dispose();
            playGamble();
        };
        scope().clock().tween(scroll, scrollLeaves, {{Property::x, -width}}, {.ease = linear, .done = gone});
    };
    motion.tween(scroll, unrolls, {{Property::x, 0}}, {.ease = linear, .done = open});
}

void slot_tavrenic_gamble::offerRound(std::vector<PictureButton*> buttons) {
    const bool rolls = std::ranges::count(buttons, stop) > 0;
    stop->visible(rolls);
    takeButton().visible(!rolls);
    offer(std::move(buttons));
}

void slot_tavrenic_gamble::showStaked() { showFitted(staked, spec.staked, shownMoney(host.session.held())); }

// Starts a round, which stakes all that the player holds.
void slot_tavrenic_gamble::playGamble() {
    clearWin();
    setWinAmt(0);
    showStaked();
    offerRound({again});  // works only after a refusal
    host.session.playbonus(lockUntilAnswered(*again, [this] { startRoll(); }));
}

std::string slot_tavrenic_gamble::anyIcon() const {
    return std::string(spec.prizes[std::size_t(randomBelow(int(spec.prizes.size())))].icon);
}

int slot_tavrenic_gamble::wonPrize() const {
    const Money factor = host.session.latest().multiplier;
    const auto found = std::ranges::find(spec.prizes, factor, &slots::MultiplierPanelSpec::Prize::factor);
    return won() && found != spec.prizes.end() ? int(found - spec.prizes.begin()) : -1;
}

void slot_tavrenic_gamble::startRoll() {
    assets.soundManager.stopAllSfx();
    playEffect(tavrenic::rollsOn, endless);
    scope().clock().after(beforeRoll, [this] {
        offerRound({stop});
        for (const Strip& strip : strips) {
            strip.icons->startRoll([this] { return anyIcons(); });
            for (Clip* roller : strip.rollers) roller->play();
        }
    });
}

void slot_tavrenic_gamble::stopRoll() {
    assets.soundManager.stopAllBgMusic();
    playEffect(tavrenic::rollStops);
    offer({});
    slot_tavrenic_scrollIcon::Icons upper = anyIcons(), lower = anyIcons();
    if (wonPrize() >= 0)
        upper[1] = lower[1] = spec.prizes[std::size_t(wonPrize())].icon;
    else
        while (lower[1] == upper[1]) lower[1] = anyIcon();
    strips[0].icons->setResult(tavrenic::strips[0].delay, upper, [this] { stopRollers(strips[0]); });
    strips[1].icons->setResult(tavrenic::strips[1].delay, lower, [this] {
        stopRollers(strips[1]);
        showResult();
    });
}

void slot_tavrenic_gamble::stopRollers(const Strip& strip) {
    for (Clip* roller : strip.rollers) roller->pause();
}

void slot_tavrenic_gamble::showResult() {
    assets.soundManager.stopAllSfx();
    if (!won()) {
        showVerdict();
        const Fn over = scope().once([this] { host.whenWatched(scope(), lossStays, [this] { host.ended(0); }); });
        assets.soundManager.playSfx(assets.gameAssetsManager, tavrenic::gambleLost, SoundOf::game, 0, 0, 1, over);
        scope().clock().after(longestSound, over);
        return;
    }
    assets.soundManager.playSfx(assets.gameAssetsManager, tavrenic::gambleWon, SoundOf::game, 0, 0, 1,
                                scope().guard([] {
                                    assets.soundManager.stopAllBgMusic();
                                    addMusic(tavrenic::gambleMusic);
                                }));
    showAmounts();
    offerRound({&takeButton(), again});
    if (wonPrize() < 0) return;
    multipliers[std::size_t(wonPrize())]->frame(1);
    const std::string clip = std::string(tavrenic::wonIcon.prefix).append(spec.prizes[std::size_t(wonPrize())].icon);
    const auto [width, height] = tavrenic::wonIcon.size;
    winClip = &put(*this, ClipArt{clip, Media::Game, tavrenic::wonIcon.rate},
                   {tavrenic::wonIconAt.x, tavrenic::wonIconAt.y, width, height}, scope().clock());
    showVerdict();
    clearing = scope().clock().after(winStays, [this] { clearWin(); });
}

void slot_tavrenic_gamble::showVerdict() {
    const auto [width, height] = tavrenic::wonIcon.size;
    verdict = &putVerdict(*this, {tavrenic::wonIconAt.x + width / 2, tavrenic::wonIconAt.y + height / 2});
    verdict->y(tavrenic::verdictY);
}

void slot_tavrenic_gamble::clearWin() {
    clearing.cancel();
    for (Clip* sign : multipliers) sign->frame(0);
    if (winClip) std::exchange(winClip, nullptr)->dispose();
    if (verdict) std::exchange(verdict, nullptr)->dispose();
}
