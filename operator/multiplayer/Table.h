// A table on the game server: who sits where with how much. What is played there is up to the classes that derive from
// it.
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
    std::string user, name, account;  // `account` buys in, and gets the rest back
    int avatar = 0;
};

// What a table uses of the game server.
struct Post {
    Ledger& ledger;
    std::function<void(LineId, std::string_view event, const Json& data)> send;
    std::function<void(LineId)> close;
    // What a script wants of the next hand, or of a shot that hits: "win", "lose", "even", "drop", "deck AS KH".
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

    // A player who is here already goes on, and his earlier line is closed.
    void join(LineId, const Guest&, Clock::Time now);
    void request(LineId, const std::string& event, const Json& data, Clock::Time now);
    void part(LineId, Clock::Time now);
    void advance(Clock::Time now);

    bool deserted() const { return people.empty(); }  // no person is here, and all accounts of the table are empty
    int sitting() const;
    bool holds(std::string_view user) const;  // whether the user is in a hand
    Money depositOf(std::string_view user) const;
    // What a robot would do now in the user's place; null: nothing.
    virtual Json suggestion(std::string_view /*user*/) const { return {}; }

protected:
    static constexpr double offerSeconds = 30;

    struct Seating {
        int filled;                // robots come until this many seats are taken
        int least;                 // in stakes: whoever has less can't play
        bool choosesSeat = false;  // a newcomer only watches until he has bought a seat
    };
    struct Offer {
        int id;
        Money least, most;
        std::optional<Clock::Time> until;  // after that he loses his seat; nothing: he may take his time
    };
    struct Person {
        Guest guest;
        LineId line;
        int seat = 0;  // 0: he only watches
        bool ready = false, automatic = false;
        std::optional<Offer> offer{};
    };

    Table(const Site&, const Seating&);

    // ---- What each kind of table decides

    // For a person who comes, or comes back: what he is told besides the table.
    virtual Json greet(Person&) = 0;
    virtual void hear(Person&, const std::string& event, const Json& data) = 0;
    virtual void play() = 0;                 // is called again and again, as time passes
    virtual void parted(const Person&) = 0;  // the person has left
    // Whether the person is in a hand, so that he can neither leave nor buy.
    virtual bool plays(const Person&) const { return false; }
    // Robots make way for people, and leave a seat free where the game allows that.
    virtual void seatRobots();

    // ---- People and money (Table.cpp)
    Person* personOn(LineId);
    const Person* personAt(int seat) const;
    std::string accountOf(const Person&) const;
    std::string robotAccount(int seat) const;  // seat 0: the account of the pot
    bool funded(const Person&) const;
    void makeOffer(Person&, std::string_view event, double seconds = offerSeconds);
    void remove(Person&, std::string_view event = {});

    // ---- What is told (TableViews.cpp)
    virtual Json viewFor(const Person&) const;
    virtual Json seatView(int seat) const;                // null for an empty seat
    Json seatView(int seat, const Person* holder) const;  // `holder` is null for a robot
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
    // Which seats a robot plays. A robot plays its hand to the end even if a newcomer has already got its seat.
    std::vector<bool> robots;
    int asked = 0;           // the number of offers and turns so far, which gives each of them its own id
    Clock::Time boughtAt{};  // when somebody bought in last

private:
    int seatForNewcomer() const;
    void buy(Person&, const Json& data);
    void dismissRobot(int seat);
};

inline Clock::Time timeOf(double seconds) { return Clock::Time(std::int64_t(seconds * 1000)); }
}  // namespace standin::multiplayer
