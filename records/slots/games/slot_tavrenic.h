#pragma once

#include "records/slots/cells.h"

#include <array>

namespace slots::tavrenic {

inline constexpr Name music = "slot_tavrenic_bgm", winSound = "slot_tavrenic_rollWin_bgm";

inline constexpr Art       plate{"feverPlate", 130, 131};  // lies behind a cell that the fever has won
inline constexpr TallySpec tally{.line = 0.1, .blink = 0.3, .settles = 0.4, .rest = 2};
inline constexpr FeverSpec fever{.spins = 2, .plate = plate, .step = 3};

// ---- the signs of the weather

// The weather symbols, or signs, one for each column. A sign appears only in its own column, and its picture also
// stands above that column. In a storm, each sign that has appeared spins three small reels. On these the picture
// `wild` replaces all others.
struct Weather {
    Name code, wild;
};
inline constexpr Weather signs[] = {{"S1", "B5"}, {"S2", "B4"}, {"S3", "B3"}, {"S4", "B2"}, {"S5", "B1"}};
inline constexpr int signCount = 5;

constexpr Spot signAt(int sign) { return {184. + 130 * sign, 93}; }  // the sign's upper left corner
inline constexpr double signSize = 72;

// The place where a sign spins its reels. The first three signs use the left place, the others the right one.
struct Stall {
    Spot    reels;
    double  rewards;  // the left edge of the table with the payouts
    Spot    focus;    // the middle of the picture that flies to this place
    Caption won;
};
inline constexpr Name  figures = "slot_tavrenic_Txt";
inline constexpr Stall stalls[] = {
    {{144, 258}, 532, {330, 286}, {.at = {112, 440, 400, 70}, .size = {47}, .side = Side::Right, .font = figures}},
    {{424, 258}, 142, {610, 286}, {.at = {458, 440, 400, 70}, .size = {47}, .side = Side::Left, .font = figures}}};
constexpr const Stall& stallOf(int sign) { return stalls[sign > 2]; }

// What three equal pictures on a sign's reels pay, as a multiple of the whole bet: first the wild, then the other
// signs. The table on the screen has one more row, for the fever's symbols.
inline constexpr int rewards[] = {25, 12, 8, 5, 3};
inline constexpr int rewardRows = 6;
std::array<Name, 5>  rewardedBy(int sign);

// The pictures for the symbols "A" to "H".
inline constexpr Name feverSymbols[] = {"A1", "A2", "A3", "A4", "A5", "A6", "A7", "A8"};
constexpr Name        symbolOfFever(int number) { return Name("ABCDEFGH").substr(number, 1); }

// How the cells of a fever come to rest.
inline constexpr RunIn feverRunIn{.cells = 8, .seconds = 0.6, .landing = Landing::stops};

// ---- pictures

inline constexpr ClipArt storm{"animation_storm_", Media::Game, 8_fps, {480, 200}},
    flash{"animation_slot_lightning_", Media::Game, 12_fps, {480, 285}};
inline constexpr Art     hills{"bg_middle", 960, 570};  // the picture includes the frame of the reels
inline constexpr Area    stormAt{0, 70, 960, 400};

// A drummer. The clip `acts` plays once, and then the drummer returns to rest.
struct Drummer {
    ClipArt acts, returns;  // without `returns`, the pictures of `acts` are played backwards
    Spot    at;
};
inline constexpr Drummer leftDrummer{{"animation_brandevalLeft_", Media::Game, 6_fps, {104, 400}}, {}, {0, 89}};
inline constexpr Drummer rightDrummer{{"animation_brandevalRight_", Media::Game, 6_fps, {87, 350}},
                                      {"animation_brandevalRightBack_", Media::Game, 12_fps, {87, 350}}, {873, 141}};

// The animation of a sign. The sign's code follows this name.
inline constexpr ClipArt signClip{"animation_bonus_", Media::Game, 4_fps, {72, 72}};
inline constexpr ClipArt circle{"animation_circle_", Media::Game, 9_fps, {112, 112}};
inline constexpr ClipArt focus{"animation_focus_", Media::Game, 12_fps, {170, 170}};
inline constexpr ClipArt burst{"animation_explo_", Media::Game, 21_fps, {200, 200}};
inline constexpr Extent  burstDrawn{130, 130};  // smaller than it is shown, which is enough for something blurred
inline constexpr Art     reelFrame{"frame_", 389, 182}, rewardTable{"reward_", 282, 424};
std::string              ofSign(Name name, int sign);

inline constexpr ClipArt spark{"animation_spark_", Media::Game, 24_fps, {50, 110}},
    blow{"animation_blow_", Media::Game, 7_fps, {200, 150}};
inline constexpr ClipArt smoke{"animation_smoke_", Media::Game, 12_fps, {164, 220}};
inline constexpr ClipArt again{"animation_godListenUpAgain_", Media::Game, 7_fps, {620, 150}};
inline constexpr ClipArt rowMark{"rewardCircle_", Media::Game, 8_fps, {270, 62}};
// The upper edge of the table's first row, and the distance from one row to the next.
inline constexpr double  firstRow = 58, rowPitch = 60;

inline constexpr Art    reelGround{"bonus_box", 360, 120}, redLine{"red_line", 375, 5};
inline constexpr Extent rolled{120, 120};
inline constexpr Name   rolledPicture = "bonus_symbol_";  // the symbol's code follows
inline constexpr Art    turningLight{"bonus_symbol_effect", 190, 190};

inline constexpr ClipArt lightning{"animation_lightning_", Media::Game, 10_fps, {435, 240}},
    lightningBack{"animation_lightningBack_", Media::Game, 21_fps, {435, 240}};
inline constexpr Area    lightningAt{45, 102, 870, 480};

// ---- the gamble, counted from below the header

// The sign that shows a factor of the gamble: dark, or lit.
inline constexpr ClipArt multiplierSign{"animation_x", Media::Game, 1_fps, {146, 124}};
inline constexpr Spot    firstMultiplier{135, 8};
inline constexpr double  multiplierPitch = 181;
inline constexpr ClipArt rollers[] = {{"animation_upScroll_", Media::Game, 30_fps, {34, 152}},
                                      {"animation_downScroll_", Media::Game, 30_fps, {34, 152}}};
inline constexpr double  rollersX[] = {65, 861};
struct Strip {
    Area   at;
    // `step` is how far the strip moves down with each tick; `delay` is in seconds after STOP.
    double rollersY, step, delay;
};
inline constexpr Strip   strips[] = {{{99, 147, 762, 150}, 139, -65, 0.1}, {{99, 312, 762, 150}, 308, 65, 1.2}};
inline constexpr Art     gambleFoot{"gamble_bottom_bg", 960, 156};
inline constexpr double  gambleFootY = 414;
inline constexpr ClipArt wonIcon{"animation_gamble_", Media::Game, 10_fps, {242, 315}};  // the icon's code follows
inline constexpr Spot    wonIconAt{359, 147};
inline constexpr double  verdictY = 420;
// Covers the edge of the panel while the panel unrolls.
inline constexpr ClipArt scroll{"animation_scroll_", Media::Game, 3_fps, {90, 570}};

inline constexpr Name rollsOn = "slot_tavrenic_gamble_rollloop", rollStops = "slot_tavrenic_gamble_rollstop", gambleLost = "slot_tavrenic_gamble_fail",
                      gambleWon = "slot_tavrenic_gamble_success", gambleMusic = "slot_tavrenic_gamble_bgloop";

// ---- sounds, counts and what a fever has won

inline constexpr Name listenUp = "slot_tavrenic_bonus_listenUp", listenAgain = "slot_tavrenic_bonus_listenUpAgain";
inline constexpr Name signSound = "slot_tavrenic_bonus_", rollSound = "slot_tavrenic_bonus_roll";
inline constexpr Name focusSound = "slot_tavrenic_bonus_focus", flightSound = "slot_tavrenic_bonus_focusMove", rewardSound = "slot_tavrenic_bonus_reward";
inline constexpr Name lightningSound = "slot_tavrenic_bonus_lightning", electricSound = "slot_tavrenic_bonus_electric";

inline constexpr CountRule bonusCount{.percent = 2, .from = 200, .small = 5};
extern const TotalWinSpec  feverWin;

}  // namespace slots::tavrenic
