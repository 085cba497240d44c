// A position of Chinese chess. Squares are counted row by row from the upper left, as the red player sees the board.
// Pieces are letters, capitals for red: K is the general, A an advisor, E an elephant, H a horse, R a chariot, C a
// cannon and P a soldier.
#pragma once

#include <array>
#include <compare>
#include <string_view>
#include <vector>

namespace rules::chineseChess {

enum class Side { red, black };
constexpr Side other(Side side) { return side == Side::red ? Side::black : Side::red; }

inline constexpr int files = 9, ranks = 10, squares = files * ranks;

inline constexpr char emptySquare = '.';
constexpr Side sideOf(char piece) { return piece < 'a' ? Side::red : Side::black; }  // the square must not be empty
constexpr char kindOf(char piece) { return char(piece & ~0x20); }

struct Move {
    int from, to;

    auto operator<=>(const Move&) const = default;
};
using Moves = std::vector<Move>;

class Board {
public:
    Board();  // the opening position
    Board(std::string_view pieces, Side next);

    Side next() const { return next_; }
    char at(int square) const { return pieces[std::size_t(square)]; }
    std::string_view text() const { return {pieces.data(), pieces.size()}; }
    bool operator==(const Board&) const = default;

    Moves legalMoves() const;
    bool inCheck() const { return threatened(next_); }
    Board after(Move) const;

    // Adds all moves, even those after which the own general can be taken. This makes a search faster.
    void addMoves(Moves& into) const;
    char make(Move);  // returns the piece that was taken, or `emptySquare`
    void undo(Move, char taken);

private:
    bool threatened(Side general) const;

    std::array<char, squares> pieces;
    Side next_;
};

}  // namespace rules::chineseChess
