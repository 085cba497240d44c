#include "client/screens/casino/RoundTimer.h"

#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/parameters/gameInfo.h"
#include "client/widget/loadingScreen.h"
#include "engine/motion/Clock.h"
#include "engine/ui/Alert.h"

#include <algorithm>

namespace {

constexpr int secondsEarly = 2, pollEvery = 3;
constexpr Money longestPhase = 600;  // seconds; a longer phase would lock the player in

std::int64_t ticksFromNow(int seconds) { return Ticker::current().elapsed() + seconds * ticksPerSecond; }

Json walletFields() { return {{"ptype", "pointa"}, {"ptmultiplier", gameInfo.multiplier}}; }

}  // namespace

RoundTimer::PhaseSeconds RoundTimer::closingEarly(PhaseSeconds server) {
    return {server.placebet - secondsEarly, server.nomorebet + secondsEarly, server.onresult};
}

RoundTimer::RoundTimer(Casino& game, Terms terms)
    : game(game), terms(std::move(terms)), ticking(game.scope(), everyTick, 0, [this] { tick(); }) {}

std::optional<RoundTimer::RoundFacts> RoundTimer::roundOf(const Json& reply) const {
    const Json& id = field(reply, "game", "gamematchid");
    bool complete = succeeded(reply) && amountOf(id);
    const auto length = [&](std::string_view phase) {
        const Money seconds = numberOf(field(reply, "game", "interval", phase), longestPhase + 1);
        complete = complete && std::abs(seconds) <= longestPhase;
        return complete ? int(seconds) : 0;
    };
    const PhaseSeconds phases{length("placebet"), length("nomorebet"), length("onresult")};
    return complete ? std::optional(RoundFacts{id, terms.toClientPhases(phases), field(reply, "game", "id")})
                    : std::nullopt;
}

Json RoundTimer::roundFields() const { return {{"tableid", gameInfo.tableid}, {"gamematchid", round.id}}; }

// ---- time

bool RoundTimer::enter(const Json& reply) {
    const auto first = roundOf(reply);
    if (!first) return false;
    round = *first;
    const auto [placebet, nomorebet, onresult] = round.phases;
    if (placebet > 0)
        begin(round, placebet);
    else if (nomorebet > 0)
        waitUntil(State::closed, ticksFromNow(nomorebet));
    else if (onresult > 0)
        waitUntil(State::waiting, ticksFromNow(onresult));
    return true;
}

void RoundTimer::begin(const RoundFacts& next, int seconds) {
    round = next;
    secondsLeft_ = seconds;
    waitUntil(State::betting, ticksFromNow(seconds));
}

void RoundTimer::waitUntil(State next, std::int64_t tick) {
    state_ = next;
    until = tick;
    ticking.start();
}

void RoundTimer::tick() {
    const std::int64_t ticks = std::max<std::int64_t>(0, until - Ticker::current().elapsed());
    if (state_ == State::betting) return count(int((ticks + ticksPerSecond - 1) / ticksPerSecond));
    if (ticks > 0) return;
    ticking.stop();
    if (state_ == State::closed) return askResult();
    state_ == State::waiting ? waited() : askInit();
}

void RoundTimer::count(int seconds) {
    if (seconds >= secondsLeft_) return;
    secondsLeft_ = seconds;
    counted(secondsLeft_);
    if (secondsLeft_ == 0) {
        waitUntil(State::closed, until + round.phases.nomorebet * ticksPerSecond);
        closed();
    } else if (secondsLeft_ % pollEvery == 0) {
        poll();
    }
}

// ---- requests

void RoundTimer::poll() {
    if (round.id.is_null() || std::exchange(polling, true)) return;
    Json fields = roundFields();
    if (terms.pollNamesWallet) fields.update(walletFields());
    // A poll's reply is ignored if a bet was under way meanwhile, since it may show the state before or after that bet.
    const auto heard = [this, during = results, bets = betsSent - betsUnanswered](const Json& reply) {
        if (during != results) return;
        polling = false;
        if (succeeded(reply) && bets == betsSent) polled(reply);
    };
    game.poll("betting" + terms.game, std::move(fields), heard);
}

void RoundTimer::placeBet(Json betstakes, std::function<void(const Json&, bool)> heard) {
    Json fields = roundFields();
    fields["betstakes"] = std::move(betstakes);
    ++betsSent, ++betsUnanswered;
    const auto answered = [this, during = results, heard = std::move(heard)](const Json& reply) {
        --betsUnanswered;
        heard(reply, during == results);
    };
    game.ask("placebet" + terms.game, std::move(fields), answered, terms.readsBet);
}

void RoundTimer::showAccepted(Money amount) {
    constexpr int readable = 3;  // seconds; the message stays so long if bets close at once, or have closed
    Alert& message =
        Alert::show(*game.stage(),
                    {langTranslate("systemmsg"), langTranslate("betsuccessful") + ": " + shownMoney(amount)}, {{"OK"}});
    const std::int64_t end = std::max(ticksFromNow(readable), state_ == State::betting ? until : 0);
    const auto look = [&message, end] {
        if (Ticker::current().elapsed() >= end) message.dispose();
    };
    message.scope().clock().after(0.1, look, 0);
}

void RoundTimer::noticeDelay() {
    game.scope().clock().after(patience, [this, awaited = std::pair(state_, results)] {
        if (awaited == std::pair(state_, results)) late();
    });
}

void RoundTimer::askResult() {
    noticeDelay();
    Json fields = roundFields();
    if (terms.resultUsesInitsGame && !round.game.is_null()) fields["gameid"] = round.game;
    const auto answered = [this](const Json& reply) {
        state_ = State::showing;
        ++results;
        if (succeeded(reply)) lastDrawn = round.id;
        drawn(reply);
    };
    game.ask("result" + terms.game, std::move(fields), answered, terms.readsResult);
}

void RoundTimer::nextRound() {
    state_ = State::between;
    ++results;
    polling = false;
    askInit();
}

void RoundTimer::askInit() {
    noticeDelay();
    Json fields = walletFields();
    fields["tableid"] = gameInfo.tableid;
    const auto heard = [this](const Json& reply) { initRound(reply); };
    const std::string action = "init" + terms.game;
    if (terms.quietInit) return game.poll(action, std::move(fields), heard);
    game.ask(action, std::move(fields), heard);
}

void RoundTimer::initRound(const Json& reply) {
    const auto next = roundOf(reply);
    if (!next) {
        if (!terms.quietInit) showUnreadable(reply);
        return initFailed();
    }
    // The server still names the round whose result the player has seen. Its win must not be counted twice.
    if (next->id == lastDrawn) return waitUntil(State::between, ticksFromNow(std::max(1, next->phases.onresult)));
    begin(*next, std::max(1, next->phases.placebet));
    opened(reply);
}

bool inSameRound(const tables::Bets& listed, const tables::Bets& confirmed) {
    return std::ranges::all_of(confirmed,
                               [&](const auto& bet) { return tables::amountOn(listed, bet.first) >= bet.second; });
}
