// The bets of one player on one table: what he may place, what it costs, what he repeats. No display, no requests.
#pragma once

#include "records/tables/TableSpec.h"

#include <optional>

namespace tables {

enum class Taken { yes, full, tooDear };

class BetBook {
public:
    BetBook() = default;
    BetBook(std::vector<std::string> areas, Bets limits, Money minbet = 0);  // `minbet`: the balance that a bet needs

    // What the next draw carries. Absent, empty and entries of 0 all differ: only an absent one can't be drawn.
    std::optional<Bets> bets;

    Bets confirmed, others;  // at a shared table: what the server holds of this player, and of all others
    Money leastRest = 0;     // the least that a limit may leave of a chip

    int reserve = 0;  // how many times the stakes must stay on the balance, for what the round may still cost

    void open(Money balance);                    // begins anew, without bets of any kind
    void setBalance(Money to) { balance = to; }  // the server's balance, which lacks the confirmed bets already
    void limit(Bets to) { limits = std::move(to); }
    Taken place(Name area, Money chip);                // a chip above the area's limit is cut to fit
    Taken place(Name area, Money chip, Money latest);  // `latest`: the balance now, since he may have topped up
    void takeBack(Name area);                          // all that lies on it and isn't confirmed
    void raise(Name area, Money by);                   // in a round: the server has taken it already
    void clear() { bets.reset(); }
    bool repeat(const Bets& earlier);  // whatever the limits; false: it was too dear, nothing lies there now
    bool doubleUp();                   // what isn't confirmed, as far as the limits allow; false: it stays as it is

    // Confirmed bets included.
    Money on(Name area) const;
    Money total() const;

    Money unconfirmed() const;
    Money balanceLeft() const { return balance - unconfirmed(); }  // of the balance, what isn't staked

private:
    std::vector<std::string> areas;
    Bets limits;
    Money minbet = 0, balance = 0;
};

}  // namespace tables
