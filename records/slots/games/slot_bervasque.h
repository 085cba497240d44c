#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::bervasque {

extern const RevealSpec bonusGame;  // the prizes of the kind "betx" are multiples of the whole bet

// A sign of the bonus stage. Places are counted from below the header.
struct Sign {
    Art  art;
    Spot at;
};
inline constexpr Sign upperBar{{"bar_big", 620, 64}, {170, 63}}, lowerBar{{"bar_small", 400, 62}, {280, 495}},
    firstTitle{{"txt_pickalotus", 560, 46}, {200, 72}}, laterTitle{{"txt_pickanother", 560, 46}, {200, 72}},
    picksCaption{{"txt_pickRemaining", 290, 40}, {365, 505}}, picksLeft{{"pick_#", 50, 40}, {310, 506}};
inline constexpr Area openedFlower{4, -2, 135, 87};  // counted from the corner of the closed flower

inline constexpr ClipArt goldFrame{"frame_", Media::Game, 5_fps, {144, 144}};  // lies around a won scatter

}  // namespace slots::bervasque
