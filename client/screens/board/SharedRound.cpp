#include "client/screens/board/SharedRound.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/screens/board/BoardGame.h"
#include "client/screens/board/family.h"
#include "client/screens/board/replies.h"
#include "client/widget/board/parts.h"
#include "client/widget/messages.h"
#include "engine/display/Stage.h"

namespace boards {

namespace {

constexpr double retrySeconds = 3, countdownReturns = 1.5;

// Bets close early at this client. If one of the two phases is over already (0 seconds), the lengths stay as they are.
// If only one second is left without bets, the client waits three seconds before it requests the result.
RoundTimer::Interval withLead(RoundTimer::Interval server) {
    auto own = server.placebet != 0 && server.nomorebet != 0 ? RoundTimer::closingEarly(server) : server;
    if (own.nomorebet == 1) own.nomorebet = 3;
    return own;
}

}  // namespace

SharedRound::SharedRound(BoardGame& game)
    : game(game),
      spec(*game.spec.clock),
      timer(game, {.game = std::string(spec.game),
                   .resultUsesInitsGame = true,
                   .quietInit = true,
                   .lead = withLead,
                   .readsBet = [](const Json& reply) { return readStaked(reply).own && readStaked(reply).accepted; },
                   .readsResult = [this](const Json& reply) { return readDraw(this->game.spec, reply).has_value(); }}),
      round(game.scope()),
      countdown(game.make<Countdown>(spec)) {
    Scope& scope = game.scope();
    timer.counted.connect(scope, [this](int seconds) {
        countdown.show(seconds);
        if (seconds > 0 && seconds <= spec.warning) playEffect(numbered(spec.warningSound, seconds));
    });
    timer.polled.connect(scope, [this](const Json& reply) { readOwnBets(reply); });
    timer.closed.connect(scope, [this] { close(); });
    timer.drawn.connect(scope, [this](const Json& reply) { present(reply); });
    timer.waited.connect(scope, [this] { nextRound(); });
    timer.initFailed.connect(scope, [this] { askAgain(); });
    timer.opened.connect(scope, [this](const Json& reply) {
        offer = readOffer(this->game.spec, reply);
        join(reply);
        if (offer) this->game.row->show(offer->history);
        greets = true;
    });
}

void SharedRound::begin(const Json& init, const Offer& first) {
    offer = first;
    offer->history = readHistory(init);
    join(init);
    timer.poll();
}

// Joins the table's current round, in whatever phase the round is.
void SharedRound::join(const Json& init) {
    using enum RoundTimer::State;
    game.board->showOdds(offer ? offer->odds : Odds{});
    dropUnconfirmed();
    if (!timer.enter(init) || timer.state() == idle) return askAgain();
    countdown.show(timer.state() == betting ? timer.seconds() : 0);
    if (timer.state() == closed) return close();
    notice(timer.state() == waiting ? &spec.waiting : nullptr);
    // The newest result is removed from the history, since the player hasn't seen its show.
    if (timer.state() == waiting && offer && !offer->history.empty()) offer->history.erase(offer->history.begin());
    showControls();
}

void SharedRound::opened() {
    if (offer) game.row->show(offer->history);
    if (open()) playEffect(game.spec.sounds.open);
}

bool SharedRound::open() const { return offer && timer.state() == RoundTimer::State::betting && !confirming; }

void SharedRound::showControls() {
    const bool staked = game.staking->total() > 0;
    game.bar->set(Do::start, {!resultShown && staked, open()});
    game.bar->set(Do::clear, {!resultShown && staked, open()});
    game.bar->set(Do::rebet, {!resultShown && !staked, open()});
    game.staking->enable(open());
    const bool bound = confirming || !confirmed.empty() || veil.get();
    game.letLeave(resultShown || !bound, !resultShown && !bound);
}

void SharedRound::notice(const Art* art) {
    if (veil.get()) veil.get()->dispose();
    if (!art) return;
    Node& made = game.make<Notice>(*art);
    veil = NodeLink(&made);
    made.scope().clock().after(0, [&made] { made.raise(); });  // done later, since a new screen raises its header last
}

// ---- while bets are open

void SharedRound::tapped(Do act) {
    if (!open()) return;
    if (act == Do::rebet && game.staking->total() == 0) game.staking->repeat(offer->rebet);
    if (act == Do::clear) {
        dropUnconfirmed();
        game.stage()->treatAsNew(*game.bar->button(act));  // REBET appears in this place
    }
    if (act == Do::start) confirm();
    showControls();
}

Bets SharedRound::unconfirmed() const {
    Bets added = game.staking->bets();
    for (const auto& [box, amount] : confirmed) added[box] -= amount;
    std::erase_if(added, [](const auto& bet) { return bet.second <= 0; });
    return added;
}

void SharedRound::dropUnconfirmed() { game.staking->lay(confirmed, global.credit); }

void SharedRound::polled() {
    if (open() && unconfirmed().empty()) dropUnconfirmed();
}

void SharedRound::confirm() {
    const Bets added = unconfirmed();
    if (added.empty()) return;
    confirming = true;
    timer.placeBet(drawFields(game.spec, added).at("betstakes"), [this](const Json& reply, bool inRound) {
        const auto [all, accepted, others] = readStaked(reply);
        if (accepted && all)
            showNews(langTranslate("systemmsg"), langTranslate("betsuccessful") + ": " + shownMoney(*accepted));
        else
            showUnreadable(reply);
        if (!inRound) return;
        confirming = false;
        confirmed = all.value_or(confirmed);
        // When the bets have closed, unconfirmed chips are gone already, and the balance of a refusal may contain a win
        // that hasn't been shown.
        if (succeeded(reply) || open()) dropUnconfirmed();
        showControls();
    });
}

// The server's list of the player's bets differs from the client's only if he has come back to the table, or if the
// reply to a bet was lost. Chips that he has added meanwhile stay on the board.
void SharedRound::readOwnBets(const Json& poll) {
    const auto [own, accepted, others] = readStaked(poll);
    game.board->showOthers(others);
    if (!own || *own == confirmed || !open()) return polled();  // the poll also contains the balance
    const Bets added = unconfirmed();
    confirmed = *own;
    dropUnconfirmed();
    Bets all = confirmed;
    for (const auto& [box, amount] : added) all[box] += amount;
    if (!added.empty() && !game.staking->repeat(all)) dropUnconfirmed();
    showControls();
}

// ---- while bets are closed

void SharedRound::close() {
    notice(&spec.closed);
    dropUnconfirmed();
    showControls();
    playEffect(spec.closeSound);
}

void SharedRound::present(const Json& reply) {
    confirming = false;
    auto result = readDraw(game.spec, reply);
    if (!result) {
        showUnreadable(reply);
        notice(nullptr);
        return nextRound();
    }
    if (offer) result->odds = offer->odds;
    result->bets = readStaked(reply).own.value_or(confirmed);
    offer.reset();
    round.renew();
    game.scope().clock().tween(countdown, game.spec.panel.seconds, {{Property::alpha, 0}});
    const auto away = [this] {
        resultShown = true;
        notice(nullptr);
        showControls();
    };
    game.present(*result, away, [this, result] { game.payOut(*result, round, [this] { nextRound(); }); });
}

// ---- the next round

void SharedRound::nextRound() {
    round.renew();
    assets.soundManager.stopAllSfx();
    offer.reset();
    confirmed.clear();
    resultShown = greets = false;
    game.show->newRound();
    game.board->showOthers({});
    dropUnconfirmed();
    timer.nextRound();
    showControls();
    game.askAnew();
    game.showBoard(round.guard([this] {
        if (greets && open()) playEffect(game.spec.sounds.open);
    }));
    game.scope().clock().tween(countdown, game.spec.panel.seconds, {{Property::alpha, 1}}, {.delay = countdownReturns});
}

// Requests the next round again after a pause. The player may leave meanwhile.
void SharedRound::askAgain() {
    notice(nullptr);
    dropUnconfirmed();
    showControls();
    round.clock().after(retrySeconds, [this] { timer.nextRound(); });
}

}  // namespace boards
