#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::ivrendal {

inline constexpr Name wool = "B1";

// The giant needs this number of `balls` to grow over the columns from `first` to `last`, which are then completely
// wild.
struct Growth {
    int     balls, respins;
    Name    set;
    int     first, last;
    ClipArt clip;  // the clip stays on its last picture
};
inline constexpr Growth growths[] = {{2, 2, "respin2", 3, 3, {"exh_00", Media::Game, 12_fps, {148, 402}}},
                                     {3, 1, "respin1", 2, 4, {"exh2_00", Media::Game, 12_fps, {440, 402}}}};
inline constexpr Spot growsAt{482, 169};  // the middle of the giant's upper edge

inline constexpr Art  moreRespins{"res 1", 328, 52};  // shown around (480, 160) while there are more respins
inline constexpr Art  freeIntro{"bonus loading", 960, 570};
inline constexpr Name respinSound = "slot_ivrendal_respin_start", respinTotalSound = "slot_ivrendal_freegame_end",
                      freeGameSound = "slot_ivrendal_freegame_start";

inline constexpr CountRule intoPanel{.percent = 10, .from = 500, .small = 5};  // for the wins of free games

extern const TotalWinSpec respinTotal;

}  // namespace slots::ivrendal
