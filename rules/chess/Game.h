// A game of Chinese chess: whose move it is, and when it is over.
#pragma once

#include "rules/chess/Board.h"

#include <optional>

namespace rules::chess {

inline constexpr int longestQuiet = 120;  // this many moves in a row without a capture are a draw

struct Result {
    enum Reason { mate, stalemate, checksForEver, repetition, quiet } reason;
    std::optional<Side> winner;

    bool operator==(const Result&) const = default;
};

class Game {
public:
    explicit Game(const Board& start = {}) : past{start} {}

    const Board& board() const { return past.back(); }
    bool play(Move);  // false: the move isn't legal
    bool wouldRepeat(Move) const;
    std::optional<Result> result() const;

private:
    std::optional<Result> repeated() const;

    std::vector<Board> past;  // the positions since the last capture: no earlier one can come again
};

}  // namespace rules::chess
