#include "client/widget/multiplayer/ChessBoard.h"

#include "client/assets.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"

#include <gtest/gtest.h>

namespace multiplayer {
namespace {

// A move can't be taken back.
TEST(ChessBoard, MovesNoPieceForATapThatSlipsOverTheEdgeOfItsSquare) {
    folders::set({}, testing::TempDir() + "chess");
    Stage stage;
    assets.soundManager.start(stage.scope());
    auto& board = stage.root().make<ChessBoard>();
    const chineseChess::Board opening;
    board.show(opening.text(), {}, ChessBoard::none);
    board.allow(opening.legalMoves());
    int moves = 0;
    board.chosen.connect(stage.scope(), [&](ChessBoard::Move) { ++moves; });

    constexpr int chariot = 81, ahead = 72;
    const Spot from = board.spotOf(chariot), to = board.spotOf(ahead);
    const auto drag = [&](double begin, double end) {
        stage.press({from.x, from.y + (to.y - from.y) * begin});
        stage.tick();
        stage.move({from.x, from.y + (to.y - from.y) * end});
        stage.tick();
        stage.release();
        stage.tick();
    };
    drag(0.45, 0.55);
    EXPECT_EQ(moves, 0);
    drag(0.1, 0.8);
    EXPECT_EQ(moves, 1);
}

}  // namespace
}  // namespace multiplayer
