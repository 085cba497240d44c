#pragma once

#include "records/slots/AwardSpec.h"
#include "records/slots/cells.h"
#include "records/slots/WildReelsSpec.h"

namespace slots::undravelplus {

inline constexpr TallySpec tally{.rest = 0.5};

// The golden plaques that cover whole columns: the columns of `block` in a paid spin, and the columns that the server
// names in a free game.
extern const WildReelsSpec wildReels;
inline constexpr int       block[] = {2, 3, 4};
inline constexpr double    coverAfter = 0.5;  // seconds after the reply
inline constexpr ClipArt   flower{"flower_", Media::Game, 10_fps, {150, 150}},
    columnFrame{"Lframe_", Media::Game, 3_fps, {140, 403}};
inline constexpr Name      openSound = "slot_udplus_undravelopen", flowerSound = "slot_udplus_flowerEffect", plaqueSound = "slot_udplus_undraveldown";

inline constexpr Name wildWinSound = "slot_udplus_wildWin", otherWinSound = "slot_udplus_win";

// ---- the sign with the title of the game, between lights
inline constexpr Art     sign{"logo", 250, 54};
inline constexpr ClipArt signLights{"logo_", Media::Game, 4_fps, {250, 54}};

// ---- Undravel dances above the reels
struct Dance {
    Name    idle, feature;  // clips
    double  idleRate, featureRate;
    ClipArt light;  // lies behind Undravel
};
inline constexpr Extent dancer{240, 86};
inline constexpr Spot   dancerAt{400, 66}, lightAt{330, 70};
inline constexpr Dance  dances[] = {{"Acostume1_", "Acostume2_", 3_fps, 6_fps,
                                     {"light_", Media::Game, 6_fps, {380, 84}}},
                                    {"Bcostume1_", "Bcostume2_", 3_fps, 6_fps,
                                     {"colorlight_", Media::Game, 4_fps, {380, 84}}}};

// ---- the curtain around the free games
inline constexpr Art     curtains[] = {{"curtain_left", 520, 570}, {"curtain_right", 520, 570}};
inline constexpr Art     title{"txt_freegame", 640, 170};
inline constexpr Spot    titleAt{480, 360};
inline constexpr Caption titleNumber{.at = {610, 322, 140, 76}, .size = {70}, .side = Side::Centre, .font = "remainingNum"};
inline constexpr Name    triggerSound = "slot_udplus_freegametrigger", moreGamesSound = "slot_udplus_stop";

// ---- the award for one symbol in all cells
extern const AwardSpec award;
inline constexpr Name awardMusic = "slot_udplus_bonusBgmusic", awardWinSound = "slot_udplus_bonusWin", congratulation = "slot_udplus_gongxizhongjiang_zp";

}  // namespace slots::undravelplus
