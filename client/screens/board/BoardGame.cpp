#include "client/screens/board/BoardGame.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/gameInfo.h"
#include "client/screens/board/family.h"
#include "client/screens/board/PlayerRounds.h"
#include "client/screens/board/replies.h"
#include "client/screens/board/SharedRounds.h"
#include "client/widget/board/JackpotMeter.h"
#include "client/widget/board/parts.h"
#include "client/widget/jackpotAnimation.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/prizeEffects.h"
#include "engine/display/Stage.h"
#include "records/slots/celebration.h"

namespace boards {

BoardGame::BoardGame(const BoardSpec& spec) : Casino(spec.requests.init, spec.requests.module), spec(spec) {}

// ---- building

void BoardGame::gameStart(const Json& reply) {
    const auto setup = readSetup(spec, reply);
    const auto offer = readOffer(spec, reply);
    if (!setup || !offer) return refuse(reply);
    show = &add(std::visit([&](const auto& kind) { return makeShow(kind, spec, *setup); }, spec.show));
    show->touchable(false);
    view = &make<Node>();
    coinLayer = &make<Node>();
    buildPanel();
    if (spec.panel.view.picture && !spec.panel.meter.jackpotField.empty())
        view->make<JackpotMeter>(spec.panel.meter, setup->jackpot);
    for (Board* one : {board, static_cast<Board*>(lastResult)}) decorate(*one, *setup);
    historyRow = &(spec.row.onBoards ? static_cast<Node&>(*board) : *this).make<ResultRow>(spec.row);
    if (spec.row.onBoards) lastHistoryRow = &lastResult->make<ResultRow>(spec.row);
    staking = std::make_unique<Staking>(spec, stakes, setup->cap, Staking::Views{*board, *bar, *header}, scope());
    if (spec.clock)
        rounds = std::make_unique<SharedRounds>(*this);
    else
        rounds = std::make_unique<PlayerRounds>(*this);
    rules = guide = &make<tables::RulesGuide>(spec.guide);
    guide->visible(false);
    connect();

    rounds->start(reply, *offer);
    show->open([this] {
        if (spec.panel.entrySeconds > 0) movePanel(false, spec.panel.entrySeconds);
        rounds->showOpened();
    });
}

void BoardGame::buildPanel() {
    const PanelSpec& look = spec.panel;
    panel = &make<Node>();
    // Cuts off frames of lit boxes that reach beyond the stage.
    panel->clipRect(Rect{0, 0, Stage::size.width, Stage::size.height});
    if (look.ground) put(*panel, Placed{look.ground});
    if (look.view.picture) put(*view, look.view);
    if (const Area& area = look.backdrop; area.width > 0) {
        auto& backdrop = panel->make<Quad>(area.width, area.height, 0x000000);
        backdrop.at(area.x, area.y);
        backdrop.alpha(0.6);
        panel->make<Quad>(area.width, 2, 0xffd45c).at(area.x, area.y);
    }
    lastResult = &panel->make<LastResult>(spec.boxes);
    lastResult->at(look.lastAway.x, look.lastAway.y);
    board = &panel->make<Board>(spec.boxes);
    bar = &panel->make<BoardBar>(spec.bar);
    dyeBar(*header, spec.barColour);
    if (spec.bar.ground.picture.pack == Media::Default) dyeBar(*bar, spec.barColour);
    if (look.entrySeconds == 0) return show->covered(bool(look.view.picture));
    panel->at(look.away.x, look.away.y);
    view->alpha(0);
    header->y(look.headerAtEntry);
}

void BoardGame::decorate(Board& one, const Setup& setup) {
    Node& beneath = one.add(std::make_unique<Node>(), one.children().front().get());
    for (const Placed& picture : spec.panel.pictures) put(beneath, picture);
    if (!spec.panel.view.picture && !spec.panel.meter.jackpotField.empty())
        one.make<JackpotMeter>(spec.panel.meter, setup.jackpot).touchable(false);  // the meter is drawn above the boxes
}

void BoardGame::connect() {
    bar->tapped.connect(scope(), [this](ButtonAct act) {
        if (act == ButtonAct::chip) staking->nextChip();
        rounds->tapped(act);
        restartMusic();
    });
    staking->released.connect(scope(), [this] {
        rounds->boxReleased();
        restartMusic();
    });
}

void BoardGame::restartMusic() const {
    if (!spec.sounds.music.empty() && !assets.soundManager.isBgSndPlaying()) playMusic(spec.sounds.music);
}

Json BoardGame::initFields() const {
    return {{"gameid", gameID}, {"ptype", "pointa"}, {"ptmultiplier", gameInfo.multiplier}};
}

// ---- moving

void BoardGame::slide(Node& node, Spot to, double seconds, Fn there) {
    scope().clock().tween(node, seconds, {{Property::x, to.x}, {Property::y, to.y}});
    if (there) scope().clock().after(seconds, std::move(there));
}

void BoardGame::movePanel(bool away, double seconds, Fn there) {
    slide(*header, away ? spec.panel.headerAway : Spot{}, seconds);
    slide(*panel, away ? spec.panel.away : Spot{}, seconds, std::move(there));
    if (away)
        show->covered(false);
    else if (spec.panel.view.picture)
        scope().clock().after(seconds, [this] { show->covered(panel->y() == 0); });
    for (Node* node : {view, static_cast<Node*>(historyRow)})
        scope().clock().tween(*node, seconds, {{Property::alpha, away ? 0. : 1.}});
}

void BoardGame::showBoard(Fn there) {
    bar->win(0);
    slide(*lastResult, spec.panel.lastAway, spec.panel.seconds, std::move(there));
    board->slideIn({}, spec.panel.seconds);
}

void BoardGame::showLastResult(const DrawResult& last) {
    lastResult->show(last);
    if (lastHistoryRow) lastHistoryRow->show(last.history);
    bar->win(last.won);
    bar->total(last.staked);
    slide(*lastResult, {}, spec.panel.seconds);
    slide(*board, spec.panel.boardAway, spec.panel.seconds);
}

void BoardGame::present(const DrawResult& result, Fn away, Done back) {
    header->hide(result.won + result.jackpot);
    const auto run = [=, this] {
        guide->visible(false);  // the button that closes the guide is in the header, which slides away now
        movePanel(true, spec.panel.awaySeconds, [=, this] {
            showLastResult(result);
            away();
        });
        show->run(result, [=, this] {
            historyRow->show(result.history);
            movePanel(false, spec.panel.awaySeconds);
            back();
        });
    };
    spec.clock ? run() : whenWatched(scope(), 0, run);  // a shared round goes on without the player
}

// ---- paying

void BoardGame::payOut(const DrawResult& result, Scope& paying, Done done) {
    jackpotAnimation* cash = showAwards(result, paying);
    if (!cash) celebrate(*coinLayer, result.won, result.staked);
    const auto countAll = [=, this, won = result.won, jackpot = result.jackpot, &paying] {
        countWin(won, paying, [=, this] { countCash(cash, jackpot, done); });
    };
    paying.clock().after(result.won > 0 || cash ? 1 : 2, countAll);
}

// Shows the jackpot and the item that the player has won. Returns null if there is no jackpot in cash.
jackpotAnimation* BoardGame::showAwards(const DrawResult& result, Scope& paying) {
    SoundManager& sounds = assets.soundManager;
    if (result.item) {
        make<jackpotprizeAnimation>(*result.item, slots::celebration);
        sounds.stopAllBgMusic();
    }
    if (!spec.sounds.win.empty() && result.won + result.jackpot > 0)
        sounds.playBgMusic(assets.gameAssetsManager, spec.sounds.win);
    if (result.jackpot == 0) return nullptr;
    auto& cash = make<jackpotAnimation>(result.jackpot, slots::celebration);
    cashAward = paying.atClose([link = NodeLink(&cash)] {
        if (link.get()) link.get()->dispose();
    });
    sounds.playLoopSfx(assets.assetsManager, "jackpotSfx");
    return &cash;
}

void BoardGame::countWin(Money won, Scope& paying, Done counted) {
    if (won == 0) return counted();
    const Payout& rule = spec.payout;
    rule.soundLoops ? assets.soundManager.playLoopSfx(assets.assetsManager, "moneyLoop") : playEffect("moneyLoop");
    const auto show = [this](Money left) { bar->win(left); };
    header->gain(paying, won, rule.win.of(won), show, std::move(counted));
}

void BoardGame::countCash(jackpotAnimation* cash, Money jackpot, Done done) {
    const auto counted = [] { assets.soundManager.stopAllSfx(); };
    if (!cash) return counted(), done();
    cash->payOut(spec.payout.jackpot.step(jackpot), header->adder(), counted, std::move(done));
}

// ---- from outside

void BoardGame::updateGameInfo(const GameEntry& news) {
    header->setOnlineUserInfo(news.onlineUsers, news.onlineBefore);
}

void BoardGame::guideDisplay() {
    if (!guide) return;
    guide->visible() ? guide->closeRules() : guide->visible(true);
}

}  // namespace boards
