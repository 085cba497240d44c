#include "rules/chineseChess/search.h"

#include <algorithm>
#include <tuple>

namespace rules::chineseChess {

namespace {

constexpr int general = 100'000;

int worth(char piece, int square) {
    switch (kindOf(piece)) {
        case 'K':
            return general;
        case 'R':
            return 90;
        case 'C':
            return 45;
        case 'H':
            return 40;
        case 'A':
        case 'E':
            return 20;
        case 'P':
            // A soldier that has crossed the river counts double.
            return (square < squares / 2) == (sideOf(piece) == Side::red) ? 20 : 10;
    }
    return 0;
}

class Search {
public:
    Search(const Board& board, int positions) : board(board), positionsLeft(positions) {}

    bool exhausted() const { return positionsLeft < 0; }

    // The value of a position for the side that moves next. `material` is the value of its pieces minus those of the
    // other side. Series of captures are always followed to their end.
    int value(int depth, int material, int lowest, int highest) {
        if (--positionsLeft < 0) return 0;
        if (depth <= 0) lowest = std::max(lowest, material);
        if (lowest >= highest) return lowest;
        for (const Move move : ordered(depth <= 0)) {
            lowest = std::max(lowest, valueOf(move, depth, material, lowest, highest));
            if (lowest >= highest) break;
        }
        return lowest;
    }

    int valueOf(Move move, int depth, int material, int lowest, int highest) {
        const char piece = board.at(move.from), taken = board.at(move.to);
        if (kindOf(taken) == 'K') return general + depth;  // prefers taking the general as early as possible
        const int gain = worth(taken, move.to) + worth(piece, move.to) - worth(piece, move.from);
        board.make(move);
        const int found = -value(depth - 1, -(material + gain), -highest, -lowest);
        board.undo(move, taken);
        return found;
    }

private:
    // The moves, with the most valuable captures first.
    Moves ordered(bool onlyCaptures) const {
        Moves moves;
        board.addMoves(moves);
        const auto quiet =
            std::ranges::partition(moves, [this](Move move) { return board.at(move.to) != emptySquare; });
        std::sort(moves.begin(), quiet.begin(),
                  [this](Move a, Move b) { return worth(board.at(a.to), a.to) > worth(board.at(b.to), b.to); });
        if (onlyCaptures) moves.erase(quiet.begin(), moves.end());
        return moves;
    }

    Board board;
    int positionsLeft;
};

int materialOf(const Board& board) {
    int sum = 0;
    for (int square = 0; square < squares; ++square)
        if (const char piece = board.at(square); piece != emptySquare)
            sum += (sideOf(piece) == board.next() ? 1 : -1) * worth(piece, square);
    return sum;
}

// How many moves the next side's horses and chariots have. A good opening gives them room.
std::ptrdiff_t freedom(const Board& board) {
    return std::ranges::count_if(board.legalMoves(), [&](Move move) {
        const char kind = kindOf(board.at(move.from));
        return kind == 'H' || kind == 'R';
    });
}

// The moves to examine. Those that leave the side the most freedom, compared with the other side, come first. A move
// that repeats an earlier position is used only if there is no other.
Moves byPromise(const Game& game, unsigned seed) {
    std::vector<std::tuple<bool, std::ptrdiff_t, unsigned, Move>> ranked;
    for (const Move move : game.board().legalMoves()) {
        const Board next = game.board().after(move), passed(next.text(), other(next.next()));
        const unsigned liking = (seed + unsigned(move.from * squares + move.to)) * 2'654'435'761u;
        ranked.emplace_back(game.wouldRepeat(move), freedom(next) - freedom(passed), liking, move);
    }
    std::ranges::sort(ranked);
    Moves moves;
    for (const auto& [repeats, lost, liking, move] : ranked)
        if (!repeats || moves.empty()) moves.push_back(move);
    return moves;
}

}  // namespace

Move bestMove(const Game& game, int positions, unsigned seed) {
    Moves moves = byPromise(game, seed);
    Search search(game.board(), positions);
    const int material = materialOf(game.board());
    for (int depth = 1;; ++depth) {
        std::size_t best = 0;
        for (int highest = -2 * general, i = 0; i < std::ssize(moves); ++i) {
            const int value = search.valueOf(moves[std::size_t(i)], depth, material, highest, 2 * general);
            if (search.exhausted()) return moves.front();
            if (value > highest) highest = value, best = std::size_t(i);
        }
        std::rotate(moves.begin(), moves.begin() + std::ptrdiff_t(best), moves.begin() + std::ptrdiff_t(best) + 1);
    }
}

}  // namespace rules::chineseChess
