// Cuts a picture into rectangles that hold all that is drawn and little that is clear: a thin line across the screen,
// or a frame around nothing, takes a fifth of its field.
#pragma once

#include <cstdint>
#include <vector>

struct Piece {
    int left, top, right, bottom;

    int width() const { return right - left; }
    int height() const { return bottom - top; }
};

// The pieces of a picture, at least one. Each has a clear pixel around what is drawn, so that its edge stays as soft,
// and begins at an even place.
std::vector<Piece> piecesOf(const std::vector<std::uint32_t>& argb, int columns);
