#include "client/screens/casino/BetTable.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/motion/Random.h"

#include <algorithm>

namespace tables {

namespace {

constexpr double headerHeight = 70;

void click() { assets.soundManager.playSfx(assets.assetsManager, "btn_click"); }

// Above the chips of what lies at the lower edge, else below them.
Spot besideChips(const BetArea& area) {
    const auto [x, y] = area.bet.middle();
    return {x, area.style.stakeAbove ? y - 37.5 - chipPitch * area.bet.items() : y + 50};
}

}  // namespace

BetTable::BetTable(const TableSpec& spec) : Casino(spec.init, spec.module), spec(spec) {}

// ---- building

void BetTable::gameStart(const Json& reply) {
    opening = decodeInit(reply);
    earlier = opening.rebet;
    bets = BetBook(areasOf(spec), opening.limits);
    build(opening);
    connect();
    enter(Phase::rules);
}

void BetTable::build(const Opening& opening) {
    put(*this, Placed{pictureOf(spec.background), {0, headerHeight}});
    history = &make<History>(std::get<StripSpec>(spec.history), std::get<WheelSpec>(spec.stage));
    history->show(opening.history);
    areas = &make<BetAreas>(spec, opening.stakes);
    stakeBox = &make<AmountBox>();
    auto& marks = make<Node>();
    marks.touchable(false);

    tray = &make<chip_tray>(opening.stakes);
    put(*this, Placed{pictureOf(border), {0, ::Stage::size.height - border.height}}).touchable(true);
    bar = &make<BottomBar>(spec, opening.stake);
    const auto chips = trayChips(opening.stakes);
    const auto chosen = std::ranges::find(chips, opening.stake, &ChipShown::value);
    if (chosen != chips.end()) changeChip(*chosen);

    veil = &make<Quad>(::Stage::size.width, ::Stage::size.height, 0x000000);
    veil->alpha(0.7);
    veil->touchable(false);
    veil->visible(false);
    front = &make<Node>();
    stage = std::visit([&](const auto& what) { return makeStage(what, {*front, marks, *areas}); }, spec.stage);
    settlement =
        std::make_unique<Settlement>(spec, Settlement::On{*this, *areas, *history, *bar, *header, *stage, bets});
    guide = &make<RulesGuide>(spec.guide);
}

void BetTable::connect() {
    areas->tapped.connect(scope(), [this](BetArea& area) { placeChip(area); });
    areas->held.connect(scope(), [this](BetArea& area) { takeChips(area); });
    tray->picked.connect(scope(), [this](const ChipShown& chip) { changeChip(chip); });
    bar->tapped.connect(scope(), [this](Do act) { pressed(act); });
    bar->chipTapped.connect(scope(), [this] {
        click();
        tray->open() ? tray->closeChipTray() : tray->openChipTray();
    });
    guide->closed.connect(scope(), [this] {
        order();
        if (phase == Phase::rules) round.open();
    });
}

// ---- rounds

void BetTable::enter(Phase next) {
    phase = next;
    const auto [back, open, commit] = controls(phase, bets);
    back ? header->enableBackBtn() : header->disableBackBtn();
    areas->touchable(open);
    bar->enable(Do::clear, open);
    bar->enable(Do::rebet, open);
    bar->enable(Do::commit, commit);
    bar->enableChip(open);
    if (!open) tray->closeChipTray();
}

std::optional<Outcome> BetTable::decoded(const Json& reply) const {
    return std::visit([&](const auto& what) { return decode(what, reply); }, spec.stage);
}

void BetTable::resetGame() {
    bets.open(global.credit);
    clearBet();
}

void BetTable::enableBet() {
    enter(Phase::betting);
    assets.soundManager.playSfx(assets.gameAssetsManager, "place_bet");
}

void BetTable::disableBet() { enter(Phase::waiting); }

void BetTable::present(const Outcome& outcome, Done done) {
    earlier = outcome.staked;
    enter(Phase::showing);
    stakeBox->visible(false);
    revealing = true;
    order();
    stage->reveal(outcome, [this, outcome, done = std::move(done)] {
        revealing = false;
        order();
        settlement->run(outcome, done);
    });
}

// What reveals the result lies over the header, too, unless the player reads the rules meanwhile.
void BetTable::order() {
    veil->visible(revealing);
    const std::initializer_list<Node*> layers{header, veil, front, guide};
    for (Node* layer : layers) layer->raise();
    if (guide->visible()) header->raise();
}

// ---- bets

void BetTable::showBets() {
    bar->total(bets.total());
    header->setCredit(bets.shown());
    enter(phase);
}

void BetTable::placeChip(BetArea& area) {
    const Taken taken = bets.place(area.id, currentStakeValue);
    showBets();
    if (taken != Taken::yes) return;
    area.onClick(bets.on(area.id));
    soundChip();
    stakeBox->show(bets.on(area.id), besideChips(area));
}

void BetTable::takeChips(BetArea& area) {
    if (bets.on(area.id) == 0) return;
    bets.take(area.id);
    area.removeChips();
    stakeBox->visible(false);
    showBets();
}

void BetTable::clearBet() {
    bets.clear();
    areas->resetTable();
    stakeBox->visible(false);
    showBets();
}

void BetTable::rebetChip() {
    stakeBox->visible(false);
    if (!earlier) return;
    clearBet();
    if (!bets.repeat(*earlier)) return;
    for (BetArea* area : areas->all())
        if (bets.bets->contains(area->id)) area->onClick(bets.on(area->id));
    showBets();
    soundChip();
}

void BetTable::soundChip() {
    const auto& sounds = spec.chipSounds;
    assets.soundManager.playSfx(assets.gameAssetsManager, sounds[std::size_t(randomBelow(int(sounds.size())))]);
}

void BetTable::changeChip(const ChipShown& chip) {
    currentStakeValue = chip.value;
    bar->changeChip(chip);
}

void BetTable::pressed(Do act) {
    if (act == Do::rebet) return rebetChip();
    click();
    act == Do::clear ? clearBet() : round.commit();
}

// ---- from outside

void BetTable::updateGameInfo(const Json& onlineUsers, const Json&) {
    if (phase == Phase::rules) return;
    if (phase == Phase::betting && !bets.bets) {
        bets.open(global.credit);
        showBets();
    }
    header->setOnlineUserInfo(onlineUsers);
}

void BetTable::guideDisplay() {
    if (guide->visible()) return guide->returnGame();
    guide->visible(true);
    order();
}

}  // namespace tables
