// A visit to a table on the game server: buying in, hands won and lost, a time-out, a broken line, being sent away, and
// logging out in mid-hand. A game's file in games/ says how its player moves, in a subclass that `<its id>_tour::visit`
// plays.
#pragma once

#include "client/screens/multiplayer/ServerTable.h"
#include "tour/Visit.h"

namespace multiplayer {

class TableVisit {
public:
    explicit TableVisit(Visit& visit) : visit(visit), world(visit.world) {}
    virtual ~TableVisit() = default;

    void play();

protected:
    virtual void move(const Json& move) = 0;  // with his fingers, as the stand-in's robot would in his place
    virtual void judge() = 0;                 // before each move: he sees what the server has told
    virtual void sitDown();                   // until he has bought in
    virtual void beReady();                   // called again and again between hands
    virtual void timeOut();

    bool atTable() const { return world.find<ServerTable>(); }
    const Json& table() const;
    void press(const std::string& label);
    bool tryToPress(const std::string& label);
    void tapAt(Point);
    bool shows(std::string_view picture) const;

    Visit& visit;
    World& world;

private:
    void enter();
    void nextHand();
    Money playHand(const std::string& script);  // his income
    void breakAndRejoin();
    void leave();
    void missOffer();
    void sentAway();
    void logOut();
    void waitUntilPaid();

    bool playing() const { return atTable() && flagOf(field(table(), "playing")); }
    Money balance() const;
    void script(const std::string& outcome);

    int moves = 0;
};

}  // namespace multiplayer
