#include "client/screens/casino/BetTable.h"

#include "client/screens/casino/DrawRounds.h"
#include "client/screens/casino/family.h"
#include "client/screens/casino/replies.h"
#include "client/screens/casino/SharedRounds.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"

#include <algorithm>

namespace tables {

BetTable::BetTable(const TableSpec& spec) : Casino(spec.init, spec.module), spec(spec) {}

// ---- building

void BetTable::gameStart(const Json& reply) {
    setup = decodeInit(spec, reply);
    buildTable();
    buildRounds();
    connect();
    orderLayers(LayerOrder::atRest);
    rounds->start(reply);
}

Node& BetTable::layer(Layer which) {
    Node*& node = layers[which];
    return *(node ? node : node = &make<Node>());
}

void BetTable::buildTable() {
    put(*this, pictureOf(spec.background), belowHeader);
    auto& coinLayer = make<Node>();
    layers[Layer::header] = header;
    auto& veil = layer(Layer::veil).make<Quad>(Stage::size.width, Stage::size.height, 0x000000);
    veil.alpha(0.7);
    veil.touchable(spec.layers.veilTakesTouches);
    layer(Layer::marks).touchable(false);
    rules = guide = &make<RulesGuide>(spec.guide);
    prizes = &make<Node>();

    auto& areas = layer(Layer::areas).make<BetAreas>(spec, stakes.values);
    auto& stakeBox = layer(Layer::stake).make<AmountBox>();
    auto& tray = layer(Layer::tray).make<chip_tray>(spec.bar.tray, stakes.values);
    bar = &layer(Layer::bar).make<BottomBar>(spec.bar, stakes.usual);
    betting =
        std::make_unique<Betting>(spec, stakes, setup, Betting::Views{areas, stakeBox, tray, *bar, *header}, scope());

    Node& extraButtons = layer(Layer::extraButtons);
    history =
        &layer(Layer::history)
             .add(std::visit([&](const auto& kind) { return makeHistory(kind, spec, extraButtons); }, spec.history));
    history->show(setup.history);

    if (spec.clock) display = std::make_unique<RoundDisplay>(*spec.clock, layer(Layer::rings), layer(Layer::notice));
    const ShowPlace place{spec,     setup, layer(Layer::show), layer(Layer::marks), extraButtons, areas,
                          *history, *bar,  display.get()};
    show = std::visit([&](const auto& family) { return makeShow(family, place); }, spec.show);
    const auto watched = [this](Fn act) { whenSeen(std::move(act)); };
    settlement = std::make_unique<Settlement>(
        spec, Settlement::Views{*prizes, coinLayer, areas, *history, *bar, *header, *show, betting->book(), watched});
}

void BetTable::buildRounds() {
    if (spec.clock)
        rounds = std::make_unique<SharedRounds>(*this, SharedRounds::Views{*betting, *history, *display});
    else
        rounds = std::make_unique<DrawRounds>(*this, *betting);
    gameStarted = spec.clock && !spec.clock->opensWithRules;
    guide->visible(!gameStarted);
}

void BetTable::connect() {
    betting->changed.connect(scope(), [this] { enter(phase); });
    bar->tapped.connect(scope(), [this](ButtonAct act) {
        if (act == ButtonAct::commit || act == ButtonAct::next) rounds->sendBets();
    });
    settlement->chipsRaised.connect(scope(),
                                    [this](bool up) { orderLayers(up ? LayerOrder::paying : LayerOrder::atRest); });
    settlement->resetDue.connect(scope(), [this] { resetGame(); });
    guide->closed.connect(scope(), [this] {
        orderLayers(layerOrder);
        if (!std::exchange(gameStarted, true)) rounds->rulesRead();
    });
}

// ---- phases

void BetTable::enter(Phase next) {
    phase = next;
    const auto [back, open, commit] = controls(phase, betting->book());
    letLeave({.byHimself = back, .whenCalled = back});
    betting->enable(open);
    if (phase == Phase::opening) betting->rest();
    history->enable(open);
    bar->enable(ButtonAct::commit, commit);
    // If there were no bets, NEXT has sent the unanswered request, and must be able to repeat it.
    if (phase == Phase::unsure) bar->enable(ButtonAct::next, true);
}

void BetTable::dim(bool on) {
    dimmed = on;
    orderLayers(layerOrder);
}

// While the rules are open, the header lies above all layers, since it has the button that closes them.
void BetTable::orderLayers(LayerOrder next) {
    layerOrder = next;
    const auto& special = layerOrder == LayerOrder::showing ? spec.layers.showing : spec.layers.paying;
    const auto& wanted = layerOrder == LayerOrder::atRest || special.empty() ? spec.layers.atRest : special;
    for (const Layer which : wanted) layer(which).raise();
    layer(Layer::veil)
        .visible((dimmed || layerOrder == LayerOrder::showing) && std::ranges::count(wanted, Layer::veil) > 0);
    guide->raise();
    if (guide->visible()) header->raise();
    prizes->raise();
}

void BetTable::openRound(Done done) {
    enter(Phase::opening);
    orderLayers(LayerOrder::showing);
    show->beginRound([this, done = std::move(done)] {
        orderLayers(LayerOrder::atRest);
        done();
    });
}

void BetTable::resetGame() {
    header->hide(0);
    betting->reset();
}

void BetTable::disableBet() {
    enter(Phase::waiting);
    history->close();
}

void BetTable::present(const DrawResult& drawn, Done done) {
    // A shared round doesn't wait until the player has read the rules, and he wants to see what becomes of his bet.
    if (spec.clock && guide->visible() && !drawn.staked.empty()) {
        stage()->shield(*this);  // a tap that should close the rules would open them again
        guide->closeRules();
    }
    header->hide(drawn.win + drawn.refund + drawn.jackpot);
    enter(Phase::showing);
    whenSeen([this, drawn, done = std::move(done)] {
        orderLayers(LayerOrder::showing);
        show->reveal(drawn, [this, drawn, done] {
            orderLayers(LayerOrder::atRest);
            settlement->run(drawn, [this, done] { show->endRound(done); });
        });
    });
}

// A shared round goes on without the player.
void BetTable::whenSeen(Fn act) { spec.clock ? act() : whenWatched(scope(), 0, std::move(act)); }

void BetTable::presentRefusal(Done done) {
    resetGame();
    enter(Phase::opening);
    show->refused(std::move(done));
}

// ---- from outside

bool BetTable::undecided() const {
    return phase == Phase::confirming || phase == Phase::waiting || Casino::undecided();
}

void BetTable::updateGameInfo(const GameEntry& news) {
    if (gameStarted) header->setOnlineUserInfo(news.onlineUsers, news.onlineBefore);
}

void BetTable::guideDisplay() {
    if (guide->visible()) return guide->closeRules();
    guide->visible(true);
    orderLayers(layerOrder);
}

}  // namespace tables
