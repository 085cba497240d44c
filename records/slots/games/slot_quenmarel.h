#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::quenmarel {

// A prize that a train leaves on a cell. The server sends the name of the prize's picture.
struct Freight {
    Name kind;
    int  value;  // free games, steps of the multiplier, or a multiple of the whole bet
    int  share;  // how often the stand-in chooses this prize, compared with the others

    std::string picture() const { return std::string(kind) + "_" + std::to_string(value); }
};
inline constexpr Freight freights[] = {{winsMoney, 1, 8}, {winsMoney, 2, 4}, {winsMoney, 5, 1},
                                       {winsGames, 1, 4}, {winsGames, 2, 1}, {winsTimes, 1, 2}};

inline constexpr ClipArt cashTrain{"bonus_0", Media::Game, 12_fps, {400, 213}},
    trainSmoke{"smoke_", Media::Game, 7_fps, {170, 170}};
inline constexpr double  trainAboveRow = 93;  // how far the train's picture begins above its row
inline constexpr Name    trainMusic = "slot_quenmarel_runtrain", trainDropSound = "slot_quenmarel_getcard";
inline constexpr Name    totalSound = "slot_quenmarel_freegame_resultBoxAppear";

}  // namespace slots::quenmarel
