// A table on the game server, with its people, seats and deposits. Derived classes define what is played.
//
// After every change, each person is sent the event together with everything that this person may see. So players who
// come back need no earlier messages.
#pragma once

#include "operator/Clock.h"
#include "operator/Ledger.h"
#include "operator/multiplayer/Round.h"
#include "records/multiplayer/MultiplayerSpec.h"

#include <list>

namespace standin::multiplayer {
using ConnectionId = int;
inline constexpr ConnectionId noConnection = 0;

struct Guest {
    std::string user, name, account;  // `account` pays for buying in, and gets the rest back at the end
    int avatar = 0;
};

// Called at the end of a hand for each player who has left during it, with the rest of the deposit, if there is any.
using ReportReturn = std::function<void(std::string_view user, Money returned)>;

// The parts of the game server that tables use.
struct Services {
    Ledger& ledger;
    std::function<void(ConnectionId, std::string_view event, const Json& data)> send;
    std::function<void(ConnectionId)> close;
    // Returns the outcome that a test demands for the next hand, or for the next shot that hits: "win", "lose", "even",
    // "drop" or "deck AS KH".
    std::function<std::string(std::string_view game)> script;
    ReportReturn reportReturn{};
};

class Table {
public:
    struct Setup {
        const ::multiplayer::MultiplayerSpec& spec;
        int id;
        Money stake;
        std::uint64_t seed;
        const Services& services;
    };

    virtual ~Table() = default;

    // Players who are already at the table continue, and their earlier connection is closed.
    void join(ConnectionId, const Guest&, Clock::Time now);
    void request(ConnectionId, const std::string& event, const Json& data, Clock::Time now);
    void leave(ConnectionId, Clock::Time now);
    void advance(Clock::Time now);

    bool deserted() const { return people.empty(); }  // then all accounts of the table are empty
    int sitting() const;
    bool isInHand(std::string_view user) const;
    Money depositOf(std::string_view user) const;
    // The move that a robot would make now in the user's place, or null if there is none.
    virtual Json suggestion(std::string_view /*user*/) const { return {}; }

protected:
    static constexpr double offerSeconds = 30;

    struct Seating {
        int filled;                // robots join until this many seats are taken
        int leastDeposit;          // in stakes: players with less can't play
        bool choosesSeat = false;  // new players only watch until they have bought a seat
    };
    struct Offer {
        int id;
        Money least, most;
        std::optional<Clock::Time> until;  // then the player loses the seat; nothing: there is no time limit
    };
    struct Person {
        Guest guest;
        ConnectionId connection;
        int seat = 0;  // 0: the person only watches
        bool ready = false, automatic = false;
        std::optional<Offer> offer{};
    };

    Table(const Setup&, const Seating&);

    // ---- Defined by each kind of table

    // The data that a person who comes or comes back is sent in addition to the table.
    virtual Json welcome(Person&) = 0;
    virtual void handle(Person&, const std::string& event, const Json& data) = 0;
    virtual void play() = 0;  // called again and again, as time passes
    virtual void onLeave(const Person&) = 0;
    // Whether the person is in a hand, and so can neither leave nor buy in.
    virtual bool plays(const Person&) const { return false; }
    // Adds and removes robots: they make room for people, and leave a seat free if the game allows that.
    virtual void seatRobots();

    // ---- People and money (Table.cpp)
    Person* personOn(ConnectionId);
    const Person* personAt(int seat) const;
    std::string accountOf(const Person&) const;
    std::string seatAccount(int seat) const;  // the account of the robot on this seat; seat 0: the account of the pot
    bool funded(const Person&) const;
    void makeOffer(Person&, std::string_view event, double seconds = offerSeconds);
    void remove(Person&, std::string_view event = {});

    // ---- Messages to people (TableViews.cpp)
    virtual Json viewFor(const Person&) const;
    virtual Json seatView(int seat) const;                // null for an empty seat
    Json seatView(int seat, const Person* holder) const;  // `holder` is null for a robot
    void send(const Person&, std::string_view event, Json data = Json::object()) const;
    void sendAll(std::string_view event, const Json& data = Json::object()) const;

    const ::multiplayer::MultiplayerSpec& spec;
    const int id;
    const Money stake;
    const Services& services;
    const Seating seating;
    Random random;
    Clock::Time now{};

    std::list<Person> people;
    // By seat: whether a robot plays there. A robot plays its hand to the end even if somebody else has already got its
    // seat.
    std::vector<bool> robots;
    int lastId = 0;          // the number of offers and turns so far; gives each its id
    Clock::Time boughtAt{};  // when somebody last bought in

private:
    int seatForNewcomer() const;
    void buy(Person&, const Json& data);
    Money mostFor(const Person&) const;  // the most that the player can bring to the table now
    void dismissRobot(int seat);
};

inline Clock::Time timeOf(double seconds) { return Clock::Time(std::int64_t(seconds * 1000)); }
}  // namespace standin::multiplayer
