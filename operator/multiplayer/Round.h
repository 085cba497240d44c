// One hand of a game on the game server. It knows no line, no clock and no account: a `Table` asks it whose turn it is,
// hands it their moves, and books what it says at the end. Players count from 0, in the order of their seats.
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
        int seat;  // from 1: `seatindex`
        Money deposit;
        std::string user = {};  // empty: a robot
    };
    std::vector<Player> players;
    Money stake;
    Random random;
    Json memory = {};       // what the table's last hand left: its winner, the button
    std::string deck = {};  // scripted: the names of what is dealt first

    int count() const { return int(players.size()); }
    int seatOf(int player) const { return players[std::size_t(player)].seat; }
    int playerAfter(int seat) const;  // the first beyond it, around the table

    // All of them, those of `deck` in front.
    std::vector<std::string> shuffled(std::vector<std::string> names);
    rules::Cards shuffledCards();
};

class Round {
public:
    static constexpr int watcher = -1;

    struct Turn {
        int number;                // another number is another turn, with its time anew
        std::vector<int> players;  // who may act; nobody: a pause
        double seconds = 20;       // then the server plays for them, or the pause `elapses`
        double after = 0;          // robots wait so much longer, for what the clients are still showing
        bool secret = false;       // each is told only whether he himself may act
        bool waits = false;        // all that time also for one who has left: he may be back before it is up
    };
    struct Event {
        std::string name;
        Json data = Json::object();  // for all to hear
    };
    using Incomes = std::vector<Money>;  // player by player; they add up to 0, and may exceed a deposit

    explicit Round(Deal deal) : deal(std::move(deal)) {}
    virtual ~Round() = default;

    virtual void begin() = 0;
    virtual Turn turn() const = 0;
    virtual void elapse() {}  // a turn's time is up, and nobody is left to act in it

    // Only of players whose turn it is.
    virtual Json legal(int player) const = 0;
    virtual bool act(int player, const Json& move) = 0;  // false: refused, and nothing has changed. It may be any JSON.
    virtual Json robot(int player) const = 0;            // by nothing but his view, and always the same for that
    virtual Json idle(int player) const = 0;  // stakes nothing that it needn't, and ends his turn; null: he needn't act

    virtual void hear(int /*player*/, const std::string& /*request*/) {}  // the game's own: at any time, also when over

    virtual Json view(int player) const = 0;             // hidden cards leave only through this
    virtual std::optional<Incomes> incomes() const = 0;  // once it is over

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

// A game. Its file in games/ defines `Rules <its id>::rules()`.
struct Rules {
    std::function<std::unique_ptr<Round>(Deal)> deal;
    int least;                 // players; if that is fewer than its seats, robots leave one free
    bool choosesSeat = false;  // a newcomer watches until he has bought into one
    bool waitsForReady = false;
    double pause = 7;  // seconds from a settlement to the next deal
};

template <class Game>
std::unique_ptr<Round> roundOf(Deal deal) {
    return std::make_unique<Game>(std::move(deal));
}

const Rules* rulesOf(std::string_view game);  // null for any other

// For moves, which may be anything, and for views.
const Json& partOf(const Json& move, std::string_view key);                    // null if it has none
std::optional<rules::Cards> cardsAmong(const Json& names, rules::Cards held);  // each held, and named once
Json namesOf(const rules::Cards&);
}  // namespace standin::multiplayer
