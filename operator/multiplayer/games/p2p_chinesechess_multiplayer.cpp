// Chinese chess. A move is {"from": a square, "to": another} or {"quit": "resigned"}. If a player's time is up, the
// server makes the move {"quit": "late"}. The pieces are sent as one text, square by square.
#include "operator/multiplayer/Round.h"
#include "rules/chineseChess/search.h"

namespace standin::multiplayer::p2p_chinesechess_multiplayer {
namespace chineseChess = ::rules::chineseChess;
using chineseChess::Side;

// `game` knows only sides and squares; `red` ties the sides to the players. The round is over as
// soon as `end` isn't null, whether through a move or a `quit`, and `winner` stays empty after a
// draw.
class ChineseChess : public Round {
public:
    using Round::Round;

private:
    static constexpr double dealSeconds = 1.5, moveSeconds = 60;
    static constexpr int positions = 5000;  // how many positions a robot examines for a move

    void begin() override {
        // The memory holds the seat of the last red player, and 0 stands for none. Without one,
        // red is drawn by lot; otherwise `playerAfter` picks it from that seat.
        const int before = deal.memory.value("red", 0);
        red = before > 0 ? deal.playerAfter(before) : deal.random.below(deal.count());
        deal.memory["red"] = deal.seatOf(red);
        // Drawn once and passed to every search of a robot in this round.
        taste = unsigned(deal.random.below(1 << 30));
        addEvent(news::deal);
    }

    // `1 - red` is the other player only because there are exactly two, numbered 0 and 1.
    int playerOf(Side side) const { return side == Side::red ? red : 1 - red; }
    int next() const { return playerOf(game.board().next()); }

    Turn turn() const override {
        return {.number = moves,
                .players = {next()},
                .seconds = moveSeconds,
                .showSeconds = moves == 0 ? dealSeconds : 0,
                .waitsForAbsent = true};
    }

    Json legal(int) const override {
        Json all = Json::array();
        for (const chineseChess::Move move : game.board().legalMoves()) all.push_back(jsonOf(move));
        return {{"moves", all}};
    }

    bool act(int player, const Json& move) override {
        const Json &from = partOf(move, "from"), &to = partOf(move, "to"), &quit = partOf(move, "quit");
        // Quitting is handled before the squares, which such a move doesn't have. It leaves the
        // board and the number of moves as they are.
        if (quit == "resigned" || quit == "late") {
            winner = 1 - player;
            end = quit;
            return true;
        }
        // `play` comes last because it changes the game: by then both squares are known to be
        // integers. If it refuses the move, nothing here has changed.
        if (!from.is_number_integer() || !to.is_number_integer() || !game.play({from, to})) return false;
        last = jsonOf({from, to});
        ++moves;
        addEvent(news::move);
        if (const auto result = game.result()) {
            // Indexed by the reason of the result, so the order of these texts must match the
            // values of that reason in the rules.
            static constexpr const char* reasons[] = {"mate", "stalemate", "checks", "repetition", "quiet"};
            end = reasons[result->reason];
            if (result->winner) winner = playerOf(*result->winner);
        }
        return true;
    }

    Json robotMove(int) const override { return jsonOf(chineseChess::bestMove(game, positions, taste)); }
    Json timeoutMove(int) const override { return {{"quit", "late"}}; }

    Json view(int) const override {
        Json players = Json::array();
        for (int player = 0; player < deal.count(); ++player)
            players.push_back({{"seatindex", deal.seatOf(player)}, {"side", player == red ? "red" : "black"}});
        return {
            {"pieces", game.board().text()}, {"players", players}, {"last", last}, {"check", checked()}, {"end", end}};
    }

    // The board's text has one character for each square, so the position of the letter found is
    // the number of the square. The general in question belongs to the side to move.
    Json checked() const {  // the square of a general in check
        const auto& board = game.board();
        return board.inCheck() ? Json(board.text().find(board.next() == Side::red ? 'K' : 'k')) : Json();
    }

    std::optional<Incomes> incomes() const override {
        if (end.is_null()) return std::nullopt;
        Incomes all(2);
        // Both get the stake, then the loser's is negated: with a stake of 10 and winner 1, {10,
        // 10} becomes {-10, 10}. After a draw both stay at 0.
        if (winner) all = {deal.stake, deal.stake}, all[std::size_t(1 - *winner)] *= -1;
        return all;
    }

    static Json jsonOf(chineseChess::Move move) { return {{"from", move.from}, {"to", move.to}}; }

    chineseChess::Game game;
    Json last, end;  // the last move, and why the game is over
    std::optional<int> winner;
    int red = 0, moves = 0;
    unsigned taste = 0;
};

Rules rules() { return {.deal = roundOf<ChineseChess>, .least = 2}; }
}  // namespace standin::multiplayer::p2p_chinesechess_multiplayer
