// What the player does with his chips while bets are open: choosing one, placing, taking back, CLEAR, REBET and DOUBLE.
// Keeps the areas, the bar and the header's balance in step with the bet book.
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
    struct Views {  // what shows the bets
        BetAreas& areas;
        AmountBox& stakeBox;
        chip_tray& tray;
        BottomBar& bar;
        game_header& header;
    };
    Betting(const TableSpec&, const Opening&, Views, Scope&);

    Signal<> changed;  // the bets have changed
    Signal<> tooDear;  // the balance doesn't cover a chip or a REBET

    const BetBook& book() const { return bets; }
    void reset(Money balance);       // no bets, chips or lights
    void enable(bool);               // switching it off ends a touch that is still on an area
    void drawn(const Bets& staked);  // what the server has accepted, and the next REBET repeats
    void clearBet();                 // takes back all chips that aren't confirmed

    // What the server says during a round.
    void balance(Money);
    void limit(const Bets& limits) { bets.limit(limits); }
    void offer(const std::optional<Bets>& rebet) { earlier = rebet; }
    void confirmed(const Bets&, Money balance);  // chips that aren't confirmed stay
    void accepted(const Bets&, Money balance);   // chips that weren't confirmed are among them now
    void others(const Bets&);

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
    Money currentStakeValue = 0;  // of the chosen chip
};

}  // namespace tables
