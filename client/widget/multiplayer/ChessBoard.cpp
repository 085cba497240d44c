/*
 * Draws a position as one image per piece and turns touches into moves. show() and allow() bring
 * the position and the legal moves; touched() picks or drags a piece and leaves the end of the
 * touch to release(), which plays a legal move at once and then sends it. These paths share
 * `standing` and `images`: an entry of `images` is the picture of the piece on that square, or
 * null.
 */
#include "client/widget/multiplayer/ChessBoard.h"

#include "engine/display/fingertip.h"
#include "records/ChineseChess.h"

#include <algorithm>

namespace multiplayer {

// ---- squares

Spot ChessBoard::spotOf(int square) const {
    // Black sees the board turned by half a circle: of 90 squares, 81 appears as 89 - 81 = 8,
    // which is row 0, column 8. squareAt() undoes this.
    const int seen = nearSide == Side::red ? square : chineseChess::squares - 1 - square;
    return crossingAt(seen / chineseChess::files, seen % chineseChess::files);
}

Rect ChessBoard::touchArea() const {
    const Spot first = crossingAt(0, 0);
    return {first.x - chessPitch / 2, first.y - chessPitch / 2, chineseChess::files * chessPitch,
            chineseChess::ranks * chessPitch};
}

int ChessBoard::squareAt(Point ofStage) const {
    const Rect area = touchArea();
    const Point at = toOwn(ofStage);
    // This must come before the division, because int() rounds towards zero: a point just left of
    // the board would count as column 0.
    if (!area.contains(at)) return none;
    const int seen = int((at.y - area.y) / chessPitch) * chineseChess::files + int((at.x - area.x) / chessPitch);
    return nearSide == Side::red ? seen : chineseChess::squares - 1 - seen;
}

void ChessBoard::mark(Node& into, const Art& art, int square) {
    putCentred(into, art.key, {double(art.width), double(art.height)}, spotOf(square));
}

// ---- positions

void ChessBoard::seeFrom(Side side) {
    if (std::exchange(nearSide, side) != side) setUp();
}

// Shows a position. The piece of the last move slides to its new place, unless the player moved it: then it is there
// already.
void ChessBoard::show(std::string_view wanted, std::optional<Move> last, int checked) {
    // After the player's own move, `from` has no image any more, so nothing slides, and the text
    // below matches too. A position that isn't one move ahead is built anew.
    if (last && images[std::size_t(last->from)] && standing.after(*last).text() == wanted) slide(*last);
    if (standing.text() != wanted) {
        standing = {wanted, Side::red};
        setUp();
    }
    marks.clear();
    if (last) mark(marks, lastMark, last->from), mark(marks, lastMark, last->to);
    if (checked != none) mark(marks, checkMark, checked);
}

void ChessBoard::allow(chineseChess::Moves moves) {
    if (moves == legal) return;
    // Without its finger, the rest of the touch is ignored.
    finger = none;
    pick(none);
    legal = std::move(moves);
}

void ChessBoard::setUp() {
    picked = none;
    targets.clear();
    pieces.clear();
    for (int square = 0; square < chineseChess::squares; ++square) {
        const char piece = standing.at(square);
        const bool known = chessPieces.find(piece) != std::string_view::npos;
        images[std::size_t(square)] =
            known ? &putCentred(pieces, chessPicture(piece), chessPieceSize, spotOf(square)) : nullptr;
    }
}

void ChessBoard::slide(Move move) {
    Image* piece = std::exchange(images[std::size_t(move.from)], nullptr);
    Image* taken = std::exchange(images[std::size_t(move.to)], piece);
    standing = standing.after(move);
    // settle() finds the piece through `images`, so the entries must have changed by now.
    settle(move.to);
    playSound(taken ? "capture" : sfx::play);
    // The taken piece fades from 0.14 to 0.26 s, while the other one arrives at 0.2 s.
    if (taken)
        taken->scope().clock().tween(*taken, 0.12, {{Property::alpha, 0}},
                                     {.delay = 0.14, .done = [taken] { taken->dispose(); }});
}

void ChessBoard::settle(int square) {
    constexpr double slideSeconds = 0.2;
    Image& piece = *images[std::size_t(square)];
    const Spot place = spotOf(square);
    piece.raise();
    piece.size(chessPieceSize.width, chessPieceSize.height);
    piece.scope().clock().tween(piece, slideSeconds, {{Property::x, place.x}, {Property::y, place.y}});
}

// ---- fingers

void ChessBoard::pick(int square) {
    constexpr double lifted = 1.14;
    if (picked != none) settle(picked);
    picked = square;
    targets.clear();
    if (picked == none) return;
    Image& piece = *images[std::size_t(picked)];
    piece.raise();
    piece.size(chessPieceSize.width * lifted, chessPieceSize.height * lifted);
    for (const Move move : legal)
        if (move.from == picked)
            mark(targets, standing.at(move.to) == chineseChess::emptySquare ? targetMark : captureMark, move.to);
}

void ChessBoard::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches) {
        const int square = squareAt(placeMeant(touch));
        // A finger that only rests on the board doesn't keep the player from moving with another one.
        if (touch.phase == Touch::began && (finger == none || !drags)) {
            finger = touch.id;
            again = square == picked;
            // A touch elsewhere, such as on a target, leaves the pick alone, so that release() can
            // complete the move.
            if (!again && std::ranges::count(legal, square, &Move::from) > 0 && images[std::size_t(square)])
                pick(square);
        }
        if (touch.id != finger) continue;
        drags = touch.phase == Touch::moved && (drags || placeMeant(touch) != touch.begin);
        // Only a finger that came down on the picked piece pulls it along.
        if (touch.phase == Touch::moved && picked != none && squareAt(touch.begin) == picked) {
            const Point at = toOwn(touch.at);
            images[std::size_t(picked)]->at(at.x, at.y);
        }
        if (touch.phase == Touch::ended || touch.phase == Touch::cancelled) finger = none;
        if (touch.phase == Touch::ended) release(square);
        if (touch.phase == Touch::cancelled) pick(none);
    }
}

// Ends a touch. A piece that is dropped on a possible target stays there. A tap on a piece picks it, and a second tap
// puts it back.
void ChessBoard::release(int square) {
    if (picked == none) return;
    const Move move{picked, square};
    // The first tap on 81 picks it with `again` false, so it stays picked. On the second tap
    // `again` is true, and it goes down.
    if (std::ranges::count(legal, move) == 0) return pick(square == picked && !again ? picked : none);
    // `move` keeps both squares while pick() resets `picked`. The emptied `legal` rules out a
    // second move until allow() brings new ones, and listeners hear of the move when the board
    // already shows it.
    pick(none);
    legal.clear();
    slide(move);
    chosen(move);
}

}  // namespace multiplayer
