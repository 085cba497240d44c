#pragma once

#include "records/slots/SlotSpec.h"

namespace slots::marrovex {

// Values of the field `bonus` in the reply to a draw. `respin` is also the name of the strips for respins.
inline constexpr Name respin = "respin", freeGame = "freegame";

// A pilot who accompanies the free games. These games use the strips that have the pilot's name.
struct Pilot {
    Name    set;
    ClipArt coming, leaving;  // the pilot flies in and out; in between, the last pictures of `coming` are repeated
    ClipArt shooting;         // the pilot holds out his lamp; played backwards, he draws it back
    ClipArt wild;             // a cell that the pilot has turned wild
    Art     card;             // the card with which the player chooses this pilot
    Art     back;             // the background of his free games
    Art     gateFoot, gateHead, gateBolt;
    Spot    lamp;           // where the lamp's beams start
    bool    aims = false;   // true: the pilot turns to each target, and rests only after the last one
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

// The rules of the pilots' free games. On average, all three pay the same.
inline constexpr int lockedGames = 2;  // Brastel adds a wild in each game; it stays for this number of games
inline constexpr int thrownWilds[] = {1, 1, 1, 2, 2, 3};  // how many wilds Corrindane adds, for one game only
inline constexpr int multipliers[] = {2, 3, 4, 5, 6, 10};  // Dessavell gives each game one of these

inline constexpr Picture beam{"buddle", Media::Game, {60, 24}, {10, 0, 40, 0}};  // only its middle stretches
inline constexpr ClipArt spark{"spark_000", Media::Game, 12_fps, {480, 240}};    // sparks when the gate shuts
inline constexpr Art     glow{"glow_effect", 480, 285};                          // covers the whole gate

inline constexpr Art     choose{"txt_choose", 560, 78};  // stands above the cards, over the grand meter
inline constexpr Art     respinBanner{"respin_banner", 376, 52};
inline constexpr Caption multiplier{.at = {530, 100, 140, 70}, .size = {42}, .side = Side::Centre, .font = "slot_marrovexTxt"};
inline constexpr ClipArt lamps{"lightning_", Media::Game, 12_fps, {900, 20}},
    wonLamps{"lightningWin_", Media::Game, 12_fps, {900, 20}};
inline constexpr Spot    lampsAt{30, 125};
inline constexpr Caption linesLeft{.at = {126, 513, 44, 40}, .size = {20}, .side = Side::Centre, .font = "chineseFont"},
                         linesRight{.at = {910, 513, 44, 40}, .size = {20}, .side = Side::Centre, .font = "chineseFont"};

inline constexpr Name shotSound = "slot_sound_shoot", doorSound = "slot_sound_door", doorOpenSound = "slot_sound_dooropen",
                      flyDownSound = "slot_sound_flydown", respinSound = "slot_sound_respin", respinGoSound = "slot_sound_allrespingo";

inline constexpr CountRule intoWinField{.percent = 10, .from = 500, .small = 5};  // for the wins of free games

}  // namespace slots::marrovex
