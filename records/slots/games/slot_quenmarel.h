#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::quenmarel {

// What the cash train leaves on a cell. The server names its picture.
struct Freight {
    Name kind;
    int  value;  // games, steps of the multiplier, or times the whole bet
    int  share;  // of the stand-in's wagons

    std::string picture() const { return std::string(kind) + "_" + std::to_string(value); }
};
inline constexpr Freight freights[] = {{winsMoney, 1, 8}, {winsMoney, 2, 4}, {winsMoney, 5, 1},
                                       {winsGames, 1, 4}, {winsGames, 2, 1}, {winsTimes, 1, 2}};

inline constexpr ClipArt cashTrain{"bonus_0", Media::Game, 12_fps, {400, 213}},
    trainSmoke{"smoke_", Media::Game, 7_fps, {170, 170}};
inline constexpr double  trainAboveRow = 93;  // how far the train's picture begins above its row
inline constexpr Name    trainMusic = "slot_quenmarel_runtrain", trainDrops = "slot_quenmarel_getcard";
inline constexpr Name    totalSound = "slot_quenmarel_freegame_resultBoxAppear";

}  // namespace slots::quenmarel
