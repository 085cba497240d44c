#include "client/screens/board/replies.h"

#include "client/replies.h"
#include "client/screens/board/family.h"

#include <algorithm>

namespace boards {

namespace {

// `round` is the field "game" in the reply to a draw, or the field "last" in other replies.
std::optional<DrawResult> resultOf(const BoardSpec& spec, const Json& reply, const Json& round) {
    const Json& resultJson = field(round, "result");
    const auto won = amountOf(field(resultJson, "winamt")), staked = amountOrZero(field(round, "bettotal"));
    if (!succeeded(reply) || !won || !staked) return std::nullopt;
    DrawResult result = std::visit([&](const auto& show) { return readResult(show, round); }, spec.show);
    result.won = *won;
    result.staked = *staked;
    if (result.kind == "jackpot") result.jackpot = amountOf(field(resultJson, "jackpotamt")).value_or(0);
    return result;
}

}  // namespace

void readInto(Bets& bets, const Json& map) {
    if (!map.is_object()) return;
    for (const auto& [box, amount] : map.items())
        if (numberOf(amount) > 0) bets[box] = numberOf(amount);
}

void readInto(Odds& odds, const Json& map) {
    if (!map.is_object()) return;
    for (const auto& [box, value] : map.items()) {
        if (!amountOf(value)) continue;  // `strtod` would read a number even from "12abc"
        if (const double times = std::strtod(textOf(value).c_str(), nullptr); times > 0) odds[box] = times;
    }
}

int smallNumberOf(const Json& value) { return int(std::clamp<Money>(numberOf(value, -1), -1, 100'000)); }

std::vector<std::string> textsOf(const Json& list) {
    std::vector<std::string> texts;
    for (const Json& one : listOf(list)) texts.push_back(textOf(one));
    return texts;
}

std::vector<Money> jackpotRangeOf(const Json& init, Name name) {
    std::vector<Money> seed;
    for (const Json& one : listOf(field(init, "jackpot", "random", name)))
        if (const auto amount = amountOf(one)) seed.push_back(*amount);
    return seed;
}

std::optional<Setup> readSetup(const BoardSpec& spec, const Json& init) {
    Setup setup{.cap = numberOf(field(init, "game", "maxbet"))};
    const bool complete = std::visit([&](const auto& show) { return completeSetup(show, init, setup); }, spec.show);
    return complete && setup.cap > 0 ? std::optional(setup) : std::nullopt;
}

std::optional<Offer> readOffer(const BoardSpec& spec, const Json& init) {
    const Offer offer = std::visit([&](const auto& show) { return offerOf(show, field(init, "game")); }, spec.show);
    const bool priced = std::ranges::all_of(spec.boxes, [&](const Box& box) { return offer.odds.contains(box.id); });
    return succeeded(init) && priced ? std::optional(offer) : std::nullopt;
}

std::optional<DrawResult> readDraw(const BoardSpec& spec, const Json& reply) {
    auto result = resultOf(spec, reply, field(reply, "game"));
    if (const int item = itemIn(reply); result && item > 0) result->item = item;
    return result;
}

std::optional<DrawResult> readLast(const BoardSpec& spec, const Json& reply) {
    return resultOf(spec, reply, field(reply, "last"));
}

Json drawFields(const BoardSpec& spec, const Bets& bets) {
    return std::visit([&](const auto& show) { return fieldsOf(show, bets); }, spec.show);
}

SharedBets readSharedBets(const Json& reply) {
    const Json &game = field(reply, "game"), &own = field(game, "betstakes");
    const auto readable = [](const Json& bets) { return blank(bets) || bets.is_object(); };
    const bool whole = readable(own) && readable(field(own, "lightbets")) && readable(field(own, "otherbets"));
    return {.own = succeeded(reply) && whole && !own.is_null() ? std::optional(lightBetsOf(own)) : std::nullopt,
            .accepted = amountOf(field(game, "betcurrent")),
            .others = lightBetsOf(field(game, "betother"))};
}

std::vector<PastRound> readHistory(const Json& init) { return lightHistoryOf(field(init, "game", "lastresult")); }

}  // namespace boards
