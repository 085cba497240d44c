// The places on the board of Chinese chess, and the names of its pieces, for the client and the pack builder.
#pragma once

#include "records/Assets.h"

// Where the board's lines cross, on the upright table.
inline constexpr double chessPitch = 68;
constexpr Spot          crossingAt(int row, int file) { return {320 + (file - 4) * chessPitch, 146 + row * chessPitch}; }

// Each piece is a letter; capitals are red. The middle of a piece's face is the middle of its picture.
inline constexpr std::string_view chessPieces = "KAEHRCPkaehrcp";
inline constexpr Extent           chessPieceSize{76, 76};
std::string                       chessPicture(char piece);

inline constexpr Art lastMark = {"mark/last", 76, 76}, checkMark = {"mark/check", 110, 110}, targetMark = {"mark/target", 76, 76},
                     captureMark = {"mark/capture", 84, 84};
