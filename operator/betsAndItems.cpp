/*
 * Checks bets, moves money between the players' accounts and the house, and makes the item part of
 * replies. `readBets` only checks; the caller takes the total with `takeBet` once nothing else can
 * refuse the request.
 */
#include "operator/betsAndItems.h"

namespace standin {
CheckedBets readBets(const Json& betstakes, const Bets& limits, const Context& context) {
    CheckedBets staked;
    for (const auto& [id, amount] : betstakes.items()) {
        const auto limit = limits.find(id);
        // The type is checked before the amounts are compared. Zero is accepted. One bad area
        // refuses the whole request.
        if (limit == limits.end() || !amount.is_number_integer() || amount < 0) return {.error = "invalid_betstake"};
        if (amount > limit->second) return {.error = "maxbet_exceeded"};
        staked.total += staked.bets[id] = amount;
    }
    // Checked on the total, as bets that are affordable one by one may not be so together.
    if (context.ledger.balance(context.account) < staked.total) return {.error = "insufficient_fund"};
    return staked;
}

void takeBet(Context& context, std::string_view game, Money amount) {
    context.move(context.account, "house", amount, "bet on " + std::string(game));
}

void payWin(Context& context, std::string_view game, Money amount) { payWin(context, game, amount, context.account); }

void payWin(Context& context, std::string_view game, Money amount, std::string_view account) {
    context.move("house", account, amount, "win on " + std::string(game));
}

Json itemOrNothing(Context& context, double share) { return itemOrNothing(context.outcome, context.random, share); }

Json itemOrNothing(std::string_view outcome, Random& random, double share) {
    // Chance decides only if no outcome is demanded. Any demand other than "item" rules the item
    // out.
    const bool item = outcome.empty() ? random.chance(share) : outcome == "item";
    if (!item) return noAward();
    return {{"awards", itemAwardKind}, {"amount", firstItem + random.below(lastItem - firstItem + 1)}};
}

Json noAward() { return {{"awards", 0}, {"amount", 0}}; }

Json mapOf(const Bets& bets) { return bets.empty() ? Json::array() : Json(bets); }
}  // namespace standin
