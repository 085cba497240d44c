#pragma once

#include "records/slots/AwardSpec.h"
#include "records/slots/cells.h"

namespace slots::tarquessel {

inline constexpr TallySpec tally{.line = 0.5, .blink = 0, .framesEach = false, .rest = 0.5, .afterFree = 0.5};

// `host` is Tarquessel, a young dragon who appears before the free games. The grown dragon appears with the award for
// nine equal cells.
inline constexpr ClipArt host{"full_", Media::Game, 9_fps, {380, 420}},
    dragon{"dragon_", Media::Game, 12_fps, {640, 380}};
inline constexpr Name    dragonSound = "dragon_out";

extern const AwardSpec award;
struct Cheer {
    Name symbol, alert, voice;
};
inline constexpr Cheer cheers[] = {{"W1", "win_qp_dragon", "voice_qp_dragon"},     {"A", "win_qp_ferrobin", "voice_qp_ferrobin"}, {"B", "win_qp_lomacet", "voice_qp_lomacet"},
                                   {"C", "win_qp_vasprolt", "voice_qp_vasprolt"},  {"D", "win_qp_gribelon", "voice_qp_gribelon"}, {"", "win_qp_ranks", "voice_qp_ranks"}};

}  // namespace slots::tarquessel
