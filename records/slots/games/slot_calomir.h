#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::calomir {

extern const RevealSpec bonusGame;  // twelve coins; the player turns as many as the chosen entry of `Jackpot::lists` has letters

// ---- levels

inline constexpr int levels = 5;
inline constexpr int levelStakes[levels] = {50, 58, 70, 84, 104};  // how many stakes the whole bet has at each level
inline constexpr int goldPays = 3;                                 // gold pays this many times as much as jade

struct Treasure {
    Name code, jade, gold;  // the symbol's code, and its pictures in jade and in gold
    int  goldFrom;          // the level of the bet from which the treasure is gold

    Symbol at(int level) const { return {.code = code, .picture = level < goldFrom ? jade : gold, .showing = blinks}; }
};
inline constexpr Treasure treasures[] = {{"A", "icon_FengA_001", "icon_FengB_001", 5}, {"B", "icon_ShipA_001", "icon_ShipB_001", 4},
                                         {"C", "icon_GuiA_001", "icon_GuiB_001", 3}, {"D", "icon_YbA_001", "icon_YbB_001", 2}};
const Treasure* goldAt(int level, Name code);  // null if the symbol is of jade at this level, or no treasure

inline constexpr Art    levelIcon{"ASicon_#", 32, 32};
inline constexpr Spot   firstLevelIcon{787, 73};
inline constexpr double levelIconPitch = 33;

// ---- won cells

inline constexpr Art wonPlate{"icon_FengA_002", 132, 132};
std::string          goldPlate(const Treasure&);  // lies on `wonPlate`, behind a golden symbol

struct Flourish {  // a clip that replaces a won symbol
    Name   code, clip;
    double rate;
    Area   at;  // counted from the cell's corner
};
inline constexpr Flourish flourishes[] = {{scatter, "scatter_", 5_fps, {-23, -26, 178, 184}},
                                          {wild, "wild_", 7_fps, {-30, -32, 193, 193}}};

inline constexpr Art freeBanner{"txt_freegame", 620, 200};

// ---- bats and their bowl

inline constexpr ClipArt bat{"bat_", Media::Game, 15_fps, {64, 44}};
inline constexpr Name    batSound = "slot_calomir_batFlying", bowlSound = "slot_calomir_bowlClosing";

inline constexpr Area    bowlPlace{398, 33, 164, 140};
inline constexpr Art     bowl{"bFull#", 164, 140};  // three pictures; each shows the bowl fuller than the last
inline constexpr ClipArt bowlCloses{"bClose_", Media::Game, 10_fps}, bowlShakes{"bShake_", Media::Game, 8_fps};

// ---- the coins

struct Jackpot {
    Role              meter;
    char              letter;  // stands for this jackpot in `lists`
    Name              turns, lies, wins, sound;
    Art               board;
    std::vector<Name> lists;  // the possible orders of coins that lead to this jackpot, with a letter for each coin
};
const std::vector<Jackpot>& jackpots();

inline constexpr Art     coinsTitle{"txt_bonus", 640, 60};
inline constexpr Name    coinFlips = "coin_";
inline constexpr Name    coinMusic = "slot_calomir_coinFeatureBgMusic";
inline constexpr Name    coinsSound = "slot_calomir_coinBurst", coinTouchSound = "slot_calomir_coinPick", coinFlipSound = "slot_calomir_coinFlip";
inline constexpr Caption wonAmount{.at = {400, 370, 400, 90}, .size = {75}, .side = Side::Centre, .font = "slot_calomir_Txt"};

}  // namespace slots::calomir
