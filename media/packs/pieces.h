// Cuts a picture into rectangles that hold all that is drawn and few transparent pixels. A thin line across the screen,
// or an empty frame, then takes up only a fifth of the picture's area.
#pragma once

#include <cstdint>
#include <vector>

struct Piece {
    int left, top, right, bottom;

    int width() const { return right - left; }
    int height() const { return bottom - top; }
};

// The pieces of a picture, at least one. Each has a transparent pixel around what is drawn, so that edges stay soft,
// and begins at an even column and row.
std::vector<Piece> piecesOf(const std::vector<std::uint32_t>& argb, int columns);
