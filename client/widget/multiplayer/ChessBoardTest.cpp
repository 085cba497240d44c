#include "client/widget/multiplayer/ChessBoard.h"

#include "client/assets.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"

#include <gtest/gtest.h>

namespace multiplayer {
namespace {

constexpr int chariot = 81, ahead = 72, soldier = 62;  // squares

struct ChessBoardTest : testing::Test {
    ChessBoardTest() {
        folders::set({}, testing::TempDir() + "chess");
        assets.soundManager.start(stage.scope());
        const chineseChess::Board opening;
        board.show(opening.text(), {}, ChessBoard::none);
        board.allow(opening.legalMoves());
        board.chosen.connect(stage.scope(), [this](ChessBoard::Move) { ++moves; });
    }

    // `begin` and `end`: parts of the way from the chariot to the square ahead.
    void drag(double begin, double end) {
        const Spot from = board.spotOf(chariot), to = board.spotOf(ahead);
        stage.press({from.x, from.y + (to.y - from.y) * begin});
        stage.tick();
        stage.move({from.x, from.y + (to.y - from.y) * end});
        stage.tick();
        stage.release();
        stage.tick();
    }

    Stage stage;
    ChessBoard& board = stage.root().make<ChessBoard>();
    int moves = 0;
};

// A move can't be taken back.
TEST_F(ChessBoardTest, MovesNoPieceForATapThatSlipsOverTheEdgeOfItsSquare) {
    drag(0.45, 0.55);
    EXPECT_EQ(moves, 0);
    drag(0.1, 0.8);
    EXPECT_EQ(moves, 1);
}

// The board is as wide as the device, so the hand that holds it may touch the board.
TEST_F(ChessBoardTest, LetsAPlayerMoveWhileAnotherFingerRestsOnTheBoard) {
    for (const int square : {ahead, soldier}) {
        SCOPED_TRACE(square);
        const Spot at = board.spotOf(square);
        stage.press({at.x, at.y}, 1);
        stage.tick();
        moves = 0;
        drag(0.1, 0.8);
        EXPECT_EQ(moves, 1);
        stage.release(1);
        stage.tick();
        board.show(chineseChess::Board().text(), {}, ChessBoard::none);
        board.allow(chineseChess::Board().legalMoves());
    }
}

}  // namespace
}  // namespace multiplayer
