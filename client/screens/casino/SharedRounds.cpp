#include "client/screens/casino/SharedRounds.h"

#include "client/global.h"
#include "client/screens/casino/BetTable.h"
#include "client/screens/casino/replies.h"
#include "client/widget/casino/sounds.h"
#include "client/widget/messages.h"
#include "client/widget/put.h"

namespace tables {

SharedRounds::SharedRounds(BetTable& table, Views views)
    : table(table),
      spec(*table.spec.clock),
      views(views),
      timer(table,
            {.game = std::string(spec.game),
             .pollNamesWallet = spec.pollNamesWallet,
             .readsBet = [](const Json& reply) { return decodePlaced(reply).has_value(); },
             .readsResult = [this](const Json& reply) { return decodeDraw(this->table.spec, reply).has_value(); }}) {
    listen();
}

void SharedRounds::listen() {
    Scope& scope = table.scope();
    timer.counted.connect(scope, [this](int seconds) { views.display.showSeconds(seconds); });
    timer.polled.connect(scope, [this](const Json& reply) { receivePoll(reply); });
    timer.closed.connect(scope, [this] { closeBets(); });
    timer.drawn.connect(scope, [this](const Json& reply) { receiveResult(reply); });
    timer.waited.connect(scope, [this] { resetGame(spec.dimsWaiting); });
    timer.late.connect(scope, [this] {
        const bool bound = timer.confirming() || !views.betting.book().confirmed.empty();
        if (timer.state() == RoundTimer::State::closed && !bound) table.enter(Phase::watching);  // so that he can leave
    });
    timer.opened.connect(scope, [this](const Json& reply) { initRound(reply); });
    timer.initFailed.connect(scope, [this] {
        table.enter(Phase::watching);  // no round will come in which chips could play
        views.betting.clearBet();
        views.display.showNotice({});
        if (!spec.dimsBetween) table.dim(false);
    });
    if (spec.warnsTooDear)
        views.betting.tooDear.connect(scope, [] { showMessage(langText("error"), langText("insufficientfunds")); });
}

void SharedRounds::start(const Json& init) {
    table.resetGame();
    if (!timer.enter(init)) {
        showUnreadable(init);
        return table.enter(Phase::watching);
    }
    views.display.showRingColour(timer.secondsLeft());
    if (timer.state() == RoundTimer::State::closed) {
        closeBets();
    } else if (timer.state() == RoundTimer::State::waiting) {
        waitForNextRound();
    } else {
        enterBetting(spec.callsForBets);
        if (spec.opensHistory) views.history.open();
    }
    timer.poll();  // the player may have come back to his bets
}

// ---- while bets are open

// If the timer is idle, no round will end, so the player must be able to leave at any time.
void SharedRounds::enterBetting(bool aloud) {
    table.enter(timer.state() == RoundTimer::State::idle ? Phase::idle : Phase::betting);
    if (aloud) playSound(table.spec.betSound);
}

void SharedRounds::sendBets() {
    clickSound();
    table.enter(Phase::confirming);
    timer.placeBet(*views.betting.book().bets,
                   [this](const Json& reply, bool inRound) { receiveBetReply(reply, inRound); });
}

void SharedRounds::receiveBetReply(const Json& reply, bool inRound) {
    const auto placed = decodePlaced(reply);
    placed ? timer.showAccepted(placed->accepted) : showUnreadable(reply);
    if (!inRound) return;

    const bool open = timer.state() != RoundTimer::State::closed;
    if (placed) {
        views.betting.showAccepted(placed->confirmed);
        if (placed->others) views.betting.showOthers(*placed->others);
    } else {
        views.betting.clearBet();
    }
    if (open) return enterBetting(placed || spec.callsAfterRefusal);
    if (views.betting.book().confirmed.empty()) table.enter(Phase::watching);
}

// The server's list of the player's bets differs from the client's only if he has come back to the table, or if the
// reply to a bet was lost.
void SharedRounds::receivePoll(const Json& reply) {
    const auto [confirmed, others] = decodePoll(reply);
    if (confirmed && !inSameRound(*confirmed, views.betting.book().confirmed)) return;
    // While the player waits for the next round, the server still lists his bets of the last one, which it has paid.
    const bool paid = timer.state() == RoundTimer::State::waiting;
    if (confirmed && !paid && *confirmed != views.betting.book().confirmed) views.betting.showConfirmed(*confirmed);
    if (others) views.betting.showOthers(*others);
}

// ---- while bets are closed

void SharedRounds::closeBets() {
    table.disableBet();
    table.dim(true);
    views.display.showNotice(spec.noMoreBet);
    if (!timer.confirming()) views.betting.clearBet();  // chips that aren't confirmed would seem to play
    if (spec.pollsAfterClose)
        table.scope().clock().after(1, [this] {
            if (timer.state() == RoundTimer::State::closed) timer.poll();
        });
    playSound(closeSound);
}

void SharedRounds::waitForNextRound() {
    table.disableBet();
    table.dim(spec.dimsWaiting);
    views.display.showNotice(spec.waiting);
}

void SharedRounds::receiveResult(const Json& reply) {
    views.display.showNotice({});
    const auto drawn = decodeDraw(table.spec, reply);
    if (!drawn) {
        showUnreadable(reply);
        return resetGame(spec.dimsBetween);
    }
    table.dim(false);
    views.betting.clearBet();
    views.betting.showConfirmed(drawn->staked);
    views.betting.showOthers(drawn->others.staked);
    if (!drawn->staked.empty()) {
        views.betting.setRebet(drawn->staked);  // bets may open before the server offers these
        if (spec.keepsRebet) latestBets = drawn->staked;
    }
    table.present(*drawn, [this] { table.openRound([this] { resetGame(spec.dimsBetween); }); });
}

// ---- the next round

void SharedRounds::resetGame(bool dimmed) {
    table.resetGame();
    table.dim(dimmed);
    table.enter(spec.opensEarly ? Phase::early : Phase::watching);
    if (spec.opensEarly) playSound(table.spec.betSound);
    timer.nextRound();
}

void SharedRounds::initRound(const Json& reply) {
    const Setup setup = decodeInit(table.spec, reply);
    views.betting.setRebet(latestBets ? latestBets : setup.rebet);
    views.betting.setLimits(setup.limits);
    views.history.show(setup.history);  // adds rounds whose results the client couldn't read
    views.history.open();
    views.display.showNotice({});
    table.dim(false);
    enterBetting(!spec.opensEarly);
}

}  // namespace tables
