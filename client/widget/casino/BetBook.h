// The bets of one player on one table: what he may bet, what the bets cost, and what REBET repeats. It displays nothing
// and sends no requests.
#pragma once

#include "records/tables/TableSpec.h"

#include <optional>

namespace tables {

enum class Taken { yes, full, tooDear };

class BetBook {
public:
    BetBook() = default;
    BetBook(std::vector<std::string> areas, Bets limits, Money minbet = 0);  // `minbet`: the balance that a bet needs

    // The bets that the next draw will send. Without a value, the player can't press SPIN; with an empty map or bets of
    // 0, he can.
    std::optional<Bets> bets;

    Bets confirmed, others;  // at a shared table: the accepted bets of this player, and of all others
    Money leastRest = 0;     // if a limit cuts a chip, the least that must be left of the chip's value

    int reserve = 0;  // how many times the total of the bets must stay on the balance, for later bets in the same round

    void reset(Money balance);                   // removes all bets
    void setBalance(Money to) { balance = to; }  // the server's balance, which already lacks the confirmed bets
    void setLimits(Bets to) { limits = std::move(to); }
    Taken place(Name area, Money chip);  // if the chip exceeds the area's limit, only a part of it is placed
    Taken place(Name area, Money chip, Money latest);  // `latest`: the balance now, since the player may have topped up
    void takeBack(Name area);                          // removes the area's unconfirmed bet
    void increase(Name area, Money by);  // adds to a bet during a round, when the server has taken the money already
    void clear() { bets.reset(); }
    bool repeat(const Bets& earlier);  // ignores the limits; false: too expensive, and no bets are left
    bool doubleUp();  // doubles the unconfirmed bets, up to the limits; false: the bets stay as they are

    // These include confirmed bets.
    Money on(Name area) const;
    Money total() const;

    Money unconfirmed() const;
    Money balanceLeft() const { return balance - unconfirmed(); }  // the balance without the unconfirmed bets

private:
    std::vector<std::string> areas;
    Bets limits;
    Money minbet = 0, balance = 0;
};

}  // namespace tables
