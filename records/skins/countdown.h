// The ring that counts down the seconds at shared tables. Every lobby's pack contains it.
#pragma once

#include "records/skins/Picture.h"

namespace countdown {

inline constexpr Extent  size{76, 76};
inline constexpr Picture ground{"circle_black", Media::Lobby, size};

struct Ring {
    int           above;  // the ring is shown while more than this many seconds are left
    ClipArt       clip;   // played once for each second
    std::uint32_t colour;
};

inline constexpr Ring rings[] = {{10, {"circle_green_", Media::Lobby, 24_fps, size}, 0x48ff00},
                                 {5, {"circle_orange_", Media::Lobby, 24_fps, size}, 0xff7e00},
                                 {0, {"circle_red_", Media::Lobby, 24_fps, size}, 0xff0000}};

}  // namespace countdown
