#pragma once

#include "records/slots/cells.h"
#include "records/slots/RunningLightSpec.h"

namespace slots::quillomar2 {

extern const RunningLightSpec runningLight;

inline constexpr TallySpec tally{.line = 0.2, .blink = 0.3, .settles = 0.4, .framesEach = false, .rest = 2};
inline constexpr Art       plate{"winPlate", 134, 136};  // lies behind animations on a cell
inline constexpr FeverSpec fever{.plate = plate, .turns = 0, .first = 2, .step = 1, .clipPace = 0.4};
inline constexpr Name      music = "slot_quillomar2_bgm";

// ---- cells that land before the others

// The server's name for a window in which one symbol fills nearly enough cells for the award.
inline constexpr Name   nearMiss = "checkallsame";
// Seconds between the landings of the first cells, and from then until the others land.
inline constexpr double firstGap = 0.2, restAfter = 1;
// Seconds until the lines are shown: usually, after the player has pressed STOP, and if nothing was won.
inline constexpr double missStays = 3, missStopped = 1, missLost = 0.5;

// ---- the fever, in which the cells with one symbol stand still while the others turn

struct Shark {
    double x, low, high;  // `low` and `high`: the `y` of the shark's middle before and after it swims up
    bool   mirrored;
};
inline constexpr Shark   sharks[] = {{36, 538, 130, false}, {934, 538, 140, true}};
inline constexpr ClipArt sharkShakes{"animation_shark_shake_", Media::Game, 6_fps, {150, 84}},
                         sharkSwims{"animation_shark_swim_", Media::Game, 12_fps, {84, 150}},
                         sharkMoves{"animation_shark_move_", Media::Game, 8_fps, {224, 126}};
inline constexpr double  sharksCome = 1, sharksRise = 2, sharksCross = 10;  // seconds
inline constexpr double  sharksAfterLines = 0.5, readyAfterLines = 2, readyAfterStop = 1;

inline constexpr Art     feverLogo{"slot_quillomar2_feverLogo", 620, 260};
inline constexpr Spot    feverLogoAt{480, 355};  // the middle of the logo
inline constexpr double  logoAfter = 0.5, logoPops = 0.4, logoStays = 2, spinsAfterLogo = 1.5;
// Shown over each cell with the fever's symbol.
inline constexpr ClipArt feverShine{"feverShine_", Media::Game, 10_fps, {134, 136}};
// Shown over each cell that stops on the fever's symbol. `#` is the number of such cells so far.
inline constexpr ClipArt feverNumber{"animation_feverNum#_", Media::Game, 10_fps, {100, 100}};
inline constexpr double  numberAtFirst = 0.1, numberGrown = 0.9, numberGrows = 0.5;
inline constexpr double  numberRests = 1.1;  // seconds for which the number's last picture stays
inline constexpr double  nextSpinAfter = 1;  // seconds from the end of the numbers until the next spin
inline constexpr ClipArt youWin{"slot_quillomar2_youWin_", Media::Game, 10_fps, {560, 150}};
inline constexpr Spot    youWinAt{200, 80};  // the place of the words "you win", counted from below the header

inline constexpr Name feverStart = "slot_quillomar2_fever_start", feverReady = "slot_quillomar2_fever_logo", feverHeld = "slot_quillomar2_fever_number",
                      feverMusic = "slot_quillomar2_fever_bgm", lastSpinMusic = "slot_quillomar2_fever_lastRollLoop", feverWin = "slot_quillomar2_fever_win";

// ---- the running light

inline constexpr Name         bonusStart = "slot_quillomar2_bonus_start", bonusWin = "slot_quillomar2_bonus_youwin";
inline constexpr Art          bonusLogo{"slot_quillomar2_bonusLogo", 809, 322}, bubbles{"bubbles", 1000, 284};
inline constexpr double       introWaits = 5.4, logoRises = 1, logoSeconds = 0.84, logoRests = 3;
inline constexpr double       logoX = 75, logoFrom = 640, logoTo = 159;
extern const TotalWinSpec     bonusWinDisplay;
inline constexpr double       bubblesRise = 3;

// ---- the clams at the left and at the right, with places counted from below the header

inline constexpr ClipArt clam{"gamble_clam_", Media::Game, 4_fps, {230, 180}};
inline constexpr Art     pearl{"gamble_pearl", 64, 64}, shine{"gamble_shinning", 252, 180};
inline constexpr Spot    clamsAt[] = {{189, 122}, {540, 122}}, pearlsAt[] = {{304, 208}, {655, 208}}, shinesAt[] = {{178, 122}, {529, 122}};
inline constexpr double  pearlRises = 8,  // how far the pearl rises out of its clam before it sinks again
                         verdictY = 262;
inline constexpr Name    chooseSound = "slot_quillomar2_gamble_choose", rightSound = "slot_quillomar2_gamble_right", wrongSound = "slot_quillomar2_gamble_wrong";

}  // namespace slots::quillomar2
