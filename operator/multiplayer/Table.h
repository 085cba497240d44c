// A table on the game server: who sits where with how much. What is played there is up to its kind.
//
// After every change each person is sent the event and all that he may know, so whoever comes back needs nothing else.
#pragma once

#include "operator/Clock.h"
#include "operator/Ledger.h"
#include "operator/multiplayer/Round.h"
#include "records/multiplayer/HostSpec.h"

#include <list>

namespace standin::multiplayer {
using LineId = int;
inline constexpr LineId noLine = 0;

struct Guest {
    std::string user, name, account;  // the account that buys in, and gets the rest back
    int avatar = 0;
};

// What a table has of the server.
struct Post {
    Ledger& ledger;
    std::function<void(LineId, std::string_view event, const Json& data)> send;
    std::function<void(LineId)> close;
    // For the next hand, or hit: "win", "lose", "even", "drop", "deck AS KH".
    std::function<std::string(std::string_view game)> script;
};

class Table {
public:
    struct Site {
        const ::multiplayer::HostSpec& spec;
        int id;
        Money stake;
        std::uint64_t seed;
        const Post& post;
    };

    virtual ~Table() = default;

    void join(LineId, const Guest&, Clock::Time now);  // in place of a line that he has here already
    void request(LineId, const std::string& event, const Json& data, Clock::Time now);
    void part(LineId, Clock::Time now);
    void advance(Clock::Time now);

    bool deserted() const { return people.empty(); }  // then all its accounts are empty
    int sitting() const;
    bool holds(std::string_view user) const;  // until a hand has ended
    Money depositOf(std::string_view user) const;
    virtual Json suggestion(std::string_view /*user*/) const { return {}; }  // null: there is nothing for him to do

protected:
    static constexpr double offerSeconds = 30;

    struct Seating {
        int filled;                // robots come until so many seats are
        int least;                 // stakes that a player must have
        bool choosesSeat = false;  // a newcomer watches until he has bought into one
    };
    struct Offer {
        int id;
        Money least, most;
        std::optional<Clock::Time> until;  // then he loses his seat
    };
    struct Person {
        Guest guest;
        LineId line;
        int seat = 0;  // 0: he watches
        bool ready = false, automatic = false;
        std::optional<Offer> offer{};
    };

    Table(const Site&, const Seating&);

    // ---- what its kind decides
    virtual Json greet(Person&) = 0;  // whoever comes, or comes back; what he is told besides the table
    virtual void hear(Person&, const std::string& event, const Json& data) = 0;
    virtual void play() = 0;                                   // time has passed
    virtual void parted(const Person&) = 0;                    // he isn't here any more
    virtual bool plays(const Person&) const { return false; }  // he can't go yet, nor buy
    virtual void seatRobots();  // they make way for people, and leave a seat free where the game allows

    // ---- people and money (Table.cpp)
    Person* personOn(LineId);
    const Person* personAt(int seat) const;
    std::string accountOf(const Person&) const;
    std::string robotAccount(int seat) const;  // of 0: the pot
    bool funded(const Person&) const;
    void makeOffer(Person&, std::string_view event, double seconds = offerSeconds);
    void remove(Person&, std::string_view event = {});

    // ---- what is told (TableViews.cpp)
    virtual Json viewFor(const Person&) const;
    virtual Json seatView(int seat) const;                // null for an empty one
    Json seatView(int seat, const Person* holder) const;  // null: a robot
    void tell(const Person&, std::string_view event, Json data = Json::object()) const;
    void tellAll(std::string_view event, const Json& data = Json::object()) const;

    const ::multiplayer::HostSpec& spec;
    const int id;
    const Money stake;
    const Post& post;
    const Seating seating;
    Random random;
    Clock::Time now{};

    std::list<Person> people;
    std::vector<bool> robots;  // by seat; one plays on where a newcomer has got its seat
    int asked = 0;             // offers and turns so far: each has its own id
    Clock::Time boughtAt{};    // the last time that somebody did

private:
    int seatForNewcomer() const;
    void buy(Person&, const Json& data);
    void dismissRobot(int seat);
};

inline Clock::Time timeOf(double seconds) { return Clock::Time(std::int64_t(seconds * 1000)); }
}  // namespace standin::multiplayer
