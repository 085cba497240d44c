// Lets the player choose, place and take back chips while bets are open, and handles the buttons CLEAR, REBET and
// DOUBLE. It updates the areas, the bar and the balance in the header.
#pragma once

#include "client/replies.h"
#include "client/widget/casino/BetAreas.h"
#include "client/widget/casino/BetBook.h"
#include "client/widget/casino/BottomBar.h"
#include "client/widget/casino/chip_tray.h"
#include "client/widget/casino/DrawResult.h"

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
    Betting(const TableSpec&, const Stakes&, const Setup&, Views, Scope&);

    Signal<> changed;
    Signal<> tooDear;  // sent when the balance is too small for a chip or for REBET

    const BetBook& book() const { return bets; }
    void reset();  // removes bets, chips and lights
    // Called after each change. Buttons that would do nothing stay grey. False: also ends a touch on an area.
    void enable(bool);
    void rest();  // the fields stay as dark as lost ones until `enable(true)`
    // Stores the bets that the server has accepted, which the next REBET repeats.
    void rememberBets(const Bets& staked);
    void clearBet();  // removes all unconfirmed chips

    // These functions take data that the server sends during a round.
    void setLimits(const Bets& limits) { bets.setLimits(limits); }
    void setRebet(const std::optional<Bets>& rebet) { earlier = rebet; }
    void showConfirmed(const Bets&);  // shows the accepted bets; chips that aren't confirmed yet stay
    void showAccepted(const Bets&);   // shows the accepted bets, which now include all chips
    void showOthers(const Bets&);

private:
    void placeChip(BetArea&);
    void takeChips(BetArea&);
    void rebetChip();
    void doubleBet();
    void showChips();
    void changeChip(const ChipShown&);
    void showBets();
    void playChipSound() const;

    const TableSpec& spec;
    const Views views;
    BetBook bets;
    std::optional<Bets> earlier;
    Money currentStakeValue = 0;  // the value of the chosen chip
};

}  // namespace tables
