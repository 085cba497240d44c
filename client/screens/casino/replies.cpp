#include "client/screens/casino/replies.h"

namespace tables {

namespace {

constexpr int itemAward = 20;

// Empty maps arrive as empty lists.
std::optional<Bets> betsOf(const Json& map) {
    if (map.is_array() && map.empty()) return Bets{};
    if (!map.is_object()) return std::nullopt;
    Bets bets;
    for (const auto& [area, amount] : map.items()) {
        const Money money = numberOf(amount, -1);
        if (money < 0) return std::nullopt;
        bets[area] = money;
    }
    return bets;
}

Json listOf(const Json& list) { return list.is_array() ? list : Json::array(); }

Kind kindOf(Money win, Money refund) {
    if (win > 0) return refund > 0 ? both : Kind::win;
    return refund > 0 ? Kind::refund : nothing;
}

}  // namespace

Opening decodeInit(const Json& reply) {
    const Json& game = field(reply, "game");
    Opening opening;
    for (const Json& stake : listOf(field(game, "stakes"))) opening.stakes.push_back(numberOf(stake));
    opening.stake = numberOf(field(game, "dfstake"));
    opening.limits = betsOf(field(game, "maxbet_list")).value_or(Bets{});
    opening.rebet = betsOf(field(game, "rebet"));
    opening.history = listOf(field(game, "lastresult"));
    return opening;
}

std::optional<Outcome> decode(const WheelSpec&, const Json& reply) {
    const Json& game = field(reply, "game");
    const Json& result = field(game, "result");
    const Json& jackpot = field(reply, "jackpot");
    const Json& labels = field(result, "winlabel");
    const auto staked = betsOf(field(game, "betstakes")), pays = betsOf(field(result, "winchipstake_display"));
    const Money win = numberOf(field(result, "winamt"), -1), number = numberOf(field(result, "winnumber"), -1);
    const bool complete = jackpot.is_object() && labels.is_array() && staked && pays && win >= 0 && number >= 0;
    if (textOf(field(reply, "status")) != "ok" || !complete) return std::nullopt;

    Outcome outcome;
    outcome.win = win;
    outcome.staked = *staked;
    outcome.pays = *pays;
    outcome.refunds = betsOf(field(result, "refunds")).value_or(Bets{});
    if (const auto total = outcome.refunds.extract("total")) outcome.refund = total.mapped();
    outcome.kind = kindOf(outcome.win, outcome.refund);
    for (const Json& label : labels) outcome.winners.insert(textOf(label));
    outcome.kept = outcome.winners;
    for (const auto& [area, amount] : outcome.refunds) outcome.kept.insert(area);
    if (numberOf(field(jackpot, "awards")) == itemAward) outcome.prize = int(numberOf(field(jackpot, "amount")));
    outcome.result = result;
    outcome.history = listOf(field(game, "lastresult"));
    return outcome;
}

}  // namespace tables
