#pragma once

#include "records/slots/AwardSpec.h"
#include "records/slots/cells.h"
#include "records/slots/WildReelsSpec.h"

#include <array>

namespace slots::zelminor {

inline constexpr TallySpec tally{.rest = 0.5};

// Its `columns` are empty: the server says which columns are wild in each free game.
extern const WildReelsSpec wildReels;

using Columns = std::array<bool, 5>;
// Whether the golden signs burst. `onTop`: the columns with a sign in the top row; `covered`: the columns that are
// already wild. If the signs burst, the two lower cells turn wild in every column with a sign, in whichever row.
bool signsBurst(const Columns& onTop, const Columns& covered, bool inFree);

// ---- what plays over the cells
struct LandingClip {  // the clip of a symbol that lands on its cell and throws sparks
    Name    symbol;
    ClipArt clip;
};
inline constexpr LandingClip landingClips[] = {{scatter, {"animation_scatter_", Media::Game, 13_fps, {190, 190}}},
                                               {wild, {"goldfa_", Media::Game, 20_fps, {190, 190}}}};
inline constexpr ClipArt explosion{"animation_bonusFa_", Media::Game, 10_fps, {130, 130}};
// Gold that rains over a cell and beyond its edges. The clip begins at `rainFrom`, counted from the cell's corner.
inline constexpr ClipArt goldRain{"gold_", Media::Game, 7_fps, {230, 190}};
inline constexpr Spot    rainFrom{-50, -30};
inline constexpr ClipArt light{"effect_", Media::Game, 10_fps, {152, 414}};  // shown over a column that will be covered
inline constexpr Spot    lightFrom{-11, 1};
inline constexpr Name    explosionSound = "slot_zelminor_gold_explo", lightSound = "slot_zelminor_gold_bat", dropSound = "slot_zelminor_icon_dropped";

// ---- the award for one symbol in all cells
extern const AwardSpec award;
inline constexpr Name awardFanfare = "slot_zelminor_allofakind", congratulation = "zelminor_gongxizhongjiang_zp";
Name voiceOf(Name symbol);  // the sound of the symbol, which follows the fanfare; empty for scatters

// ---- around the free games
inline constexpr Art     totalBack{"bigwin_bg", 610, 330};
inline constexpr Spot    totalBackAt{175, 100};  // counted from below the header
inline constexpr Art     doorLeft{"gate_left", 480, 570}, doorRight{"gate_right", 480, 570};
inline constexpr ClipArt bat{"symbols_", Media::Game, 7_fps, {100, 60}}, star{"star_", Media::Game, 5_fps, {100, 100}};
inline constexpr Name    gateSound = "slot_zelminor_GateClose", batsSound = "slot_zelminor_gold_batdrop", music = "slot_zelminor_bgm_mainpage";

}  // namespace slots::zelminor
