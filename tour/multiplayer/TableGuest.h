// A player at a table on the game server. The player lets the time to buy in pass, comes again when somebody else has
// taken the first seat, buys in, plays and leaves. Then the player logs out in the middle of a game, and is sent away
// for lack of money.
#pragma once

#include "client/screens/multiplayer/ServerTable.h"
#include "tour/Visit.h"

namespace multiplayer {

const Json& entryOf(const Json& list, int seatindex);  // the entry of this seat; null if there is none
Names namesIn(const Json& list);
Names cardsIn(const Json& list);  // the pictures of these cards
// Whether the hand at this table can still cost the player something, or bring him something.
bool hasStake(const Json& table);

class TableGuest {
public:
    explicit TableGuest(Visit& visit) : visit(visit), world(visit.world) {}
    virtual ~TableGuest() = default;

    void play();

protected:
    static constexpr double longestHand = 3600;

    virtual void playGame() = 0;
    virtual void joinIn() = 0;  // plays until the player is in the middle of the game
    virtual void sitDown();     // buys in
    virtual void judgeRules() {}

    void enter();
    void seatAnother(const Json& tableid, const Json& stake);
    void leave();
    // The lobby must say what has returned from a hand that the player has left.
    void hearOfReturn(Money returned);
    void cutConnection();  // breaks the connection to the table, and closes the message about it

    bool atTable() const { return world.find<ServerTable>(); }
    const Json& table() const;
    void press(const std::string& label);
    bool tryToPress(const std::string& label);
    Button* buttonOf(const std::string& label) const;  // null: no such button is within reach
    void tapAt(Point);
    Node* find(std::string_view picture, const Where& = {}) const;
    bool shows(std::string_view picture, const Where& place = {}) const { return find(picture, place); }
    bool showsIncome(Money income, const Where&) const;  // in green for a win, in red for a loss
    bool showsColoured(const std::string& words, Money income, const Where&) const;  // in the colour of the income

    // These limit a search to things that belong to a seat. A thing is `at` a seat if it is nearer to the seat's plate
    // than to any other plate. It is `before` a seat if it lies in that direction, as seen from the middle of the
    // table. Labels of buttons never count.
    Where at(const Json& seatindex) const;
    Where before(const Json& seatindex) const;
    // Whether the node lies on the seat's plate, or just beside it.
    virtual bool liesAtPlate(const Json& seatindex, const Node&) const;
    // The seat whose plate stands at the first place that the game's record lists. Usually this is the player's own
    // seat.
    virtual int firstSeat() const;
    // The index, in the record, of the place where the seat's plate stands.
    std::size_t placeOf(const Json& seatindex) const;
    int count(std::string_view picture, const Where& = {}) const;
    // The pictures must lie together, with the middle one at this place.
    void mustLie(const Names& pictures, const Where& place, const std::string& whose) const;

    const MultiplayerSpec& spec() const;
    Money balance() const;
    void script(const std::string& outcome);

    Visit& visit;
    World& world;

private:
    using Distance = std::function<double(Spot plate, Point thing)>;
    Where nearest(const Json& seatindex, const Distance&) const;

    void goToTable();
    Json missOffer();
    void sentAway();
    void logOut();
    Money waitUntilPaid();

    bool satDown = false;
};

}  // namespace multiplayer
