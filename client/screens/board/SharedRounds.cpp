#include "client/screens/board/SharedRounds.h"

#include "client/assets.h"
#include "client/manager/apiManager.h"
#include "client/screens/board/BoardGame.h"
#include "client/screens/board/family.h"
#include "client/screens/board/replies.h"
#include "client/widget/board/parts.h"

namespace boards {

namespace {

constexpr double retrySeconds = 3, countdownReturns = 1.5;

// Bets close early at this client. But if the server's time for bets, or the time after it, is over already (0
// seconds), the lengths stay as they are. If the time after the bets is one second, the client waits three seconds
// before it requests the result.
RoundTimer::PhaseSeconds boardPhases(RoundTimer::PhaseSeconds server) {
    auto own = server.placebet != 0 && server.nomorebet != 0 ? RoundTimer::closingEarly(server) : server;
    if (own.nomorebet == 1) own.nomorebet = 3;
    return own;
}

}  // namespace

SharedRounds::SharedRounds(BoardGame& game)
    : game(game),
      spec(*game.spec.clock),
      timer(game,
            {.game = std::string(spec.game),
             .resultUsesInitsGame = true,
             .quietInit = true,
             .toClientPhases = boardPhases,
             .readsBet = [](const Json& reply) { return readSharedBets(reply).own && readSharedBets(reply).accepted; },
             .readsResult = [this](const Json& reply) { return readDraw(this->game.spec, reply).has_value(); }}),
      roundScope(game.scope()),
      countdown(game.make<Countdown>(spec)) {
    Scope& scope = game.scope();
    timer.counted.connect(scope, [this](int seconds) {
        countdown.show(seconds);
        if (seconds > 0 && seconds <= spec.warning) playEffect(numbered(spec.warningSound, seconds));
    });
    timer.polled.connect(scope, [this](const Json& reply) { readOwnBets(reply); });
    timer.closed.connect(scope, [this] { closeBets(); });
    timer.drawn.connect(scope, [this](const Json& reply) { present(reply); });
    timer.waited.connect(scope, [this] { nextRound(); });
    timer.initFailed.connect(scope, [this] { requestNextLater(); });
    timer.late.connect(scope, [this] {
        if (!confirmed.empty()) return;
        showNotice(nullptr);  // so that the player can leave, who has nothing to wait for
        showControls();
    });
    timer.opened.connect(scope, [this](const Json& reply) {
        offer = readOffer(this->game.spec, reply);
        join(reply);
        if (offer) this->game.historyRow->show(offer->history);
        openSoundDue = true;
    });
}

void SharedRounds::start(const Json& init, const Offer& first) {
    offer = first;
    offer->history = readHistory(init);
    join(init);
    timer.poll();
}

// Joins the table's current round, in whatever phase the round is.
void SharedRounds::join(const Json& init) {
    using enum RoundTimer::State;
    game.board->showOdds(offer ? offer->odds : Odds{});
    dropUnconfirmed();
    if (!timer.enter(init) || timer.state() == idle) return requestNextLater();
    countdown.show(timer.state() == betting ? timer.secondsLeft() : 0);
    if (timer.state() == closed) return closeBets();
    showNotice(timer.state() == waiting ? &spec.waiting : nullptr);
    // The newest result is removed from the history, since the player hasn't seen its show.
    if (timer.state() == waiting && offer && !offer->history.empty()) offer->history.erase(offer->history.begin());
    showControls();
}

void SharedRounds::showOpened() {
    if (offer) game.historyRow->show(offer->history);
    if (betsOpen()) playEffect(game.spec.sounds.open);
}

bool SharedRounds::betsOpen() const { return offer && timer.state() == RoundTimer::State::betting && !confirming; }

void SharedRounds::showControls() {
    const bool staked = game.staking->total() > 0;
    const bool added = !unconfirmed().empty(), repeats = offer && !offer->rebet.empty();
    BoardBar& bar = *game.bar;
    bar.set(ButtonAct::start, {.shown = !resultShown && staked, .usable = betsOpen(), .idle = !added});
    bar.set(ButtonAct::clear, {.shown = !resultShown && staked, .usable = betsOpen(), .idle = !added});
    bar.set(ButtonAct::rebet, {.shown = !resultShown && !staked, .usable = betsOpen(), .idle = !repeats});
    game.staking->enable(betsOpen());
    const bool bound = confirming || !confirmed.empty() || shownNotice.get();
    game.letLeave({.byHimself = resultShown || !bound, .whenCalled = !resultShown && !bound});
}

void SharedRounds::showNotice(const Art* art) {
    if (shownNotice.get()) shownNotice.get()->dispose();
    if (!art) return;
    Node& made = game.make<Notice>(*art);
    shownNotice = NodeLink(&made);
    made.scope().clock().after(0, [&made] { made.raise(); });  // done later, since a new screen raises its header last
}

// ---- while bets are open

void SharedRounds::tapped(ButtonAct act) {
    if (!betsOpen()) return;
    if (act == ButtonAct::rebet && game.staking->total() == 0) game.staking->repeat(offer->rebet);
    if (act == ButtonAct::clear) dropUnconfirmed();
    if (act == ButtonAct::start) confirm();
    showControls();
}

Bets SharedRounds::unconfirmed() const {
    Bets added = game.staking->bets();
    for (const auto& [box, amount] : confirmed) added[box] -= amount;
    std::erase_if(added, [](const auto& bet) { return bet.second <= 0; });
    return added;
}

void SharedRounds::dropUnconfirmed() { game.staking->setPaidBets(confirmed); }

void SharedRounds::confirm() {
    const Bets added = unconfirmed();
    if (added.empty()) return;
    confirming = true;
    const auto heard = [this](const Json& reply, bool inRound) {
        const auto [all, accepted, others] = readSharedBets(reply);
        (accepted && all) ? timer.showAccepted(*accepted) : showUnreadable(reply);
        if (!inRound) return;
        confirming = false;
        confirmed = all.value_or(confirmed);
        if (succeeded(reply)) game.headerView().hide(0);
        dropUnconfirmed();
        showControls();
    };
    timer.placeBet(drawFields(game.spec, added).at("betstakes"), heard);
}

// The server's list of the player's bets differs from the client's only if he has come back to the table, or if the
// reply to a bet was lost. Chips that he has added meanwhile stay on the board.
void SharedRounds::readOwnBets(const Json& poll) {
    const auto [own, accepted, others] = readSharedBets(poll);
    if (own && !inSameRound(*own, confirmed)) return;
    game.board->showOthers(others);
    const bool beforeDraw = betsOpen() || timer.state() == RoundTimer::State::closed;
    if (!own || *own == confirmed || !beforeDraw) return;
    const Bets added = unconfirmed();
    confirmed = *own;
    game.headerView().hide(0);
    dropUnconfirmed();
    Bets all = confirmed;
    for (const auto& [box, amount] : added) all[box] += amount;
    if (!added.empty() && !game.staking->repeat(all)) dropUnconfirmed();
    showControls();
}

// ---- while bets are closed

void SharedRounds::closeBets() {
    showNotice(&spec.closed);
    if (!confirming) dropUnconfirmed();
    showControls();
    playEffect(spec.closeSound);
}

void SharedRounds::present(const Json& reply) {
    confirming = false;
    auto result = readDraw(game.spec, reply);
    if (!result) {
        showUnreadable(reply);
        showNotice(nullptr);
        return nextRound();
    }
    if (offer) result->odds = offer->odds;
    result->bets = readSharedBets(reply).own.value_or(confirmed);
    offer.reset();
    roundScope.renew();
    game.scope().clock().tween(countdown, game.spec.panel.seconds, {{Property::alpha, 0}});
    const auto away = [this] {
        resultShown = true;
        showNotice(nullptr);
        showControls();
    };
    game.present(*result, away, [this, result] { game.payOut(*result, roundScope, [this] { nextRound(); }); });
}

// ---- the next round

void SharedRounds::nextRound() {
    roundScope.renew();
    assets.soundManager.stopAllSfx();
    offer.reset();
    confirmed.clear();
    resultShown = openSoundDue = false;
    game.show->newRound();
    game.headerView().hide(0);
    game.board->showOthers({});
    dropUnconfirmed();
    timer.nextRound();
    showControls();
    game.showBoard(roundScope.guard([this] {
        if (openSoundDue && betsOpen()) playEffect(game.spec.sounds.open);
    }));
    game.scope().clock().tween(countdown, game.spec.panel.seconds, {{Property::alpha, 1}}, {.delay = countdownReturns});
}

// Requests the next round again after a pause. The player may leave meanwhile.
void SharedRounds::requestNextLater() {
    showNotice(nullptr);
    dropUnconfirmed();
    showControls();
    roundScope.clock().after(retrySeconds, [this] { timer.nextRound(); });
}

}  // namespace boards
