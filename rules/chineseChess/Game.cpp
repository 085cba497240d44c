#include "rules/chineseChess/Game.h"

#include <algorithm>

namespace rules::chineseChess {

bool Game::play(Move move) {
    if (std::ranges::count(board().legalMoves(), move) == 0) return false;
    const Board next = board().after(move);
    if (board().at(move.to) != emptySquare) past.clear();
    past.push_back(next);
    return true;
}

bool Game::wouldRepeat(Move move) const { return std::ranges::count(past, board().after(move)) > 0; }

std::optional<Result> Game::result() const {
    if (board().legalMoves().empty())
        return Result{board().inCheck() ? Result::mate : Result::stalemate, other(board().next())};
    if (const auto draw = repeated()) return draw;
    if (std::ssize(past) > longestQuiet) return Result{Result::quiet, {}};
    return std::nullopt;
}

// A position that occurs for the third time ends the game. If only one side has given check with every move since the
// first time, this side loses; otherwise the game is drawn.
std::optional<Result> Game::repeated() const {
    if (std::ranges::count(past, board()) < 3) return std::nullopt;
    const auto since = std::ranges::find(past, board()) + 1;
    const auto alwaysChecked = [&](Side side) {
        return std::all_of(since, past.end(),
                           [side](const Board& board) { return board.next() != side || board.inCheck(); });
    };
    const bool red = alwaysChecked(Side::red), black = alwaysChecked(Side::black);
    if (red == black) return Result{Result::repetition, {}};
    return Result{Result::perpetualCheck, red ? Side::red : Side::black};
}

}  // namespace rules::chineseChess
