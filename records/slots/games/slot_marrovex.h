#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::marrovex {

inline constexpr Name respin = "respin", freeGame = "freegame";  // a draw's `bonus`; `respin` also names strips

// Who leads the free games, on strips of his own.
struct Pilot {
    Name    set;
    ClipArt coming, leaving;  // on his wings; he hovers on the last pictures of `coming`
    ClipArt shooting;         // he holds out his lamp, and draws it back the same way
    ClipArt wild;             // a cell that he has made wild
    Art     card;                    // his card, when the player chooses a pilot
    Art     back;                    // behind his free games
    Art     gateFoot, gateHead, gateBolt;
    Spot    lamp;           // where his beams set out
    bool    aims = false;   // he turns to each target, and rests only after the last
};

constexpr ClipArt flightClip(Name prefix) { return {prefix, Media::Game, 9_fps, {300, 240}}; }
constexpr ClipArt wildClip(Name prefix) { return {prefix, Media::Game, 9_fps, {140, 140}}; }
constexpr Art     pilotCard(Name key) { return {key, 250, 380}; }
constexpr Art     wholeScene(Name key) { return {key, 960, 570}; }

inline constexpr Pilot pilots[] = {
    {"brastel", flightClip("fd_br_00"), flightClip("fo_br_00"), flightClip("br_shoot_00"), wildClip("wildA_"), pilotCard("choice_br"), wholeScene("slot_marrovex_br_bg"),
     {"br_gate_btm", 960, 292}, {"br_gate_top", 960, 300}, {"br_gate_mid", 360, 570}, {230, 205}},
    {"corrindane", flightClip("fd_co_00"), flightClip("fo_co_00"), flightClip("co_shoot_00"), wildClip("wildB_"), pilotCard("choice_co"), wholeScene("slot_marrovex_co_bg"),
     {"co_gate_btm", 960, 292}, {"co_gate_top", 960, 300}, {"co_gate_mid", 360, 570}, {115, 180}, true},
    {"dessavell", flightClip("fd_de_00"), flightClip("fo_de_00"), flightClip("de_shoot_00"), wildClip("wildC_"), pilotCard("choice_de"), wholeScene("slot_marrovex_de_bg"),
     {"de_gate_btm", 960, 292}, {"de_gate_top", 960, 300}, {"de_gate_mid", 360, 570}, {230, 205}}};

inline constexpr int comingFrames = 19, hoverFrom = 14, leavingFrames = 19, shootingFrames = 6;

// What each pilot brings to a free game. All three pay players back the same share.
inline constexpr int lockedGames = 2;                       // for how many free games a wild stays
inline constexpr int thrownWilds[] = {1, 1, 1, 2, 2, 3};    // wilds that stay for one free game
inline constexpr int multipliers[] = {2, 3, 4, 5, 6, 10};

inline constexpr Picture beam{"buddle", Media::Game, {60, 24}, {10, 0, 40, 0}};  // its ends keep their shape
inline constexpr ClipArt spark{"spark_000", Media::Game, 12_fps, {480, 240}};        // as the gate shuts
inline constexpr Art     glow{"glow_effect", 480, 285};                          // over the whole gate

inline constexpr Art     choose{"txt_choose", 560, 78};  // above their cards, over the grand meter
inline constexpr Art     respinBanner{"respin_banner", 376, 52};
inline constexpr Caption multiplier{.at = {530, 100, 140, 70}, .size = {42}, .side = Side::Centre, .font = "slot_marrovexTxt"};
inline constexpr ClipArt lamps{"lightning_", Media::Game, 12_fps, {900, 20}},
    wonLamps{"lightningWin_", Media::Game, 12_fps, {900, 20}};
inline constexpr Spot    lampsAt{30, 125};
inline constexpr Caption linesLeft{.at = {126, 513, 44, 40}, .size = {20}, .side = Side::Centre, .font = "chineseFont"},
                         linesRight{.at = {910, 513, 44, 40}, .size = {20}, .side = Side::Centre, .font = "chineseFont"};

inline constexpr Name shotSound = "slot_sound_shoot", doorSound = "slot_sound_door", doorOpenSound = "slot_sound_dooropen",
                      flyDownSound = "slot_sound_flydown", respinSound = "slot_sound_respin", respinGoSound = "slot_sound_allrespingo";

inline constexpr CountRule intoWinField{.percent = 10, .from = 500, .small = 5};  // what a free game wins

}  // namespace slots::marrovex
