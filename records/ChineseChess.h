// The board and the pieces of Chinese chess, as table and pack builder both need them.
#pragma once

#include "records/Assets.h"

// Where its lines cross, on the upright table.
inline constexpr double chessPitch = 68;
constexpr Spot          crossingAt(int row, int file) { return {320 + (file - 4) * chessPitch, 146 + row * chessPitch}; }

// A piece is a letter, a capital for red. The middle of its face is that of its picture.
inline constexpr std::string_view chessPieces = "KAEHRCPkaehrcp";
inline constexpr Extent           chessPieceSize{76, 76};
std::string                       chessPicture(char piece);

inline constexpr Art lastMark = {"mark/last", 76, 76}, checkMark = {"mark/check", 110, 110}, targetMark = {"mark/target", 76, 76},
                     captureMark = {"mark/capture", 84, 84};
