// The bets of one player on one table: what he may place, what it costs, what he repeats. No display, no requests.
#pragma once

#include "records/tables/TableSpec.h"

#include <optional>

namespace tables {

enum class Taken { yes, full, tooDear };

class BetBook {
public:
    BetBook() = default;
    BetBook(std::vector<std::string> areas, Bets limits, Money minbet = 0);  // the least balance that may bet

    // What the next draw carries. Absent, empty and entries of 0 all differ: only an absent one can't be drawn.
    std::optional<Bets> bets;

    int reserve = 0;  // so many times the stakes must stay on the balance, for what the round may still cost

    void open(Money balance);            // without bets
    Taken place(Text area, Money chip);  // cut to what the area still holds
    void take(Text area);                // all that lies on it
    void raise(Text area, Money by);     // in a round: the server has taken it already
    void clear() { bets.reset(); }
    bool repeat(const Bets& earlier);  // whatever the limits; false: it was too dear, nothing lies there now

    Money on(Text area) const;
    Money total() const;
    Money shown() const { return balance - total(); }  // of the balance, what isn't staked

private:
    std::vector<std::string> areas;
    Bets limits;
    Money minbet = 0, balance = 0;
};

}  // namespace tables
