// A table on the game server: who sits where with how much, whose turn it is until when, and what a hand pays.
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
    std::function<std::string(std::string_view game)> script;  // for the next hand: "win", "lose", "drop", "deck AS KH"
};

// Nobody pays more than he has: the winners bear that in proportion, odd units in the order of their seats.
Round::Incomes withinDeposits(Round::Incomes, const std::vector<Deal::Player>&);

class Table {
public:
    Table(const ::multiplayer::HostSpec&, int id, Money stake, std::uint64_t seed, const Post&);

    void join(LineId, const Guest&, Clock::Time now);  // in place of a line that he has here already
    void request(LineId, const std::string& event, const Json& data, Clock::Time now);
    void part(LineId, Clock::Time now);
    void advance(Clock::Time now);

    bool deserted() const { return people.empty(); }  // then all its accounts are empty
    int sitting() const;
    bool holds(std::string_view user) const;
    Money depositOf(std::string_view user) const;
    Json suggestion(std::string_view user) const;  // what a robot would do in his place now; null: it isn't his turn

private:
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
    struct Player {
        int seat;
        Person* person;  // null: the seat's robot
        std::optional<Clock::Time> actsAt{};
    };

    // ---- people and money (Table.cpp)
    Person* personOn(LineId);
    const Person* personAt(int seat) const;
    int playerOf(const Person&) const;  // in the running or the last hand; `Round::watcher`: he isn't in it
    bool plays(const Person& person) const { return running && playerOf(person) != Round::watcher; }
    int seatForNewcomer() const;
    std::string accountOf(const Person&) const;
    std::string robotAccount(int seat) const;  // of 0: the pot
    std::string accountOf(const Player&) const;
    bool funded(const Person&) const;
    void makeOffer(Person&, std::string_view event);
    void buy(Person&, const Json& data);
    void beReady(Person&);
    void remove(Person&, std::string_view event = {});
    void seatRobots();
    void dismissRobot(int seat);

    // ---- hands (TableHands.cpp)
    void beginIfDue();
    void begin();
    Deal dealFor(const std::string& script);
    bool hasTurn(int player) const;
    void act(Person&, const Json& data);
    void ask(const Person&, const Json& data);
    void playDue();
    void changed();
    void settle(const Round::Incomes&);

    // ---- what is told (TableViews.cpp)
    bool outside(const Person&) const;  // another plays the hand in his seat, and he hears nothing of it
    Json viewFor(const Person&) const;
    Json seatView(int seat) const;
    void tell(const Person&, std::string_view event, Json data = Json::object()) const;
    void tellAll(std::string_view event, const Json& data = Json::object()) const;
    void tellOfHand(const std::vector<Round::Event>&) const;

    const ::multiplayer::HostSpec& spec;
    const Rules& rules;
    const int id;
    const Money stake;
    const Post& post;
    Random random;
    Clock::Time now{};

    std::list<Person> people;
    std::vector<bool> robots;  // by seat; one plays on where a newcomer has got its seat
    int asked = 0;             // offers and turns so far: each has its own id

    std::unique_ptr<Round> round;  // stays in view until the next is dealt
    bool running = false;
    std::vector<Player> players;
    Round::Incomes incomes;
    Clock::Time nextDeal{};
    std::optional<Clock::Time> dropAt;
    struct {
        int id = 0;
        Round::Turn told{-1, {}};
        Clock::Time until{};
    } turn;
};

inline Clock::Time timeOf(double seconds) { return Clock::Time(std::int64_t(seconds * 1000)); }
}  // namespace standin::multiplayer
