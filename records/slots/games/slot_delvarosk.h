/*
 * Keeps the net's place, clips, title and caption together, so that the code that loads them and
 * the code that places them use the same values.
 */
#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::delvarosk {

inline constexpr Area    netPlace{130, 161, 700, 396};
inline constexpr ClipArt netFalls{"netStart_", Media::Game, 8_fps}, netRises{"net_", Media::Game, 8_fps};
// The full net is as large as `netPlace`, so a change of one needs a change of the other.
inline constexpr Art     fullNet{"freeGameFrame", 700, 396}, netTitle{"freeGameTxt", 460, 90};
inline constexpr Spot    netTitleAt{250, 335};
inline constexpr Caption gamesInNet{.at = {289, 250, 382, 125}, .size = {100}, .side = Side::Centre, .font = "delvarosk_freespinNum"};

}  // namespace slots::delvarosk
