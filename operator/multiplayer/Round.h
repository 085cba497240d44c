// One hand of a game on the game server. It knows no line, no clock and no account: a `Table` asks it whose turn it is,
// hands it the players' moves, and books what it says at the end. Players count from 0, in the order of their seats.
#pragma once

#include "operator/Random.h"
#include "records/Money.h"
#include "records/multiplayer/Wire.h"
#include "rules/cards/Card.h"

#include <nlohmann/json.hpp>

#include <functional>
#include <memory>

namespace standin::multiplayer {
using Json = nlohmann::json;
namespace ask = ::multiplayer::ask;
namespace news = ::multiplayer::news;

struct Deal {
    struct Player {
        int seat;  // from 1, as in `seatindex`
        Money deposit;
        std::string user = {};  // empty: a robot
    };
    std::vector<Player> players;
    Money stake;
    Random random;
    Json memory = {};       // what the table's last hand left for this one, such as its winner or the button
    std::string deck = {};  // the names of what is dealt first, if a script says so

    int count() const { return int(players.size()); }
    int seatOf(int player) const { return players[std::size_t(player)].seat; }
    int playerAfter(int seat) const;  // the first player beyond that seat, around the table

    // Shuffles all that can be dealt, but puts what a script wants in front.
    std::vector<std::string> shuffled(std::vector<std::string> names);
    rules::Cards shuffledCards();
};

class Round {
public:
    static constexpr int watcher = -1;

    struct Turn {
        int number;                // differs from turn to turn, which tells that the time starts again
        std::vector<int> players;  // who may act; nobody: it is a pause
        double seconds = 20;       // after these the server plays for them, or ends the pause with `elapse`
        // Seconds in which clients still show what came before. They are added to the time of robots and people.
        double after = 0;
        bool secret = false;  // each player is told only whether he himself may act
        // The server waits the turn's whole time even for a player who has left: he may be back before it is up.
        bool waits = false;
    };
    struct Event {
        std::string name;
        Json data = Json::object();  // told to everybody at the table
    };
    using Incomes = std::vector<Money>;  // by player; they add up to 0, and a loss may exceed a deposit

    explicit Round(Deal deal) : deal(std::move(deal)) {}
    virtual ~Round() = default;

    virtual void begin() = 0;
    virtual Turn turn() const = 0;
    virtual void elapse() {}  // a turn's time is up, and nobody is left to act in it

    // What a player may do. Asked only about players whose turn it is.
    virtual Json legal(int player) const = 0;
    // `move` may be any JSON. False: it is refused, and nothing has changed.
    virtual bool act(int player, const Json& move) = 0;
    // The move that a robot would make. It depends on nothing but what the player sees.
    virtual Json robot(int player) const = 0;
    // The move for a player whose time is up. It stakes nothing that it needn't, and ends his turn; null: he needn't
    // act.
    virtual Json idle(int player) const = 0;

    // A request that only this game knows. It may come at any time, even when the hand is over.
    virtual void hear(int /*player*/, const std::string& /*request*/) {}

    virtual Json view(int player) const = 0;  // all that a player may see; hidden cards leave only through this
    virtual std::optional<Incomes> incomes() const = 0;  // nothing until the hand is over

    const Json& memory() const { return deal.memory; }
    std::vector<Event> takeEvents() { return std::exchange(events, {}); }

protected:
    void tell(std::string_view name, Json data = Json::object()) {
        events.push_back({std::string(name), std::move(data)});
    }

    Deal deal;

private:
    std::vector<Event> events;
};

// The rules of one game. Its file in games/ defines `Rules <its id>::rules()`.
struct Rules {
    std::function<std::unique_ptr<Round>(Deal)> deal;
    int least;                 // the fewest players; if there are more seats, robots leave one free
    bool choosesSeat = false;  // a newcomer only watches until he has bought a seat
    bool waitsForReady = false;
    double pause = 7;  // seconds from a settlement to the next deal
};

template <class Game>
std::unique_ptr<Round> roundOf(Deal deal) {
    return std::make_unique<Game>(std::move(deal));
}

const Rules* rulesOf(std::string_view game);  // null for a game without hands

// For reading moves, which may be any JSON, and for what players are told.
const Json& partOf(const Json& move, std::string_view key);  // null if it has no such member
// The cards that are named; nothing if one isn't held, or is named twice.
std::optional<rules::Cards> cardsAmong(const Json& names, rules::Cards held);
Json namesOf(const rules::Cards&);
}  // namespace standin::multiplayer
