#pragma once

#include "records/slots/cells.h"
#include "records/slots/RunningLightSpec.h"

namespace slots::brennark {

extern const RunningLightSpec runningLight;

inline constexpr TallySpec tally{.dims = false};
inline constexpr Art       plate{"cellGround", 150, 116};  // lies behind animations on a cell
inline constexpr Art       shade{"boxShadow", 150, 116};   // lies over animations on a cell
inline constexpr FeverSpec fever{.plate = plate, .holds = false, .after = 2.5};
inline constexpr ClipArt   frame{"frame_", Media::Game, 12_fps, {164, 122}};  // lies around a won cell
inline constexpr Spot      frameAt{-7, -3};
// In a fever, one symbol stays wherever it appears. This circle marks a cell where it has just appeared.
inline constexpr ClipArt   circle{"redCircle_", Media::Game, 10_fps, {144, 112}};

// The symbol of a fever: its name in the names of pictures, and its sound, which is also played for won lines.
struct FeverSymbol {
    Name code, name, call;
};
inline constexpr FeverSymbol feverSymbols[] = {{"A", "yusai", "slot_brennark_yusai"},         {"B", "swordman", "slot_brennark_swordman"},
                                               {"C", "vellister", "slot_brennark_vellister"}, {"D", "tessalin", "slot_brennark_tessalin"},
                                               {"E", "girl", "slot_brennark_girl"},           {"F", "horse", "slot_brennark_horse"},
                                               {"G", "fan", "slot_brennark_fan"},             {"H", "bow", "slot_brennark_bow"}};

// Soldiers and their captain, who march above the reels.
struct Marcher {
    Name clips[2][2];  // first index: by day, by night; second index: walking, running
    Area at;
};
inline constexpr Marcher marchers[] = {
    {{{"daySoldier_walk_", "daySoldier_run_"}, {"nightSoldier_walk_", "nightSoldier_run_"}}, {90, 49, 200, 118}},
    {{{"tessalinDayWalk_", "tessalinDayRun_"}, {"tessalinNightWalk_", "tessalinNightRun_"}}, {670, 46, 200, 121}}};
inline constexpr double marchRates[] = {4, 6};

struct Scenery {
    ClipArt clip;
    Spot    at;
};
inline constexpr Scenery logo{{"brennark_logo_", Media::Game, 8_fps, {340, 96}}, {310, 77}};
inline constexpr Scenery logoFire{{"bonusfire_", Media::Game, 24_fps, {420, 120}}, {270, 70}};
inline constexpr Scenery sideFires[] = {{{"fireLeft_", Media::Game, 12_fps, {219, 570}}, {0, 70}},
                                        {{"fireRight_", Media::Game, 12_fps, {219, 570}}, {741, 70}}};

// A board drops in front of the reels, opens and shows the fever's symbol, closes and flies away.
inline constexpr Scenery boardDrops{{"wood_drop_", Media::Game, 12_fps, {422, 438}}, {526, 0}},
    boardFlies{{"wood_fly_", Media::Game, 12_fps, {514, 219}}, {223, 219}};
inline constexpr Spot    boardAt{223, 219};
inline constexpr Extent  boardSize{514, 219};
inline constexpr Name    boardMoves[] = {"woodOpen", "woodClose"};  // the symbol's name follows these names
inline std::string       boardOf(Name move, Name name) { return std::string(move).append("_").append(name).append("_"); }
inline constexpr double  feverAfterLines = 0.5;
// Seconds from the fever's start until the board drops, and from the board's opening until it closes.
inline constexpr double  boardAfter = 2, boardStays = 3;
inline constexpr Name    boardSound = "slot_brennark_fevergame";

// ---- before and after the running light

inline constexpr Name      shing = "slot_brennark_shing", gong = "slot_brennark_dong", trigger = "slot_brennark_scatterTrigger";
inline constexpr double    scatterGap = 0.5, gongSeconds = 1.5, triggerSeconds = 4;
inline constexpr double    bonusStays = 2;  // seconds for which the amount is shown before it is counted
inline constexpr CountRule bonusCount{.percent = 1, .from = 100, .small = 1};

// ---- the duel

enum Deed { standsBy, isReady, fights, wins, laughs, loses, draws };
struct DeedClip {
    double rate;
    bool   loops = false;
};
inline constexpr DeedClip deeds[] = {{5_fps}, {.rate = 4_fps, .loops = true}, {12_fps}, {5_fps},
                                     {.rate = 4_fps, .loops = true}, {4_fps}, {5_fps}};

// A fighter of the duel. Places are counted from below the header. The plates show the fighter's
// portrait and weapon: one below the other, and side by side after the fighter has won.
struct Fighter {
    Name side;      // the value that the player's choice sends
    Name clips[7];  // one for each `Deed`
    Area at;
    Art  plates[2];
    Spot platesAt[2], wonAt[2];
    // The sounds of this fighter's victory: if the player has chosen this fighter, and if not.
    Name wonAsPicked, wonUnpicked;
};
inline constexpr Fighter fighters[] = {
    {"B", {"tlStandby_", "tlReady_", "tlFight_", "tlWin_", "tlLaugh_", "tlLose_", "tlDraw_"}, {26, 8, 348, 476},
     {{"txt_Tessa", 72, 70}, {"txt_Lin", 72, 70}}, {{24, 50}, {24, 120}}, {{294, 130}, {366, 130}},
     "slot_brennark_gamble_tessalinwinSelect", "slot_brennark_gamble_tessalinwin"},
    {"P", {"CA_standby_", "CA_ready_", "CA_fight_", "CA_win_", "CA_laugh_", "CA_lose_", "CA_draw_"}, {598, 8, 348, 476},
     {{"txt_Corb", 72, 70}, {"txt_Axe", 72, 70}}, {{864, 50}, {864, 120}}, {{544, 130}, {616, 130}},
     "slot_brennark_gamble_corbaxewinSelect", "slot_brennark_gamble_corbaxewin"}};
inline constexpr double lunge = 110;  // how far the fighters step towards each other
inline constexpr Art    versus{"txt_VS", 120, 100}, wordBanner{"blood", 420, 190};
inline constexpr Art    fightWord{"fight", 400, 130}, winWord{"win", 400, 130}, drawWord{"draw", 400, 130};
inline constexpr Spot   versusAt{420, 200}, bannerAt{480, 285};
inline constexpr Name   chooseSound = "slot_brennark_gamble_choose", fightSound = "slot_brennark_gamble_startfight", drawSound = "slot_brennark_gamble_drawSelect";

}  // namespace slots::brennark
