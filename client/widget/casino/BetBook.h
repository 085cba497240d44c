// Keeps the bets of one player on one table, and decides whether the player can place, repeat or double bets. It
// displays nothing and sends no requests.
#pragma once

#include "records/tables/TableSpec.h"

#include <optional>

namespace tables {

enum class Taken { yes, full, tooDear };

class BetBook {
public:
    BetBook() = default;
    BetBook(std::vector<std::string> areas, Bets limits, Money minbet = 0);  // `minbet`: the balance that a bet needs

    // The bets that the next draw will send. Without a value, the player can't start the draw. With an empty map, or if
    // all bets are 0, the player can only if `sendsEmptyBets` is set.
    std::optional<Bets> bets;
    bool sendsEmptyBets = true;

    // At a shared table: the player's bets that the server has accepted, and the bets of all others.
    Bets confirmed, others;
    Money leastRest = 0;  // if an area's limit cuts a chip, the least part of its value that may be placed

    // For games with later bets in the same round: the balance must keep this many times the total bet.
    int reserveTimes = 0;

    void reset();  // removes all bets
    void setLimits(Bets to) { limits = std::move(to); }

    // In these functions, `left` is what the player has besides the bets that lie here.
    Taken place(Name area, Money chip, Money left);  // if the chip exceeds the area's limit, places only a part of it
    bool doubleBets(Money left);  // doubles the unconfirmed bets, up to the limits; false: the bets stay as they are
    // Places these bets on an empty table, even above the limits; false: they cost too much, and no bets are left.
    bool repeat(const Bets& earlier, Money left);

    void takeBack(Name area);            // removes the area's unconfirmed bet
    void increase(Name area, Money by);  // adds to a bet during a round; the server has taken the money already
    void clear() { bets.reset(); }

    // These sums include confirmed bets.
    Money on(Name area) const;
    Money total() const;

    Money unconfirmed() const;
    bool canSend() const { return bets && (sendsEmptyBets || unconfirmed() > 0); }

private:
    std::vector<std::string> areas;
    Bets limits;
    Money minbet = 0;
};

}  // namespace tables
