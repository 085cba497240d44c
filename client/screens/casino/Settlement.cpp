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

void Settlement::run(const Outcome& outcome, const Done& done) {
    const auto shared = std::make_shared<const Outcome>(outcome);
    const auto line = timeline(spec.settlement, outcome.kind, [&](const Step& step) {
        return lengthOf(step, outcome) + views.show.lengthOf(step.act, outcome);
    });
    double latest = 0;
    const auto queue = [this, &latest](double at, const Fn& act) {
        if (at > latest) steps.wait(at - std::exchange(latest, at));
        steps.then([this, act](const Done& next) { views.whenWatched([act, next] { act(), next(); }); });
    };
    for (const auto& [at, step] : line.cues) queue(at, [this, step, shared] { runStep(*step, *shared); });
    queue(line.end, done);
}

double Settlement::lengthOf(const Step& step, const Outcome& outcome) const {
    if (step.act == StepAct::sound) return secondsOf(step.sound);
    if (step.act == StepAct::countWin) return double(countOf(outcome).ticks) / ticksPerSecond;
    return 0;
}

Count Settlement::countOf(const Outcome& outcome) const {
    return spec.countsRefund ? spec.count.of(outcome.win + outcome.refund) : spec.count.of(outcome.win, outcome.refund);
}

// Whether the area's chips are lost. At tables with scattered chips, an area without chips counts as lost, too.
bool Settlement::lost(const BetArea& area, const Outcome& outcome) const {
    const Money lying = views.book.on(area.id) + amountOn(views.book.others, area.id);
    return (lying > 0 || area.scattered()) && !outcome.kept.contains(area.id);
}

void Settlement::runStep(const Step& step, const Outcome& outcome) {
    views.show.follow(step.act, outcome);
    switch (step.act) {
        case StepAct::showWinners:
            return showWinners(outcome);
        case StepAct::updateHistory:
            return views.history.show(outcome.history);
        case StepAct::sound:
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
            return removeLostChips(outcome);
        case StepAct::addWinChips:
            return addWinChips(outcome);
        case StepAct::addRefundChips:
            for (const auto& [id, amount] : outcome.refunds)
                if (BetArea* area = views.areas.find(id); area && amount > 0) area->addRefundChips(amount);
            return;
        case StepAct::collectChips:
            return collectChips(outcome);
        case StepAct::showWin:
            return showWin(outcome);
        case StepAct::countWin:
            return countWin(outcome);
        case StepAct::raiseChips:
        case StepAct::lowerChips:
            return chipsRaised(step.act == StepAct::raiseChips);
    }
}

void Settlement::showWinners(const Outcome& outcome) {
    for (BetArea* area : views.areas.all()) {
        area->mark(outcome.wins(area->id));
        area->darkenField(!outcome.wins(area->id));
    }
    views.history.flash(true);
}

void Settlement::removeLostChips(const Outcome& outcome) {
    for (BetArea* area : views.areas.all())
        if (lost(*area, outcome)) area->removeLostChips();
}

void Settlement::addWinChips(const Outcome& outcome) {
    for (const auto& [id, amount] : outcome.others.pays)
        if (BetArea* area = views.areas.find(id); area && amount > 0) area->addOthersWinChips(amount);
    for (const auto& [id, amount] : outcome.pays)
        if (BetArea* area = views.areas.find(id); area && amount > 0) area->addWinChips(amount);
    showWinSign(outcome);
}

void Settlement::collectChips(const Outcome& outcome) {
    for (BetArea* area : views.areas.all())
        if (outcome.halved.contains(area->id))
            area->collectHalf();
        else if (!lost(*area, outcome))
            area->collectChips();
}

void Settlement::showWin(const Outcome& outcome) {
    const Money sum = outcome.win + outcome.refund;
    views.bar.win(sum);
    if (sum > 0 && outcome.prize) views.prizes.make<jackpotprizeAnimation>(outcome.prize, tables::prizeScenery);
}

// Shows the sum of a large win on a sign, beside the chips that arrive. If the player also wins a prize, there is no
// sign, since the prize fills the stage.
void Settlement::showWinSign(const Outcome& outcome) {
    constexpr double ahead = 0.4;  // how many seconds the sign appears before the amounts on the areas
    const Money staked = sumOf(outcome.staked), paid = sumOf(outcome.pays);
    // `paid` is 0 if the server doesn't say what each area pays.
    if (outcome.prize || staked == 0 || paid == 0 || outcome.win < signFrom * staked) return;
    views.prizes.scope().clock().after(spec.chipStyle.flightIn - ahead, [this, outcome, paid] {
        Area room = views.areas.all().front()->fieldArea();
        std::vector<Area> taken;
        for (const BetArea* area : views.areas.all()) {
            room = unionOf(room, area->fieldArea());
            if (amountOn(outcome.pays, area->id) > 0) taken.push_back(area->payoutArea());
        }
        sign = &views.prizes.make<WinSign>(paid, room, taken);
    });
}

void Settlement::countWin(const Outcome& outcome) {
    celebrate(views.coinLayer, outcome.win, sumOf(outcome.staked));
    if (WinSign* shown = std::exchange(sign, nullptr)) shown->leave();
    assets.soundManager.playLoopSfx(assets.assetsManager, countingSound);
    views.header.gain(
        views.prizes.scope(), outcome.win + outcome.refund, countOf(outcome),
        [this](Money left) { views.bar.win(left); }, [] { assets.soundManager.stopSfx(countingSound); });
}

}  // namespace tables
