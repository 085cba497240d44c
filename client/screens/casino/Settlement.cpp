/*
 * Plays the outcome of a round as a queue of timed cues. `run` has the table's steps placed in
 * time, then fills `steps` with waits and actions. Each action goes through `runStep`, which tells
 * the show first and then changes the areas, history, bar or header. All steps of a round read one
 * shared copy of the result. `lost` decides which chips go away and which are collected, and
 * `sign` carries the sign of a large win from `addWinChips` to `countWin`.
 */
#include "client/screens/casino/Settlement.h"

#include "client/screens/casino/timeline.h"
#include "client/widget/casino/areas.h"
#include "client/widget/casino/sounds.h"
#include "client/widget/game_header.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/prizeEffects.h"
#include "records/tables/prizeScenery.h"

#include <utility>

namespace tables {

namespace {

constexpr std::string_view countingSound = "moneyLoop";
constexpr Money signFrom = 5;  // a win of at least this many times the stakes has a large sign

}  // namespace

Settlement::Settlement(const TableSpec& spec, Views views) : spec(spec), views(views) {}

// The steps run long after this call has returned, so they share a copy of `drawn` instead of
// referring to the caller's. The length of a step is the sum of what the settlement and the show
// need for it.
void Settlement::run(const DrawResult& drawn, const Done& done) {
    const auto shared = std::make_shared<const DrawResult>(drawn);
    const auto line = timeline(spec.settlement, drawn.kind, [&](const Step& step) {
        return lengthOf(step, drawn) + views.show.lengthOf(step.act, drawn);
    });
    // The time of the last cue queued. Only the difference is waited for: cues at 0, 0.5, 0.5 and
    // 2 seconds give waits of 0.5 and 1.5, and the two at 0.5 run one after the other.
    double latest = 0;
    const auto queue = [this, &latest](double at, const Fn& act) {
        if (at > latest) steps.wait(at - std::exchange(latest, at));
        // `next` is called only after `act` has run. If `whenWatched` holds a step back, the later
        // ones move back with it instead of piling up.
        steps.then([this, act](const Done& next) { views.whenWatched([act, next] { act(), next(); }); });
    };
    for (const auto& [at, step] : line.cues) queue(at, [this, step, shared] { runStep(*step, *shared); });
    // `done` is queued like a step, so it too waits until the player can see the table.
    queue(line.end, done);
}

double Settlement::lengthOf(const Step& step, const DrawResult& drawn) const {
    if (step.act == StepAct::sound) return secondsOf(step.sound);
    // The cast keeps the fraction: 30 ticks at 20 a second would last 1.5 seconds.
    if (step.act == StepAct::countWin) return double(countOf(drawn).ticks) / ticksPerSecond;
    return 0;
}

// The refund is either added to the win or passed separately. `lengthOf` and `countWin` both use
// this, so the time reserved for the count matches the count itself.
Count Settlement::countOf(const DrawResult& drawn) const {
    return spec.countsRefund ? spec.count.of(drawn.win + drawn.refund) : spec.count.of(drawn.win, drawn.refund);
}

// Whether the area's chips are lost. At tables with scattered chips, an area without chips counts as lost, too.
bool Settlement::lost(const BetArea& area, const DrawResult& drawn) const {
    // The chips of the player and of the others count together, as they lie on the same area.
    const Money lying = views.book.on(area.id) + amountOn(views.book.others, area.id);
    return (lying > 0 || area.scattered()) && !drawn.kept.contains(area.id);
}

void Settlement::runStep(const Step& step, const DrawResult& drawn) {
    // The show hears of each step, even of those for which the switch below does nothing, such as
    // `removeCards`.
    views.show.follow(step.act, drawn);
    switch (step.act) {
        case StepAct::showWinners:
            return showWinners(drawn);
        case StepAct::updateHistory:
            return views.history.show(drawn.history);
        case StepAct::sound:
        // `play` starts its sound just as `sound` does, but `lengthOf` reserves no time for it.
        case StepAct::play:
            return playSound(step.sound);
        case StepAct::pause:
        case StepAct::removeCards:
        case StepAct::removeMarker:
            return;
        case StepAct::openHistory:
            return views.history.open();
        case StepAct::closeHistory:
            return views.history.close();
        case StepAct::resetTable:
            for (BetArea* area : views.areas.all()) area->removeChips();
            return;
        case StepAct::resetGame:
            return resetDue();
        case StepAct::stopBlink:
            views.areas.stopBlink();
            return views.history.flash(false);
        case StepAct::removeLostChips:
            return removeLostChips(drawn);
        case StepAct::addWinChips:
            return addWinChips(drawn);
        case StepAct::addRefundChips:
            for (const auto& [id, amount] : drawn.refunds)
                if (BetArea* area = views.areas.find(id); area && amount > 0) area->addRefundChips(amount);
            return;
        case StepAct::collectChips:
            return collectChips(drawn);
        case StepAct::showWin:
            return showWin(drawn);
        case StepAct::countWin:
            return countWin(drawn);
        case StepAct::raiseChips:
        case StepAct::lowerChips:
            return chipsRaised(step.act == StepAct::raiseChips);
    }
}

// Sets both states on each area, winner or not, so nothing is left from an earlier round. The
// history flashes until the step `stopBlink`.
void Settlement::showWinners(const DrawResult& drawn) {
    for (BetArea* area : views.areas.all()) {
        area->mark(drawn.wins(area->id));
        area->darkenField(!drawn.wins(area->id));
    }
    views.history.flash(true);
}

void Settlement::removeLostChips(const DrawResult& drawn) {
    for (BetArea* area : views.areas.all())
        if (lost(*area, drawn)) area->removeLostChips();
}

// Areas that the table doesn't have, and amounts of 0 or less, get no chips.
void Settlement::addWinChips(const DrawResult& drawn) {
    for (const auto& [id, amount] : drawn.others.pays)
        if (BetArea* area = views.areas.find(id); area && amount > 0) area->addOthersWinChips(amount);
    for (const auto& [id, amount] : drawn.pays)
        if (BetArea* area = views.areas.find(id); area && amount > 0) area->addWinChips(amount);
    showWinSign(drawn);
}

// `halved` must be checked first: in a tie at dragon tiger the halved areas are in `kept` too, so
// `lost` is false for them and they would be collected whole.
void Settlement::collectChips(const DrawResult& drawn) {
    for (BetArea* area : views.areas.all())
        if (drawn.halved.contains(area->id))
            area->collectHalf();
        else if (!lost(*area, drawn))
            area->collectChips();
}

void Settlement::showWin(const DrawResult& drawn) {
    const Money sum = drawn.win + drawn.refund;
    views.bar.win(sum);
    if (sum > 0 && drawn.prize) views.prizes.make<jackpotprizeAnimation>(drawn.prize, tables::prizeScenery);
}

// Shows the sum of a large win on a sign, beside the chips that arrive. If the player also wins a prize, there is no
// sign, since the prize fills the stage.
void Settlement::showWinSign(const DrawResult& drawn) {
    constexpr double ahead = 0.4;  // how many seconds the sign appears before the amounts on the areas
    // With stakes of 100, a win of 500 gets a sign and one of 499 doesn't. Without the check of
    // `staked`, a round without stakes would pass the comparison with any win.
    const Money staked = sumOf(drawn.staked), paid = sumOf(drawn.pays);
    // `paid` is 0 if the server doesn't say what each area pays.
    if (drawn.prize || staked == 0 || paid == 0 || drawn.win < signFrom * staked) return;
    // The lambda runs later and so holds its own copy of `drawn`.
    views.prizes.scope().clock().after(spec.chipStyle.flightIn - ahead, [this, drawn, paid] {
        // Starts from a real area, so that the union covers the bet fields and nothing else. The
        // table must have at least one area.
        Area room = views.areas.all().front()->fieldArea();
        std::vector<Area> taken;
        for (const BetArea* area : views.areas.all()) {
            room = unionOf(room, area->fieldArea());
            if (amountOn(drawn.pays, area->id) > 0) taken.push_back(area->payoutArea());
        }
        sign = &views.prizes.make<WinSign>(paid, room, taken);
    });
}

void Settlement::countWin(const DrawResult& drawn) {
    celebrate(views.coinLayer, drawn.win, sumOf(drawn.staked));
    // Clears `sign` while taking it, so that a later count can't send the same sign away again.
    if (WinSign* shown = std::exchange(sign, nullptr)) shown->leave();
    // The sound loops until `gain` calls its last callback. The callback before that keeps the bar
    // at the amount still left to count.
    assets.soundManager.playLoopSfx(assets.assetsManager, countingSound);
    views.header.gain(
        views.prizes.scope(), drawn.win + drawn.refund, countOf(drawn), [this](Money left) { views.bar.win(left); },
        [] { assets.soundManager.stopSfx(countingSound); });
}

}  // namespace tables
