// Gaple. A move is {"card": "3_5", "type": "left" or "right"}. The server passes for players who can't move.
#include "operator/multiplayer/dominoes.h"
#include "rules/domino/gaple.h"

#include <algorithm>

namespace standin::multiplayer::p2p_gaple_multiplayer {
namespace domino = ::rules::domino;
using domino::Chain;

// A round alternates between turns of a player, ended by `act`, and turns without players, ended
// by `elapse`. Both call `goOn` to reach the next player, until `elapse` finds that the round has
// ended and sets `winners`, on which `incomes` and the open hands depend.
class Gaple : public Round {
public:
    using Round::Round;

private:
    using enum ::multiplayer::gaple::Next;

    void begin() override {
        hands = dealTiles(deal, 7);
        // The memory holds a seat, and 0 means that there is no earlier winner; then the leader is
        // drawn by lot.
        const int winner = deal.memory.value("winner", 0);
        leader = next = winner > 0 ? deal.playerAfter(winner - 1) : deal.random.below(deal.count());
        addEvent(news::deal, {{"bankerseat", deal.seatOf(leader)}});
    }

    const domino::Tiles& handOf(int player) const { return hands[std::size_t(player)]; }

    ::multiplayer::gaple::Next status() const {
        // The end is checked before the pass: if no hand fits the chain, everybody would otherwise
        // pass in turn forever.
        const auto fits = [this](const domino::Tiles& hand) { return chain.takesAnyOf(hand); };
        if (std::ranges::any_of(hands, &domino::Tiles::empty) || std::ranges::none_of(hands, fits)) return ends;
        return fits(handOf(next)) ? plays : passes;
    }

    Turn turn() const override {
        if (turns == 0) return {.number = turns, .players = {}, .seconds = 1.5};  // the clients show the deal
        if (status() != plays) return {.number = turns, .players = {}, .seconds = 1.2};
        return {.number = turns, .players = {next}, .showSeconds = 0.5};
    }

    void goOn() {
        // The first call only ends the deal, so the leader stays next. With leader 2, the first
        // turn is that of player 2 and the second that of player 3.
        if (turns++ > 0) next = (next + 1) % deal.count();
        addEvent(news::next, {{"game", {{"status", status()}}}, {"user", {{"seatindex", deal.seatOf(next)}}}});
    }

    void elapse() override {
        // What remains after this line is taken as the end of the round, so this must not be
        // called while a player still has a move to make.
        if (turns == 0 || status() == passes) return goOn();
        winners = domino::gapleWinners(hands);
        deal.memory["winner"] = deal.seatOf(winners.front());
    }

    Json legal(int player) const override {
        Json moves = Json::array();
        // A tile that fits both ends gives two moves, unless the ends are equal: then only the
        // right one is offered. With ends 3 and 5, the tile 3_5 can go on either side.
        for (const domino::Tile tile : handOf(player))
            for (const Chain::End end : {Chain::right, Chain::left})
                if (chain.fits(tile, end) && (end == Chain::right || chain.open(end) != chain.open(Chain::right)))
                    moves.push_back({{"card", nameOf(tile)}, {"type", end == Chain::left ? "left" : "right"}});
        return {{"operate", moves}};
    }

    bool act(int player, const Json& move) override {
        const Json moves = legal(player).at("operate");
        // The move must equal one of the legal moves as a whole, so one with additional fields is
        // refused. It also means that the tile's name below can be relied on.
        if (std::count(moves.begin(), moves.end(), move) == 0) return false;
        const domino::Tile tile = tileOf(move);
        chain.add(tile, move.at("type") == "left" ? Chain::left : Chain::right);
        std::erase(hands[std::size_t(player)], tile);
        laid.push_back(move);
        addEvent(news::play,
                 {{"seatindex", deal.seatOf(player)}, {"card", move.at("card")}, {"type", move.at("type")}});
        // Comes after the chain and the hand are updated, because `goOn` sends a status worked out
        // from both. Clients thus hear of the play before the next turn.
        goOn();
        return true;
    }

    // A robot lays doubles first, then the heaviest tile.
    Json robotMove(int player) const override {
        // Pairs are compared by their first part, so 1_1 with 2 pips goes before 5_6 with 11.
        // There must be a legal move, as `max` needs one.
        return std::ranges::max(legal(player).at("operate").get<std::vector<Json>>(), {}, [](const Json& move) {
            const domino::Tile tile = tileOf(move);
            return std::pair(tile.low == tile.high, tile.pips());
        });
    }

    Json view(int player) const override {
        Json players = Json::array();
        for (int each = 0; each < deal.count(); ++each) {
            Json& one = players.emplace_back(Json{{"seatindex", deal.seatOf(each)}, {"cardsnum", handOf(each).size()}});
            if (each == player || !winners.empty()) one["cards"] = namesOf(handOf(each));
        }
        return {{"bankerseat", deal.seatOf(leader)}, {"chain", laid}, {"players", players}};
    }

    std::optional<Incomes> incomes() const override {
        if (winners.empty()) return std::nullopt;
        Incomes all(hands.size(), -deal.stake);
        const Money count = std::ssize(winners), pot = (deal.count() - count) * deal.stake;
        // Winners share what the others pay, and the first ones get what can't be divided. With a
        // stake of 10 and three winners among four, the pot of 10 is split into 4, 3 and 3.
        for (Money odd = pot % count; const int winner : winners) all[std::size_t(winner)] = pot / count + (odd-- > 0);
        return all;
    }

    // Dereferences the result without a check, so it is only for moves that come from `legal` or
    // have been compared with it.
    static domino::Tile tileOf(const Json& move) { return *domino::tileNamed(move.at("card").get<std::string>()); }

    std::vector<domino::Tiles> hands;
    Chain chain;
    Json laid = Json::array();
    std::vector<int> winners;
    int leader = 0, next = 0, turns = 0;
};

Rules rules() { return {.deal = roundOf<Gaple>, .least = 4, .waitsForReady = true, .pause = 4}; }
}  // namespace standin::multiplayer::p2p_gaple_multiplayer
