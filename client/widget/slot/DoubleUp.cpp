#include "client/widget/slot/DoubleUp.h"

#include "client/global.h"

#include <utility>

void DoubleUp::ask(std::string_view action, Json fields, std::function<void(const Json&)> agreed, Answered answered) {
    if (std::exchange(out, true)) return;
    const auto received = [this, agreed = std::move(agreed), answered = std::move(answered)](const Json& reply) {
        out = false;
        const bool ok = textOf(field(reply, "status")) == "ok";
        if (ok) {
            global.credit = numberOf(field(reply, "user", "pointa"), global.credit);
            agreed(field(reply, "game"));
        }
        answered(ok);
    };
    apiManager(owner).callAPI("bonus", action, received, std::move(fields));
}

void DoubleUp::initbonus(const Json& game, const Json& match, const Json& bonus, Answered answered) {
    gameId = game;
    matchId = match;
    bonusId = bonus;
    initbonus(std::move(answered));
}

void DoubleUp::initbonus(Answered answered) {
    const auto agreed = [this](const Json& game) {
        latest = game;
        gameId = field(game, "id");
        matchId = field(game, "matchid");
        bonusId = field(game, "bonusid");
        amount = numberOf(field(game, "bettotal"));
    };
    ask("initbonus", ids(), agreed, std::move(answered));
}

void DoubleUp::playbonus(const Json& response, Answered answered) {
    Json fields = ids();
    fields["response"] = response;
    const auto agreed = [this](const Json& game) {
        latest = game;
        matchId = field(game, "matchid");
        bonusId = field(game, "bonusid");
        amount = numberOf(field(game, "result", "winamt"));
    };
    ask("playbonus", std::move(fields), agreed, std::move(answered));
}

void DoubleUp::collectmatch(Answered answered) {
    ask(
        "collectmatch", ids(), [](const Json&) {}, std::move(answered));
}
