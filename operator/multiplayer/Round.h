// One hand of a game on the game server. It contains only the course of the game: its `Table` asks whose turn it is,
// passes on the players' moves, and books the result. Players are numbered from 0, in the order of their seats.
#pragma once

#include "operator/Random.h"
#include "records/Money.h"
#include "records/multiplayer/MessageNames.h"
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
        int seat;  // counted from 1, as in `seatindex`
        Money deposit;
        std::string user = {};  // empty for a robot
    };
    std::vector<Player> players;
    Money stake;
    Random random;
    Json memory = {};  // what this hand needs to know of the table's last one, such as its winner or the button
    std::string firstCards = {};  // the names of the cards or tiles that a test wants to be dealt first

    int count() const { return int(players.size()); }
    int seatOf(int player) const { return players[std::size_t(player)].seat; }
    int playerAfter(int seat) const;  // the next player around the table after this seat

    // Shuffles the names, but puts those of `firstCards` in front.
    std::vector<std::string> shuffled(std::vector<std::string> names);
    rules::Cards shuffledCards();
};

class Round {
public:
    static constexpr int watcher = -1;

    struct Turn {
        int number;                // a new number means a new turn, so the time starts again
        std::vector<int> players;  // the players who may act; if empty, this is a pause
        double seconds = 20;  // after this time, the server makes the missing moves, or ends the pause with `elapse`
        // The seconds for which clients still show the last event. They are added to the time for the turn.
        double showSeconds = 0;
        bool secret = false;  // each player is shown only whether it is their own turn
        // The server waits the whole time even for a player who has left, since the player may come back.
        bool waitsForAbsent = false;
    };
    struct Event {
        std::string name;
        Json data = Json::object();  // sent to everybody at the table
    };
    using Incomes = std::vector<Money>;  // by player; the sum is 0, and a loss may exceed the deposit

    explicit Round(Deal deal) : deal(std::move(deal)) {}
    virtual ~Round() = default;

    virtual void begin() = 0;
    virtual Turn turn() const = 0;
    // Called when the time is up and no player has to move: at the end of a pause, or of a turn in which `timeoutMove`
    // has no move for anybody.
    virtual void elapse() {}

    // The moves that a player may make. Called only for players whose turn it is.
    virtual Json legal(int player) const = 0;
    // `move` may be any JSON. Returns false if the move is refused; then nothing has changed.
    virtual bool act(int player, const Json& move) = 0;
    // The move that a robot would make. It may depend only on what the player sees.
    virtual Json robotMove(int player) const = 0;
    // The move for a player whose time is up: that of a robot, but it stakes no more than necessary. It ends the turn.
    // Null if no move is needed.
    virtual Json timeoutMove(int player) const { return robotMove(player); }
    // The same for a player who has missed an earlier turn, or has left.
    virtual Json absentMove(int player) const { return timeoutMove(player); }

    // Handles a request that only this game has. It may come at any time, even when the hand is over.
    virtual void handle(int /*player*/, const std::string& /*request*/) {}

    // Everything that this player may see, with his own cards. Events go to all players, so they must not contain
    // hidden cards.
    virtual Json view(int player) const = 0;
    virtual std::optional<Incomes> incomes() const = 0;  // the result, or nothing until the hand is over

    const Json& memory() const { return deal.memory; }
    std::vector<Event> takeEvents() { return std::exchange(events, {}); }

protected:
    void addEvent(std::string_view name, Json data = Json::object()) {
        events.push_back({std::string(name), std::move(data)});
    }

    Deal deal;

private:
    std::vector<Event> events;
};

// The rules of one game. The game's file in games/ defines `Rules <game's id>::rules()`.
struct Rules {
    std::function<std::unique_ptr<Round>(Deal)> deal;
    int least;                 // the fewest players; if the table has more seats than that, robots leave one free
    bool choosesSeat = false;  // new players only watch until they have bought a seat
    bool waitsForReady = false;
    double pause = 7;  // seconds from a settlement to the next deal
};

template <class Game>
std::unique_ptr<Round> roundOf(Deal deal) {
    return std::make_unique<Game>(std::move(deal));
}

const Rules* rulesOf(std::string_view game);  // null if the game has no hands

// Helpers for reading moves, which may be any JSON, and for messages to players.
const Json& partOf(const Json& move, std::string_view key);  // null if there is no such member
// The named cards. Returns nothing if one of them isn't in `held`, or is named twice.
std::optional<rules::Cards> cardsAmong(const Json& names, rules::Cards held);
Json namesOf(const rules::Cards&);
}  // namespace standin::multiplayer
