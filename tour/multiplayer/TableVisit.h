// A visit to a table of hands: one won and one lost, a time-out and a broken line. A game's file in games/ says how its
// player moves, in a subclass that `<its id>_tour::visit` plays.
#pragma once

#include "tour/multiplayer/TableGuest.h"

namespace multiplayer {

class TableVisit : public TableGuest {
public:
    using TableGuest::TableGuest;

protected:
    virtual void move(const Json& move) = 0;  // with his fingers, as the stand-in's robot would in his place
    virtual void judge() = 0;                 // before each move: he sees what the server has told
    virtual void judgeOthersMove() {}         // for games that show the same while he waits
    virtual void judgeSeats();                // after all that the server tells: who sits where, with what, and acts
    virtual void judgeIncomes();              // whoever has won or lost sees how much
    virtual std::string stakeWords() const;   // that stand at the table
    virtual void judgeFlights() const;        // of what has just been told
    virtual void judgeEnd() {}                // of a hand, before it is settled
    virtual void judgeResult() {}             // while he reads what he has won or lost
    void mustSeeAllCards();                   // none lies under that
    virtual void beReady();                   // called again and again between hands
    virtual void timeOut();

    void playGame() override;
    void nextHand();                            // until he has been dealt one
    Money playHand(const std::string& script);  // his income
    bool playing() const { return atTable() && flagOf(field(table(), "playing")); }

private:
    void joinIn() override { nextHand(); }
    void breakAndRejoin();
    void follow();  // every tick
    void judgeSpoils() const;
    void judgeClock(const Json& seatindex) const;

    int moves = 0;
    Json followed;
    int ticksShown = 0;
};

}  // namespace multiplayer
