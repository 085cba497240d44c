/*
 * Runs the toss of a coin and the ladder of payouts that goes with it. A toss moves the node of
 * the hidden picture up and then down; on landing, the coin is replaced by the side that the
 * session reports, the ladder is brought up to date, and then the outcome is revealed. The
 * constructor uses the same layCoin() and showLadder() to set the panel up before the first toss.
 */
#include "client/widget/slot/doubleUp/TossPanel.h"

#include "client/global.h"
#include "client/widget/put.h"

#include <algorithm>

namespace {

constexpr double flightSeconds = 0.5;  // the seconds for the way up, and also for the way down

}  // namespace

TossPanel::TossPanel(Host host, const slots::TossPanelSpec& spec) : GuessPanel(std::move(host), spec), toss(spec) {
    const auto still = [this](const ClipArt& art, Spot at) {
        Clip& clip = put(*this, art, {at.x, at.y, art.size.width, art.size.height}, scope().clock());
        clip.stop();
        return &clip;
    };
    progress = still(toss.progress, toss.progressAt);
    put(*this, toss.stage);
    // The stage has just been put on top, so what belongs in front of it is raised again, the
    // hidden picture last.
    flyingCoins->raise();
    for (PictureButton* choice : choices) choice->raise();
    hiddenPicture->raise();

    for (const int factor : toss.factors) {
        // The size is read before the step is added, so the first step stands at 0 and the third
        // at twice the pitch.
        const double along = toss.stepPitch * double(steps.size());
        steps.push_back(still(toss.step, {toss.firstStep.x + along, toss.firstStep.y}));
        put(*this, toss.factor, numbered("x#", factor)).x(toss.factor.at.x + along);
    }
    nextAmount = &put(*this, toss.next, "");
    previousAmount = &put(*this, toss.before, "");
    showLadder();

    const DoubleUp::Cards& last = this->host.session.latest().past;
    layCoin(last.empty() ? "T" : last.front());
}

void TossPanel::showOutcome(Done shown) {
    host.cue(slots::Event::cardTurns);
    if (coin) coin->play();
    const auto landed = [this, shown = std::move(shown)] {
        layCoin(host.session.latest().side);
        showLadder();
        reveal(shown);
    };
    const auto fall = [this, landed] {
        scope().clock().tween(*hiddenPicture, flightSeconds, {{Property::y, toss.card.y}},
                              {.ease = quadOut, .done = landed});
    };
    scope().clock().tween(*hiddenPicture, flightSeconds, {{Property::y, toss.card.y - toss.rise}},
                          {.ease = quadOut, .done = fall});
}

void TossPanel::layCoin(std::string_view side) {
    const auto [width, height] = toss.back.size;
    const Area place{-width / 2, -height / 2, width, height};
    const ClipArt turning = toss.coin(side);
    hiddenPicture->clear();
    // The old clip went with clear(), so `coin` has to be set anew here, to null if this side has
    // no clip; showOutcome() plays through it.
    coin = turning ? &put(*hiddenPicture, turning, place, scope().clock()) : nullptr;
    coin ? coin->stop() : void(put(*hiddenPicture, toss.back, place));
}

void TossPanel::showLadder() {
    const Money bank = host.session.held();
    // `goesOn` also guards the index into the factors below: once the most wins are reached, no
    // further factor is read.
    const bool goesOn = won() && wins < toss.mostWins, rests = won() && !goesOn && !toss.next.key.empty();
    for (int step = 0; step < std::ssize(steps); ++step) steps[std::size_t(step)]->frame(step == wins);
    progress->frame(std::min(wins, progress->frames() - 1));
    showFitted(*nextAmount, toss.next,
               rests ? langTranslate(toss.next.key) : shownMoney(goesOn ? bank * toss.factors[std::size_t(wins)] : 0));
    showFitted(*previousAmount, toss.before, shownMoney(goesOn || rests ? shownBank : 0));
    // Stored last, because the line above still needs the amount of the previous call: if the bank
    // goes from 200 to 400 by a win, 200 is shown as the amount before.
    shownBank = bank;
}
