/*
 * Holds a position and finds its moves. `legalMoves` first collects what each piece of the next
 * side can reach, through a `Mover` for each piece, and then drops the moves after which that
 * side's general could be taken. `threatened` answers this by looking outwards from the general
 * instead of listing the other side's moves. Both work with rows and files, which may leave the
 * board during a step, and turn them into square numbers only for places that exist.
 */
#include "rules/chineseChess/Board.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace rules::chineseChess {

namespace {

constexpr std::string_view opening =
    "rheakaehr"
    "........."
    ".c.....c."
    "p.p.p.p.p"
    "........."
    "........."
    "P.P.P.P.P"
    ".C.....C."
    "........."
    "RHEAKAEHR";

struct Step {
    int down, across;

    Step operator*(int times) const { return {down * times, across * times}; }
};
constexpr Step straight[] = {{-1, 0}, {0, -1}, {0, 1}, {1, 0}}, diagonal[] = {{-1, -1}, {-1, 1}, {1, -1}, {1, 1}};

constexpr int forwards(Side side) { return side == Side::red ? -1 : 1; }

// A place may lie outside the board, so `exists` has to be checked before `square` is used as an
// index. Square 64 is row 7, file 1, because 64 = 7 * 9 + 1.
struct Place {
    int row, file;

    explicit Place(int square) : row(square / files), file(square % files) {}
    Place(int row, int file) : row(row), file(file) {}
    Place operator+(Step by) const { return {row + by.down, file + by.across}; }

    bool exists() const { return row >= 0 && row < ranks && file >= 0 && file < files; }
    int square() const { return row * files + file; }
    bool homeOf(Side side) const { return exists() && (row >= ranks / 2) == (side == Side::red); }
    bool palaceOf(Side side) const {
        return exists() && std::abs(file - 4) <= 1 && (side == Side::red ? row >= 7 : row <= 2);
    }
};

// Lists the moves of one piece on a board.
class Mover {
public:
    Mover(const Board& board, int square, Moves& moves)
        : board(board), from(square), side(board.next()), moves(moves) {}

    void add() const {
        switch (kindOf(board.at(from.square()))) {
            case 'K':
                return addGeneral();
            case 'A':
                return addAdvisor();
            case 'E':
                return addElephant();
            case 'H':
                return addHorse();
            case 'R':
                return addSlides(false);
            case 'C':
                return addSlides(true);
            case 'P':
                return addSoldier();
        }
    }

private:
    bool isFree(Place place) const { return place.exists() && board.at(place.square()) == emptySquare; }
    void goTo(Place place) const { moves.push_back({from.square(), place.square()}); }
    // The place must exist: if it isn't free, its piece is read.
    void goOrTake(Place place) const {
        if (isFree(place) || sideOf(board.at(place.square())) != side) goTo(place);
    }

    void addGeneral() const {
        for (const Step step : straight)
            if ((from + step).palaceOf(side)) goOrTake(from + step);
    }

    void addAdvisor() const {
        for (const Step step : diagonal)
            if ((from + step).palaceOf(side)) goOrTake(from + step);
    }

    void addElephant() const {
        for (const Step step : diagonal)
            if ((from + step * 2).homeOf(side) && isFree(from + step)) goOrTake(from + step * 2);
    }

    void addHorse() const {
        for (const Step leg : straight)
            for (const int aside : {-1, 1})
                if (const Place to = from + leg * 2 + Step{leg.across, leg.down} * aside;
                    to.exists() && isFree(from + leg))
                    goOrTake(to);
    }

    // Lists moves along free lines. A cannon jumps over the first piece in its way to take the next.
    void addSlides(bool cannon) const {
        for (const Step step : straight) {
            Place to = from + step;
            for (; isFree(to); to = to + step) goTo(to);
            // Skips the first piece and the free squares behind it. In the opening, the cannon on
            // row 7, file 1 can go as far as row 3, jumps over the cannon on row 2 and takes the
            // horse on row 0. If the line ended at the edge, this stays outside the board and adds
            // nothing.
            if (cannon)
                for (to = to + step; isFree(to);) to = to + step;
            if (to.exists()) goOrTake(to);
        }
    }

    void addSoldier() const {
        // Sideways steps are allowed only after the soldier has left its own half.
        for (const Step step : {Step{forwards(side), 0}, Step{0, -1}, Step{0, 1}})
            if ((from + step).exists() && (step.across == 0 || !from.homeOf(side))) goOrTake(from + step);
    }

    const Board& board;
    const Place from;
    const Side side;
    Moves& moves;
};

}  // namespace

Board::Board() : Board(opening, Side::red) {}

Board::Board(std::string_view text, Side next) : next_(next) {
    // A text that is too short leaves the remaining squares empty, and one that is too long is cut
    // off.
    pieces.fill(emptySquare);
    std::copy_n(text.begin(), std::min(text.size(), pieces.size()), pieces.begin());
}

void Board::addMoves(Moves& into) const {
    for (int square = 0; square < squares; ++square)
        if (at(square) != emptySquare && sideOf(at(square)) == next_) Mover(*this, square, into).add();
}

char Board::make(Move move) {
    next_ = other(next_);
    // The inner exchange lifts the piece and empties its square; the outer one puts it down and
    // returns what stood there. `undo` needs that piece, and moves must be undone in reverse
    // order.
    return std::exchange(pieces[std::size_t(move.to)], std::exchange(pieces[std::size_t(move.from)], emptySquare));
}

void Board::undo(Move move, char taken) {
    next_ = other(next_);
    pieces[std::size_t(move.from)] = std::exchange(pieces[std::size_t(move.to)], taken);
}

Board Board::after(Move move) const {
    Board next = *this;
    next.make(move);
    return next;
}

// Whether any piece could take the side's general. This can also be the other general, if nothing stands between them.
bool Board::threatened(Side side) const {
    // The side's general must be on the board.
    const Place general(int(std::ranges::find(pieces, side == Side::red ? 'K' : 'k') - pieces.begin()));
    const auto stands = [&](char kind, Place place) {
        const char piece = at(place.square());
        return piece != emptySquare && kindOf(piece) == kind && sideOf(piece) != side;
    };
    for (const Step step : straight) {
        Place place = general + step;
        // A soldier can't step back, so one that stands behind the general is no threat. One in
        // front or beside it is.
        if (place.exists() && step.down != -forwards(side) && stands('P', place)) return true;
        const auto toNextPiece = [&] {
            while (place.exists() && at(place.square()) == emptySquare) place = place + step;
            return place.exists();
        };
        if (!toNextPiece()) continue;
        if (stands('R', place) || stands('K', place)) return true;
        // Whatever piece was found first is now the one that a cannon would jump over, so only the
        // second piece on the line can be that cannon.
        place = place + step;
        if (toNextPiece() && stands('C', place)) return true;
    }
    // A horse has to pass the square diagonally next to the general, so one piece there blocks two
    // horses. For the leg {-1, 1}, these stand at {-2, 1} and {-1, 2}.
    for (const Step leg : diagonal) {
        if (const Place place = general + leg; !place.exists() || at(place.square()) != emptySquare) continue;
        for (const Step horse : {Step{leg.down * 2, leg.across}, Step{leg.down, leg.across * 2}})
            if (const Place place = general + horse; place.exists() && stands('H', place)) return true;
    }
    return false;
}

Moves Board::legalMoves() const {
    Moves moves;
    addMoves(moves);
    // `next_` is still the side that moves, as only the copy made by `after` has passed the turn
    // on.
    std::erase_if(moves, [this](Move move) { return after(move).threatened(next_); });
    return moves;
}

}  // namespace rules::chineseChess
