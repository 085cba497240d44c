// A table at which all players share one round, which runs on the clock. The table takes the bets, and has each round
// drawn and paid once. Its `Dealer` knows the game.
//
// No thread runs it: round and phase follow from the time, and each call to the house first catches up with that.
#pragma once

#include "operator/kit.h"
#include "operator/lobby.h"

#include <functional>
#include <memory>
#include <set>

namespace standin {
struct Draw {
    std::function<Money(const Bets&)> pays;                         // all that comes back of the bets, stakes included
    std::function<Json(const Bets& own, const Bets& others)> tell;  // the game's own members of a result's `game`
};

class Dealer {
public:
    virtual ~Dealer() = default;

    virtual std::vector<std::string> areas() const = 0;
    virtual Json opening(const Table&) const = 0;  // the game's own members of an init's `game`

    // `outcome` is what a script wants; the bets are those of the player who asked for it. What can't be is left to
    // chance.
    virtual Draw draw(const std::string& outcome, const Bets&, Random&) = 0;

    // For a game whose bets don't travel as one map from area to amount.
    virtual Json onWire(const Bets& bets) const { return mapOf(bets); }
    virtual Json offWire(const Json& betstakes) const { return betstakes; }
};

using MakeDealer = std::function<std::unique_ptr<Dealer>(Random&)>;

// Adds the actions "init", "betting", "placebet" and "result", each followed by `suffix`, for this game alone. Where
// `opening` gives the game another `id`, results are asked for under that one.
void addShared(Module&, std::string_view module, std::string_view suffix, std::string_view game, MakeDealer,
               std::string_view idOfResults = {});

class SharedTable {
public:
    // Times from the start of a round: no more bets, the draw, the next round.
    static constexpr std::chrono::seconds closesAt{20}, drawnAt{23}, roundLength{60};
    static Clock::Time intoRound(int tableid, Clock::Time now);  // each table begins its rounds at another time

    SharedTable(std::string_view game, const Table&, const MakeDealer&, Context&);

    void catchUp(Context&);  // draws and pays what is due, also to those who have left
    // Whether the player still waits for what his bets win: until he is told, or the next round is drawn.
    bool holds(const std::string& user) const;

    Json init(Player&, const Json& fields, Context&);
    Json betting(Player&, const Json& fields, Context&);
    Json placebet(Player&, const Json& fields, Context&);
    Json result(Player&, const Json& fields, Context&);

private:
    struct Stake {
        Bets bets;
        std::string account;  // that has paid the bets, and gets the win
    };
    struct MadeUpBet {
        Clock::Time at;
        std::string area;
        Money amount;
    };
    struct Round {
        std::map<std::string, Stake> stakes;  // by user
        std::vector<MadeUpBet> crowd;
        std::string outcome, scriptedBy;
        std::optional<Draw> drawn;
        std::map<std::string, Json> jackpots;  // by user
        std::set<std::string> toldTo;
    };

    Clock::Time startOf(Money number) const;
    Money numberAt(Clock::Time) const;
    Round& roundNumbered(Money number);
    // The number of the round that the request names, if the table still knows it.
    std::optional<Money> numberIn(const Json& fields) const;
    std::vector<Money> chips() const;

    void drawRound(Round&, Context&);
    Bets betsOf(const Round&, const Player&) const;
    Bets othersOf(const Round&, const Player&, Clock::Time now) const;
    Json betsTold(const Round&, const Player&, Clock::Time now) const;

    const std::string game;
    const Table table;
    Random random;  // the table's own, so that no draw depends on what players asked before it
    const std::unique_ptr<Dealer> dealer;
    Money undrawn;                         // the number of the round that is drawn next
    std::map<Money, Round> rounds;         // only the latest, by number
    std::map<std::string, Bets> lastBets;  // by user
};

struct SharedTables : std::map<std::pair<std::string, int>, SharedTable> {  // by game and table id
    bool hold(const std::string& user) const;
};
}  // namespace standin
