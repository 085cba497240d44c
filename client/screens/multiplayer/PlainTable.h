// A table of seats and turns. It shows the seats, the clock, the buttons and the settlement; a game draws the middle.
#pragma once

#include "client/screens/multiplayer/ServerTable.h"
#include "client/widget/casino/Watcher.h"
#include "client/widget/multiplayer/SeatRing.h"

namespace multiplayer {

class PlainTable : public ServerTable {
public:
    explicit PlainTable(const HostSpec&);

protected:
    // These are called after every event, with `middle` and `bar` empty. What must outlast an event stands in `kept`.
    virtual void show(const Event&) = 0;    // the match, if there is one
    virtual void offer() = 0;               // in the player's turn, until he has moved
    virtual void showWaiting();             // while no hand runs
    virtual void invite(Node& /*into*/) {}  // a picture on a table on which nothing lies
    virtual int firstSeat() const;          // the seat that lies below: the player's own
    virtual void showSettlement();
    virtual void pay();  // coins fly to the winner
    void clearSettlement();
    void feel(tables::Onlooker::Mood);                             // the mood of the companion, until the next event
    void putSpoils(Node& into, std::string_view onward, Fn goOn);  // a dialog of all incomes, for a game that waits

    struct Choice {
        Hue hue;
        std::string label;
        Fn chosen;
    };
    // Buttons in a row around `barMiddle`. Those still offered stay, so that no event takes one from under a finger,
    // and with them whatever else stands in `choiceBar`.
    std::vector<Button*> putChoices(std::vector<Choice>, double widest = 170);
    void move(Json);  // acts, once in each turn, and takes the buttons away

    virtual void offerReturn();  // while the server plays for the player's seat
    void putPot(std::optional<Money>, Spot);
    virtual std::string stakeWords() const;

    Node &beneath, &middle, &kept;
    SeatRing& seats;
    Node &bar, &choiceBar;

    Spot barMiddle, infoAt{204, 39};
    Spot ownIncomeAt{centre()};  // where nothing lies that the player wants to see at the end
    double secondsBeforeBoard = 2;
    double incomesAt = -50;       // how far below a seat's middle its income stands; below 0: above it
    Spot topIncomesAt = {0, 50};  // where the income stands from the middle of a seat without room above

    void heard(const Event&) override;
    void answered(const Event&) override;  // takes old choices away once the player plays for himself again

private:
    void withdrawChoices();
    int winner() const;
    void shineOnWinner();
    void celebrate(Spot, double scale);

    Node& lights;  // over the scenery, beneath all that is played with
    Node& board;
    tables::Watcher* companion = nullptr;
    std::vector<Choice> choices;
    std::vector<Button*> buttons;  // one for each choice
    bool offered = false;          // the choices belong to the event that is shown
    int calledTurn = 0;
    std::optional<int> movedIn;  // the turn in which the player has moved, unless that was refused
};

}  // namespace multiplayer
