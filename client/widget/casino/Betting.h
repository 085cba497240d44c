// Handles the player's chips while bets are open: choosing, placing and taking back, and the buttons CLEAR, REBET and
// DOUBLE. Keeps the areas, the bar and the header's balance in step with the bet book.
#pragma once

#include "client/widget/casino/BetAreas.h"
#include "client/widget/casino/BetBook.h"
#include "client/widget/casino/BottomBar.h"
#include "client/widget/casino/chip_tray.h"
#include "client/widget/casino/Outcome.h"

class game_header;

namespace tables {

class Betting {
public:
    struct Views {  // the parts of the screen that show the bets
        BetAreas& areas;
        AmountBox& stakeBox;
        chip_tray& tray;
        BottomBar& bar;
        game_header& header;
    };
    Betting(const TableSpec&, const Opening&, Views, Scope&);

    Signal<> changed;
    Signal<> tooDear;  // the balance doesn't cover a chip or a REBET

    const BetBook& book() const { return bets; }
    void reset(Money balance);              // removes bets, chips and lights
    void enable(bool);                      // false: also ends a touch that is still on an area
    void rememberBets(const Bets& staked);  // the bets that the server has accepted, which the next REBET repeats
    void clearBet();                        // removes all unconfirmed chips

    // These take what the server has sent during a round.
    void setBalance(Money);
    void setLimits(const Bets& limits) { bets.setLimits(limits); }
    void setRebet(const std::optional<Bets>& rebet) { earlier = rebet; }
    void showConfirmed(const Bets&, Money balance);  // unconfirmed chips stay
    void showAccepted(const Bets&, Money balance);   // includes the chips that weren't confirmed before
    void showOthers(const Bets&);

private:
    void placeChip(BetArea&);
    void takeChips(BetArea&);
    void rebetChip();
    void doubleBet();
    void showChips();
    void changeChip(const ChipShown&);
    void showBets();
    void soundChip() const;

    const TableSpec& spec;
    const Views views;
    BetBook bets;
    std::optional<Bets> earlier;
    Money currentStakeValue = 0;  // the value of the chosen chip
};

}  // namespace tables
