#include "client/screens/casino/replies.h"

#include "client/screens/casino/family.h"

namespace tables {

namespace {

constexpr int itemAward = 20;

// One number for all areas, or one for each.
Bets limitsOf(const TableSpec& spec, const Json& maxbet) {
    const auto forAll = amountOf(maxbet);
    if (!forAll) return betsOf(maxbet).value_or(Bets{});
    Bets limits;
    for (const auto& area : areasOf(spec)) limits[area] = *forAll;
    return limits;
}

Kind kindOf(Money win, Money refund) {
    if (win > 0) return refund > 0 ? both : Kind::win;
    return refund > 0 ? Kind::refund : nothing;
}

}  // namespace

// Empty maps arrive as empty lists.
std::optional<Bets> betsOf(const Json& map) {
    if (map.is_array() && map.empty()) return Bets{};
    if (!map.is_object()) return std::nullopt;
    Bets bets;
    for (const auto& [area, amount] : map.items()) {
        const auto money = amountOf(amount);
        if (!money) return std::nullopt;
        bets[area] = *money;
    }
    return bets;
}

std::optional<std::vector<std::string>> textsOf(const Json& list) {
    if (!list.is_array()) return std::nullopt;
    std::vector<std::string> texts;
    for (const Json& entry : list) {
        if (!entry.is_string() && !entry.is_number()) return std::nullopt;
        texts.push_back(textOf(entry));
    }
    return texts;
}

Opening decodeInit(const TableSpec& spec, const Json& reply) {
    const Json& game = field(reply, "game");
    Opening opening;
    for (const Json& stake : listOf(field(game, "stakes"))) opening.stakes.push_back(amountOf(stake).value_or(0));
    opening.stake = numberOf(field(game, "dfstake"));
    opening.limits = limitsOf(spec, field(game, "maxbet"));
    std::visit([&](const auto& family) { readInit(family, game, opening); }, spec.stage);
    return opening;
}

std::optional<Outcome> decode(const TableSpec& spec, const Json& reply) {
    const Json& game = field(reply, "game");
    const Json& jackpot = field(reply, "jackpot");
    const auto staked = betsOf(field(game, "betstakes"));
    const auto win = amountOf(field(game, "result", "winamt"));
    const bool complete = amountOf(field(reply, "user", "pointa")) && jackpot.is_object() && staked && win;
    if (!succeeded(reply) || !complete) return std::nullopt;

    Outcome outcome;
    outcome.win = *win;
    outcome.staked = *staked;
    if (numberOf(field(jackpot, "awards")) == itemAward) outcome.prize = int(numberOf(field(jackpot, "amount")));
    if (!std::visit([&](const auto& family) { return readDraw(family, game, outcome); }, spec.stage))
        return std::nullopt;
    outcome.kind = kindOf(outcome.win, outcome.refund);
    return outcome;
}

}  // namespace tables
