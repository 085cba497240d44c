// Cuts a picture into rectangles that contain everything drawn but few transparent pixels. For pictures such as a thin
// line across the screen, or an empty frame, this saves up to four fifths of the area.
#pragma once

#include <cstdint>
#include <vector>

struct Piece {
    int left, top, right, bottom;

    int width() const { return right - left; }
    int height() const { return bottom - top; }
};

// Returns at least one piece. Each piece keeps one transparent pixel around the drawn things, so that edges stay soft,
// and begins at an even column and row.
std::vector<Piece> piecesOf(const std::vector<std::uint32_t>& argb, int columns);
