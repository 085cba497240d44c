#include "client/widget/casino/BetBook.h"

#include <algorithm>
#include <utility>

namespace tables {

BetBook::BetBook(std::vector<std::string> areas, Bets limits, Money minbet)
    : areas(std::move(areas)), limits(std::move(limits)), minbet(minbet) {}

void BetBook::open(Money newBalance) {
    balance = newBalance;
    clear();
}

Taken BetBook::place(Text area, Money chip) {
    // The whole chip has to be covered, also where the limit cuts it.
    if (shown() < std::max(chip, minbet)) return Taken::tooDear;
    if (shown() - chip < reserve * (total() + chip)) return Taken::tooDear;
    if (!bets) bets.emplace();
    Money& stake = bets->try_emplace(std::string(area), 0).first->second;
    const auto limit = limits.find(area);
    if (limit == limits.end() || stake >= limit->second) return Taken::full;
    stake += std::min(chip, limit->second - stake);
    return Taken::yes;
}

void BetBook::take(Text area) {
    if (!bets) return;
    if (const auto bet = bets->find(area); bet != bets->end()) bets->erase(bet);
}

void BetBook::raise(Text area, Money by) { (bets ? *bets : bets.emplace())[std::string(area)] += by; }

bool BetBook::repeat(const Bets& earlier) {
    bets.emplace();
    bool reserved = true;
    for (const auto& area : areas) {
        const auto bet = earlier.find(area);
        if (bet == earlier.end()) continue;
        // Stricter than chip by chip: the areas before this one are off the balance already.
        if (reserve > 0 && shown() < (reserve + 1) * (total() + bet->second)) reserved = false;
        bets->insert(*bet);
    }
    if (reserved && shown() >= 0) return true;
    clear();
    return false;
}

Money BetBook::on(Text area) const {
    if (!bets) return 0;
    const auto bet = bets->find(area);
    return bet == bets->end() ? 0 : bet->second;
}

Money BetBook::total() const {
    Money sum = 0;
    if (bets)
        for (const auto& [area, amount] : *bets) sum += amount;
    return sum;
}

}  // namespace tables
