// A board of Chinese chess, seen from one side. To move, the player taps a piece and then its target, or drags the
// piece there.
#pragma once

#include "client/widget/multiplayer/tableParts.h"
#include "rules/chineseChess/Board.h"

namespace multiplayer {

namespace chineseChess = rules::chineseChess;

class ChessBoard : public Node {
public:
    using Move = chineseChess::Move;
    using Side = chineseChess::Side;
    static constexpr int none = -1;

    Signal<Move> chosen;  // sent when the player has made a move, which the board shows already

    void seeFrom(Side);
    void show(std::string_view pieces, std::optional<Move> last, int checked);
    // Sets the moves that the player may make. A change ends a touch that is under way.
    void allow(chineseChess::Moves);
    Spot spotOf(int square) const;

protected:
    Rect touchArea() const override;
    void touched(std::span<const Touch>) override;

private:
    int squareAt(Point ofStage) const;  // returns `none` for a point beside the board
    void mark(Node& into, const Art&, int square);
    void setUp();
    void slide(Move);
    void settle(int square);
    void pick(int square);
    void release(int square);

    Node &marks{make<Node>()}, &pieces{make<Node>()}, &targets{make<Node>()};
    chineseChess::Board standing{"", Side::red};
    std::array<Image*, chineseChess::squares> images{};
    Side nearSide = Side::red;
    chineseChess::Moves legal;
    int picked = none, finger = none;
    bool again = false;  // true: the finger touches the piece that was picked already
    bool drags = false;  // true: the finger has moved farther than in a tap
};

}  // namespace multiplayer
