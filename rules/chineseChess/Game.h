// A game of Chinese chess, with its moves and its result.
#pragma once

#include "rules/chineseChess/Board.h"

#include <optional>

namespace rules::chineseChess {

inline constexpr int longestQuiet = 120;  // the game is drawn after this many moves in a row without a capture

struct Result {
    enum Reason { mate, stalemate, perpetualCheck, repetition, quiet } reason;
    std::optional<Side> winner;

    bool operator==(const Result&) const = default;
};

class Game {
public:
    explicit Game(const Board& start = {}) : past{start} {}

    const Board& board() const { return past.back(); }
    bool play(Move);  // false if the move isn't legal
    bool wouldRepeat(Move) const;
    std::optional<Result> result() const;

private:
    std::optional<Result> repeated() const;

    std::vector<Board> past;  // the positions since the last capture; earlier ones can't occur again
};

}  // namespace rules::chineseChess
