#include "client/widget/slot/doubleUp/DoubleUp.h"

#include "client/global.h"

#include <utility>

namespace {

bool namesMatch(const Json& game) {
    return !textOf(field(game, "matchid")).empty() && !textOf(field(game, "bonusid")).empty();
}

}  // namespace

void DoubleUp::initbonus(const Json& game, const Json& match, const Json& bonus, Answered answered) {
    gameId = game;
    matchId = match;
    bonusId = bonus;
    initbonus(std::move(answered));
}

void DoubleUp::initbonus(Answered answered) { ask("initbonus", ids(), &DoubleUp::readDeal, std::move(answered)); }

void DoubleUp::playbonus(const Json& response, Answered answered) {
    Json fields = ids();
    fields["response"] = response;
    ask("playbonus", std::move(fields), &DoubleUp::readGuess, std::move(answered));
}

void DoubleUp::playbonus(Answered answered) { ask("playbonus", ids(), &DoubleUp::readRound, std::move(answered)); }

void DoubleUp::collectmatch(Answered answered) {
    ask("collectmatch", ids(), &DoubleUp::readPayment, std::move(answered));
}

void DoubleUp::ask(std::string_view action, Json fields, Read read, Answered answered) {
    if (open && !open->sent.complete()) return;
    const auto received = [this, read, answered = std::move(answered)](const Json& reply) {
        const Answer answer = judge(reply, read);
        if (answer != Answer::unknown) open.reset();
        watcher(answer);
        if (answer != Answer::gone) answered(answer);
    };
    apiManager request(owner);
    if (open && open->action == action && open->fields == fields)
        request.callAgain(open->sent, received);
    else
        request.callAPI("bonus", action, received, fields);
    open = {action, std::move(fields), request};
}

DoubleUp::Answer DoubleUp::judge(const Json& reply, Read read) {
    if (const auto balance = amountOf(field(reply, "user", "pointa"))) global.credit = *balance;
    if (succeeded(reply) && (this->*read)(reply)) return Answer::agreed;
    failedToRead(reply);
    const std::string status = textOf(field(reply, "status"));
    if (succeeded(reply) || status == "request_timeout") return Answer::unknown;
    const bool gone = status == "critical" || textOf(field(reply, "error")) == "invalid_action";
    return gone ? Answer::gone : Answer::refused;
}

bool DoubleUp::readDeal(const Json& reply) {
    const Json& game = field(reply, "game");
    const Money staked = amountOf(field(game, "bettotal")).value_or(0);
    if (staked == 0 || !namesMatch(game) || textOf(field(game, "id")).empty()) return false;
    latest = game;
    gameId = field(game, "id");
    matchId = field(game, "matchid");
    bonusId = field(game, "bonusid");
    amount = staked;
    return true;
}

bool DoubleUp::readGuess(const Json& reply) {
    const Json& game = field(reply, "game");
    const auto worth = amountOf(field(game, "result", "winamt"));
    if (!worth || (*worth > 0 && !namesMatch(game))) return false;
    latest = game;
    matchId = field(game, "matchid");
    bonusId = field(game, "bonusid");
    amount = *worth;
    return true;
}

bool DoubleUp::readRound(const Json& reply) {
    const auto worth = amountOf(field(reply, "game", "result", "winamt"));
    if (!worth) return false;
    latest = field(reply, "game");
    amount = *worth;
    return true;
}

// The count into the header ends on this balance.
bool DoubleUp::readPayment(const Json& reply) { return amountOf(field(reply, "user", "pointa")).has_value(); }
