/*
 * Keeps the state of one hand of no-limit betting and settles it. A street starts with openStreet;
 * then toAct names the player, options gives the limits, and fold, call or raiseTo makes the move,
 * until toAct returns nothing. Players are known by their index, which never changes. The totals
 * outlive the streets, and incomes divides the pots from them alone.
 */
#include "rules/betting/Betting.h"

#include <algorithm>
#include <set>

namespace rules {

Betting::Betting(const std::vector<Chips>& stacks) {
    for (const Chips stack : stacks) all.push_back({stack});
}

void Betting::post(int number, Chips chips) {
    Player& player = all[std::size_t(number)];
    chips = std::min(chips, player.stack);
    // A blind doesn't count as an action, so its player still gets a turn.
    player.stack -= chips, player.bet += chips, player.total += chips;
}

void Betting::openStreet(int first, Chips least) {
    // Antes posted earlier leave `bet` here but stay in `total`, so they count for the pot and not
    // towards a call.
    for (Player& player : all) player.bet = 0, player.actedAt.reset();
    next = first;
    lastRaise = least;
}

Betting::Chips Betting::highest() const { return std::ranges::max(all, {}, &Player::bet).bet; }

int Betting::inHand() const { return int(std::ranges::count(all, false, &Player::folded)); }

Betting::Chips Betting::pot() const {
    Chips sum = 0;
    for (const Player& player : all) sum += player.total;
    return sum;
}

// ---- turns

std::optional<int> Betting::toAct() const {
    const auto able = [](const Player& player) { return !player.folded && player.stack > 0; };
    // A lone player with chips left has nobody to bet against, and is asked only if a call is
    // still owed.
    const bool contested = std::ranges::count_if(all, able) > 1;
    for (std::size_t step = 0; step < all.size() && inHand() > 1; ++step) {
        const std::size_t number = (std::size_t(next) + step) % all.size();
        if (const Player& player = all[number];
            able(player) && (player.bet < highest() || (!player.actedAt && contested)))
            return int(number);
    }
    return std::nullopt;
}

// An all-in may raise by less than the least raise. Then players who have already acted can't raise again.
Betting::Options Betting::options() const {
    // The street must not be over, as toAct would then hold no value.
    const Player& player = all[std::size_t(*toAct())];
    const Chips most = player.bet + player.stack;
    const bool answered = std::ranges::any_of(all, [&](const Player& other) {
        return &other != &player && !other.folded && other.bet + other.stack > highest();
    });
    // After a bet of 100 and an all-in of 150, the first player has acted at 100. The 50 more is
    // below the last raise of 100, so only a call or fold remains.
    const bool raises = answered && most > highest() && (!player.actedAt || highest() - *player.actedAt >= lastRaise);
    return {std::min(highest(), most) - player.bet, raises ? std::min(most, highest() + lastRaise) : 0,
            raises ? most : 0};
}

void Betting::acted() {
    // Callers must first set `next` to the player who moves and post the chips, so that a raiser's
    // own raise is included.
    all[std::size_t(next)].actedAt = highest();
    next = (next + 1) % int(all.size());
}

void Betting::fold() {
    all[std::size_t(next = *toAct())].folded = true;
    acted();
}

void Betting::call() {
    const Chips owed = options().call;
    post(next = *toAct(), owed);
    acted();
}

bool Betting::raiseTo(Chips bet) {
    const Options may = options();
    // Without the test for 0, a bet of 0 would pass both limits when no raise is possible.
    if (may.mostRaise == 0 || bet < may.leastRaise || bet > may.mostRaise) return false;
    next = *toAct();
    // Measured before the post changes the highest bet. A short all-in doesn't lower the least
    // raise.
    lastRaise = std::max(lastRaise, bet - highest());
    post(next, bet - all[std::size_t(next)].bet);
    acted();
    return true;
}

// ---- the end

std::vector<Betting::Chips> Betting::incomes(const std::vector<int>& strengths, int oddFrom) const {
    std::vector<Chips> incomes;
    std::set<Chips> levels;
    for (const Player& player : all) {
        incomes.push_back(-player.total);
        if (!player.folded) levels.insert(player.total);
    }
    // Each level is the total of someone still in the hand, so every pot has a winner. With totals
    // 50, 100 and 100, the pots are 150 and 100.
    for (Chips below = 0; const Chips level : levels) {
        Chips pot = 0;
        std::vector<std::size_t> winners;
        for (std::size_t step = 0; step < all.size(); ++step) {
            const std::size_t number = (std::size_t(oddFrom) + step) % all.size();
            const Player& player = all[number];
            pot += std::clamp(player.total, below, level) - below;
            // A folded player may have paid more than anyone still in; that excess goes back.
            if (level == *levels.rbegin()) incomes[number] += std::max<Chips>(0, player.total - level);
            if (player.folded || player.total < level) continue;
            if (!winners.empty() && strengths[number] > strengths[winners.front()]) winners.clear();
            if (winners.empty() || strengths[number] == strengths[winners.front()]) winners.push_back(number);
        }
        // A pot of 100 for three winners gives 34, 33 and 33, in order from `oddFrom`.
        for (Chips odd = pot % std::ssize(winners); const std::size_t winner : winners)
            incomes[winner] += pot / std::ssize(winners) + (odd-- > 0);
        below = level;
    }
    return incomes;
}

}  // namespace rules
