/*
 * Decides which bets the player may lay, and holds them. `place` and `doubleBets` count confirmed
 * bets against the limits, but change only the unconfirmed ones in `bets`. The balance isn't kept
 * here: the caller passes it as `left` with each request.
 */
#include "client/widget/casino/BetBook.h"

#include <algorithm>
#include <utility>

namespace tables {

BetBook::BetBook(std::vector<std::string> areas, Bets limits, Money minbet)
    : areas(std::move(areas)), limits(std::move(limits)), minbet(minbet) {}

void BetBook::reset() {
    clear();
    confirmed.clear();
    others.clear();
}

Taken BetBook::place(Name area, Money chip, Money left) {
    // The player must have the whole chip, even if the area's limit cuts the chip.
    if (left < std::max(chip, minbet)) return Taken::tooDear;
    // With `reserveTimes` 2, 1000 left and no bets yet, a chip of 300 passes (700 >= 600), and one
    // of 400 doesn't (600 < 800).
    if (left - chip < reserveTimes * (total() + chip)) return Taken::tooDear;
    if (!bets) bets.emplace();
    // This entry of 0 stays even if the area proves to be full below, so `bets` has a value from
    // here on.
    Money& stake = bets->try_emplace(std::string(area), 0).first->second;
    const Money room = amountOn(limits, area) - on(area);
    if (room <= 0 || (room < chip && room < leastRest)) return Taken::full;
    stake += std::min(chip, room);
    return Taken::yes;
}

void BetBook::takeBack(Name area) {
    if (!bets) return;
    if (const auto bet = bets->find(area); bet != bets->end()) bets->erase(bet);
}

void BetBook::increase(Name area, Money by) { (bets ? *bets : bets.emplace())[std::string(area)] += by; }

bool BetBook::repeat(const Bets& earlier, Money left) {
    bets.emplace();
    bool reserved = true;
    for (const auto& area : areas) {
        const auto bet = earlier.find(area);
        if (bet == earlier.end()) continue;
        // This check is stricter than the one in `place`: the bets repeated so far count twice.
        if (reserveTimes > 0 && left - unconfirmed() < (reserveTimes + 1) * (total() + bet->second)) reserved = false;
        bets->insert(*bet);
    }
    // Without a reserve the loop compares nothing with the balance, so the plain sum is checked
    // here.
    if (reserved && left >= unconfirmed()) return true;
    clear();
    return false;
}

bool BetBook::doubleBets(Money left) {
    // A sum above 0 also proves that `bets` has a value, which the loop dereferences.
    if (unconfirmed() == 0 || left < unconfirmed()) return false;
    // With a limit of 120 and 30 confirmed, a stake of 60 becomes 90, not 120. The bound of 0
    // keeps a stake from turning negative if the confirmed bets exceed the limit.
    for (auto& [area, stake] : *bets)
        stake = std::max<Money>(0, std::min(2 * stake, amountOn(limits, area) - amountOn(confirmed, area)));
    return true;
}

Money BetBook::on(Name area) const { return amountOn(confirmed, area) + (bets ? amountOn(*bets, area) : 0); }
Money BetBook::total() const { return sumOf(confirmed) + unconfirmed(); }
Money BetBook::unconfirmed() const { return bets ? sumOf(*bets) : 0; }

}  // namespace tables
