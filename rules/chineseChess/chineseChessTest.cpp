/*
 * Tests the rules by counting positions and by playing short games to their end, and the search by
 * positions with one expected move. Most positions are given as a few placed pieces, which
 * `boardOf` turns into a board with red to move. Places are written as two digits, row and file,
 * and `squareOf` converts them wherever a move or a board needs a square.
 */
#include "rules/chineseChess/search.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace rules::chineseChess {

static long movesAhead(const Board& board, int depth) {
    const Moves moves = board.legalMoves();
    // The last level is counted without playing its moves. The depth must be at least 1, or the
    // recursion would miss this end.
    if (depth == 1) return std::ssize(moves);
    long count = 0;
    for (const Move move : moves) count += movesAhead(board.after(move), depth - 1);
    return count;
}

TEST(ChineseChess, KnowsAsManyMovesAsThereAre) {
    EXPECT_EQ(movesAhead({}, 1), 44);
    // This is a little less than 44 * 44 = 1'936, because some first moves leave black fewer
    // answers.
    EXPECT_EQ(movesAhead({}, 2), 1'920);
    EXPECT_EQ(movesAhead({}, 3), 79'666);
    EXPECT_EQ(movesAhead({}, 4), 3'290'240);
}

struct PlacedPiece {
    char piece;
    // So 93 is row 9, file 3, which is square 9 * 9 + 3 = 84, and a plain 4 is row 0, file 4.
    int rowAndFile;  // row * 10 + file
};
using PlacedPieces = std::vector<PlacedPiece>;

static int squareOf(int rowAndFile) { return rowAndFile / 10 * files + rowAndFile % 10; }

static Board boardOf(const PlacedPieces& placed) {
    std::string pieces(squares, emptySquare);
    for (const auto& [piece, rowAndFile] : placed) pieces[std::size_t(squareOf(rowAndFile))] = piece;
    return {pieces, Side::red};
}

// Each case is a game that ends with its last move, and not earlier.
TEST(ChineseChess, EndsByMateStalemateOrRepetition) {
    // The moves are played `rounds` times. The start counts as the first occurrence of a position,
    // so two rounds that lead back to it make the third.
    const struct {
        const char* name;
        PlacedPieces start;
        std::vector<std::pair<int, int>> moves;
        int rounds;
        Result result;
    } cases[] = {
        {"a general in check who can't escape",
         {{'k', 4}, {'K', 93}, {'R', 18}, {'R', 20}},
         {{20, 0}},
         1,
         {Result::mate, Side::red}},
        {"one who isn't in check, but can't move",
         {{'k', 3}, {'K', 95}, {'R', 18}, {'R', 88}},
         {{88, 84}},
         1,
         {Result::stalemate, Side::red}},
        {"the same position for the third time",
         {{'k', 3}, {'K', 95}, {'R', 90}, {'r', 8}},
         {{90, 80}, {8, 18}, {80, 90}, {18, 8}},
         2,
         {Result::repetition, {}}},
        {"red has checked all the time",
         {{'k', 4}, {'K', 95}, {'R', 18}},
         {{18, 8}, {4, 14}, {8, 18}, {14, 4}},
         2,
         {Result::perpetualCheck, Side::black}},
        {"red has checked with every other move",
         {{'k', 4}, {'K', 95}, {'R', 55}},
         {{55, 54}, {4, 3}, {54, 55}, {3, 4}},
         2,
         {Result::repetition, {}}},
    };
    for (const auto& [name, start, moves, rounds, result] : cases) {
        SCOPED_TRACE(name);
        Game game(boardOf(start));
        for (int round = 0; round < rounds; ++round)
            for (const auto& [from, to] : moves) {
                // Checked before each move, so a game that ends too early fails here.
                EXPECT_EQ(game.result(), std::nullopt);
                ASSERT_TRUE(game.play({squareOf(from), squareOf(to)}));
            }
        EXPECT_EQ(game.result(), result);
    }
}

TEST(ChineseChess, IsDrawnAfterTooManyMovesWithoutACapture) {
    Game game;
    // The cannon takes a horse, which leaves a single position in the game's list. The count of
    // quiet moves therefore starts after this capture.
    ASSERT_TRUE(game.play({squareOf(71), squareOf(1)}));
    int quietMoves = 0;
    for (; !game.result(); ++quietMoves) {
        const Moves moves = game.board().legalMoves();
        // Repeated positions are avoided, as they could end the game before the limit does.
        const auto quiet = std::ranges::find_if(
            moves, [&](Move move) { return game.board().at(move.to) == emptySquare && !game.wouldRepeat(move); });
        ASSERT_NE(quiet, moves.end());
        game.play(*quiet);
    }
    EXPECT_EQ(quietMoves, longestQuiet);
    EXPECT_EQ(game.result(), (Result{Result::quiet, {}}));
}

TEST(ChineseChess, FindsTheBestMoveForARobot) {
    // In the first case, taking the chariot would only trade one for another, while the cannon
    // comes free. In the last, the chariot takes the very soldier that the cannon needs to jump
    // over.
    const struct {
        const char* name;
        PlacedPieces start;
        std::pair<int, int> best;
    } cases[] = {
        {"a cannon that nobody guards, not a chariot that a horse guards",
         {{'k', 3}, {'K', 95}, {'R', 44}, {'c', 47}, {'r', 24}, {'h', 36}, {'p', 33}},
         {44, 47}},
        {"a mate, not a chariot", {{'k', 4}, {'K', 93}, {'R', 18}, {'R', 20}, {'r', 26}}, {20, 0}},
        {"out of a cannon's way", {{'k', 3}, {'K', 95}, {'R', 41}, {'p', 31}, {'c', 21}, {'p', 33}}, {41, 31}},
    };
    for (const auto& [name, start, best] : cases)
        EXPECT_EQ(bestMove(Game(boardOf(start)), 3000, 1), (Move{squareOf(best.first), squareOf(best.second)})) << name;
}

}  // namespace rules::chineseChess
