// A table with seats and turns. It shows the seats, the clock, the buttons and the settlement; each game draws the
// middle of the table.
#pragma once

#include "client/screens/multiplayer/ServerTable.h"
#include "client/widget/casino/OnlookerFigure.h"
#include "client/widget/multiplayer/SeatRing.h"

namespace multiplayer {

class PlainTable : public ServerTable {
public:
    explicit PlainTable(const MultiplayerSpec&);

protected:
    // Every event clears `middle` and `bar`, and then these functions fill them. Nodes that must outlast an event
    // belong in `kept`.
    virtual void show(const Event&) = 0;  // shows the match, if there is one
    virtual void offer() = 0;             // puts the buttons for a move, at each event until the player moves
    virtual void showWaiting();           // called while the player is in no hand and sees no result
    virtual void putOnEmptyTable(Node& /*into*/) {}  // puts a picture on the empty table
    virtual int firstSeat() const;                   // the seat that is shown at the lower edge: the player's own
    virtual void showSettlement();
    virtual void showPayment();  // shows coins that fly to the winner
    void clearSettlement();
    // Sets the mood of the figure that watches the table, until the next event of a hand.
    void setMood(tables::Onlooker::Mood);
    // Puts a dialog that lists all incomes, with a button to go on.
    void putIncomes(Node& into, std::string_view onward, Fn goOn);

    struct Choice {
        Hue hue{};
        std::string label;
        Fn chosen;  // empty: the player can't choose this now, so its place in the row stays empty
    };
    // Puts buttons in a row around `barMiddle`, and returns them; null for an empty place. Games pass all their choices
    // each time, in the same order, so that each keeps its place: players tap by heart. If the buttons are the same as
    // before, the old ones stay, with all else in `choiceBar`, so that no event takes a button from under a finger.
    std::vector<Button*> putChoices(std::vector<Choice>, double widest = 170);
    void makeMove(Json);  // sends a move, once in each turn, and removes the buttons

    virtual void offerReturn();  // puts a button with which the player takes over his hand again from the server
    void putPot(std::optional<Money>, Spot);
    virtual std::string stakeText() const;

    Node &beneath, &middle, &kept;
    SeatRing& seats;
    Node &bar, &choiceBar;

    Spot barMiddle;  // the middle of the buttons
    // The middle of the button with which an absent player returns, if it isn't `barMiddle`. He may tap once too often,
    // so no button may come there that costs money.
    std::optional<Spot> returnAt;
    Spot infoAt{204, 39};
    Spot ownIncomeAt{centre()};  // where the player's result covers nothing of interest
    double secondsBeforeSettlement = 2;
    double incomeBelowSeat = -50;    // how far below the middle of a seat its income is shown; negative: above it
    Spot topIncomeOffset = {0, 50};  // the same for a seat at the upper edge

    void showEvent(const Event&) override;
    void ownEventArrived(const Event&) override;  // removes the button of `offerReturn` once it has worked

private:
    Spot choicesAt() const;
    void withdrawChoices();
    void showMissedIncome(const Event&);
    void showOwnResult(Money income);
    int winner() const;
    void shineOnWinner();
    void celebrate(Spot, double scale);

    Node& lights;  // above the background, below everything else
    Node& settlement;
    tables::OnlookerFigure* companion = nullptr;
    std::vector<Choice> choices;
    std::vector<Button*> buttons;  // one for each choice, null for an empty place
    bool choicesOffered = false;   // the event that is shown has offered `choices`
    int announcedTurn = 0;
    Money missedIncome = 0;            // from hands that have ended since the server plays for the player
    std::optional<int> lastMovedTurn;  // the last turn in which the player has moved, unless the move was refused
};

}  // namespace multiplayer
