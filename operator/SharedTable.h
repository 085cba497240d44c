// A table at which all players share one round, which runs by the clock. The table takes the bets, and has each round
// drawn and paid once. Its `Dealer` knows the rules of the game.
//
// The table has no thread: it calculates the round and its phase from the time. Before each call, the `House` draws and
// pays the rounds that are due.
#pragma once

#include "operator/betsAndItems.h"
#include "operator/lobby.h"

#include <cstdint>
#include <functional>
#include <memory>
#include <set>

namespace standin {
struct Draw {
    // The amount paid back for these bets, including stakes.
    std::function<Money(const Bets&)> pays;
    // The game's own members of `game` in the reply to "result".
    std::function<Json(const Bets& own, const Bets& others)> describe;
};

class Dealer {
public:
    virtual ~Dealer() = default;

    virtual std::vector<std::string> areas() const = 0;
    virtual Json opening(const TableLimits&) const = 0;  // the game's own members of `game` in the reply to "init"

    // `outcome` is the one that a test demands. The bets are those of the player for whom it is demanded. The draw is
    // random if this outcome is impossible.
    virtual Draw draw(const std::string& outcome, const Bets&, Random&) = 0;

    // Overridden by games whose requests and replies don't contain the bets as one map from area to amount.
    virtual Json onWire(const Bets& bets) const { return mapOf(bets); }
    virtual Json offWire(const Json& betstakes) const { return betstakes; }
};

using MakeDealer = std::function<std::unique_ptr<Dealer>(Random&)>;

// Adds the actions "init", "betting", "placebet" and "result", each followed by `suffix`, only for this game. If
// `opening` returns another `id` for the game, clients request results with that id: `idOfResults`.
void addShared(Module&, std::string_view module, std::string_view suffix, std::string_view game, MakeDealer,
               std::string_view idOfResults = {});

class SharedTable {
public:
    // Times from the start of a round: when bets close, when the draw takes place, and when the next round starts.
    static constexpr std::chrono::seconds closesAt{20}, drawnAt{23}, roundLength{60};
    // How long the round has lasted; each table starts its rounds at another time.
    static Clock::Time intoRound(int tableid, Clock::Time now);

    SharedTable(std::string_view game, const TableLimits&, const MakeDealer&, Context&);

    void catchUp(Context&);  // draws and pays the rounds that are due, also for players who have left
    // Whether the player has placed bets and hasn't got their result yet. After a further draw, this no longer counts.
    bool awaitsResult(const std::string& user) const;

    Json init(Player&, const Json& fields, Context&);
    Json betting(Player&, const Json& fields, Context&);
    Json placebet(Player&, const Json& fields, Context&);
    Json result(Player&, const Json& fields, Context&);

private:
    struct Stake {
        Bets bets;
        std::string account;  // has paid the bets, and gets the win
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
        std::set<std::string> resultSeenBy;
    };

    Clock::Time startOf(std::int64_t number) const;
    std::int64_t numberAt(Clock::Time) const;
    Round& roundNumbered(std::int64_t number);
    // The number of the round in the request, if the table still remembers that round.
    std::optional<std::int64_t> numberIn(const Json& fields) const;
    std::vector<Money> chips() const;

    void drawRound(Round&, Context&);
    Bets betsOf(const Round&, const Player&) const;
    Bets othersOf(const Round&, const Player&, Clock::Time now) const;
    Json betsShown(const Round&, const Player&, Clock::Time now) const;

    const std::string game;
    const TableLimits table;
    Random random;  // the table has its own random numbers, so that draws don't depend on earlier requests
    const std::unique_ptr<Dealer> dealer;
    std::int64_t undrawn;                  // the number of the round that is drawn next
    std::map<std::int64_t, Round> rounds;  // only the latest rounds, by number
    std::map<std::string, Bets> lastBets;  // by user
};

struct SharedTables : std::map<std::pair<std::string, int>, SharedTable> {  // by game and table id
    bool awaitsResult(const std::string& user) const;
};
}  // namespace standin
