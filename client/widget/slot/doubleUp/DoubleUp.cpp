#include "client/widget/slot/doubleUp/DoubleUp.h"

#include <utility>

namespace {

// Replaces an id by the one in the reply, if the reply has one.
void take(Json& id, const Json& named) {
    if (!blank(named)) id = named;
}

}  // namespace

void DoubleUp::ReplyData::read(const Fields& game) {
    game("initial", dealt)("lastresult", past)("card", first);
    game["result"]("cards", picked)("card", card)("card", upper)("fight_card", lower)("value", side)("multiplier",
                                                                                                     multiplier);
}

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
    const auto report = [this, answered = std::move(answered)](Answer answer) {
        watcher(answer);
        if (answer != Answer::gone) answered(answer);
    };
    const auto heard = [this, read, report](const Json& reply) {
        const bool agreed = succeeded(reply);
        if (agreed && !(this->*read)(reply)) return false;
        const bool gone = sessionIsOver(reply) || field(reply, "error") == "invalid_action";
        report(agreed ? Answer::agreed : gone ? Answer::gone : Answer::refused);
        return true;
    };
    // If the result stays unknown, the server returns what the player still holds, together with the next draw.
    cashier.ask("bonus", action, std::move(fields),
                {.onReply = heard,
                 .onUnsure = [report] { report(Answer::unknown); },
                 .onLost = [report](const Json&) { report(Answer::gone); }});
}

void DoubleUp::takeMatch(const Json& game) {
    take(matchId, field(game, "matchid"));
    take(bonusId, field(game, "bonusid"));
}

bool DoubleUp::readDeal(const Json& reply) {
    const Json& game = field(reply, "game");
    const Money staked = amountOf(field(game, "bettotal")).value_or(0);
    if (staked == 0) return false;
    latestData.read(Fields(game));
    take(gameId, field(game, "id"));
    takeMatch(game);
    amount = staked;
    collected = false;
    return true;
}

bool DoubleUp::readGuess(const Json& reply) {
    const Json& game = field(reply, "game");
    const auto worth = amountOf(field(game, "result", "winamt"));
    if (!worth) return false;
    latestData.read(Fields(game));
    takeMatch(game);
    amount = *worth;
    return true;
}

bool DoubleUp::readRound(const Json& reply) {
    const auto worth = amountOf(field(reply, "game", "result", "winamt"));
    if (!worth) return false;
    latestData.read(Fields(field(reply, "game")));
    amount = *worth;
    return true;
}

// A reply without a balance can't be used, since the win is counted into the header until that balance is reached.
bool DoubleUp::readPayment(const Json& reply) { return collected = balanceIn(reply).has_value(); }
