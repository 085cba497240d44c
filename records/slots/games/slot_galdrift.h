#pragma once

#include "records/slots/RevealSpec.h"

namespace slots::galdrift {

extern const RevealSpec bonusGame;  // twenty tiles; the draw decides how many the player turns

// A clip that the pack contains in a smaller size than on the screen, by the factor `zoom`. Moving things need few
// details, and light and fog need the fewest.
struct ScaledClip : ClipArt {
    double zoom;

    Extent shown() const { return {size.width * zoom, size.height * zoom}; }
};
// `fleeting` is for things that are visible only for a moment.
constexpr double moving = 4. / 3, soft = 2, fleeting = 3;
constexpr ScaledClip scaledClip(Name clip, double rate, Extent size, double zoom = moving) {
    return {{clip, Media::Game, rate, {size.width / zoom, size.height / zoom}}, zoom};
}

// ---- who lies beneath the tiles

struct Face {
    Name       id;  // the server's name
    ScaledClip appears, shines;
};

enum class Power { shield, star, giant, drums };

// A hero who appears on three tiles leads the next free games, which use the strips with his name. `power` decides
// their special rule.
struct Hero : Face {
    Power power;
    Name  wins;  // played for each found tile of this hero
    Art   title;
    Name  called;        // played when the title with the hero's name is shown
    Art   back, emblem;  // `back` is the background of his free games; `emblem` lies on their bar
    Name  music;
};

constexpr ScaledClip appearing(Name clip, Extent size = {150, 150}) { return scaledClip(clip, 15_fps, size, 1); }
constexpr ScaledClip shining(Name clip, Extent size = {174, 174}) { return scaledClip(clip, 7_fps, size); }
constexpr Art        titleOf(Name key) { return {key, 760, 300}; }
constexpr Art        backOf(Name key) { return {key, 960, 570}; }
constexpr Art        emblemOf(Name key) { return {key, 394, 72}; }

inline constexpr Hero heroes[] = {
    {{"jorrelin", appearing("wallsolmere_"), shining("3jorrelin_")}, Power::shield, "slot_galdrift_jorrelinWinFreeGame",
     titleOf("txt_JorrelinFreeGame"), "slot_galdrift_jorrelinFreeGameMusic", backOf("slot_galdrift_jorrelinFreeGame1"),
     emblemOf("jorrelin_FreeGame"), "slot_galdrift_jorrelinBgmusic"},
    {{"marrovex", appearing("wallMarrovex_"), shining("3marrovex_")}, Power::star, "slot_galdrift_marrovexWinFreeGame",
     titleOf("txt_MarrovexFreeGame"), "slot_galdrift_marrovexFreeGameMusic", backOf("slot_galdrift_marrovexFreeGame1"),
     emblemOf("marrovex_FreeGame"), "slot_galdrift_marrovexBgmusic"},
    {{"brandeval", appearing("wallBrandeval_"), shining("3brandeval_")}, Power::drums, "slot_galdrift_brandevalWinFreeGame",
     titleOf("txt_BrandevalFreeGame"), "slot_galdrift_brandevalFreeGameMusic", backOf("slot_galdrift_brandevalFreeGame1"),
     emblemOf("brandeval_FreeGame"), "slot_galdrift_brandevalBgmusic"},
    {{"ivrendal", appearing("wallivrendal_"), shining("3ivrendal_")}, Power::giant, "slot_galdrift_ivrendalWinFreeGame",
     titleOf("txt_IvrendalFreeGame"), "slot_galdrift_ivrendalFreeGameMusic", backOf("slot_galdrift_ivrendalFreeGame1"),
     emblemOf("ivrendal_FreeGame"), "slot_galdrift_ivrendalBgmusic"}};

// The fog thief, who ends the series of free games.
inline constexpr Face gessomir{"gessomir", appearing("gessomir_", {150, 224}), shining("gessomir1_", {150, 224})};

const Hero* heroNamed(Name id);  // null if there is no such hero
const Face* faceNamed(Name id);  // includes the thief; null if the name is unknown

// ---- the stand-in's rules

inline constexpr int  heroGames = 5, moreGames = 3;
inline constexpr int  alike = 3;  // how many tiles must show the same hero
inline constexpr int  shieldTimes[] = {2, 2, 3, 5};
inline constexpr Name assembled = "assemble";  // the name of a line on which all five figures appear
inline constexpr Name figures[] = {"A", "B", "C", "D", "E"};
inline constexpr int  assembledPays = 100;  // as a multiple of the stake on the line

// ---- the gate, and the titles that are shown behind it

inline constexpr Art        doorLeft{"door_left", 527, 570}, doorRight{"door_right", 577, 570};
inline constexpr ScaledClip sealBreaks = scaledClip("doorFX_", 5_fps, {420, 570}, 3);
inline constexpr Name       gateSound = "slot_galdrift_gateClose";

inline constexpr ScaledClip bonusTitle = scaledClip("title_", 8_fps, {720, 200});
inline constexpr Art        matchThree{"txt_match", 760, 300}, goOn{"btn_Continue", 200, 70};
inline constexpr Name       openSound = "slot_galdrift_accesssGranted", matchSound = "slot_galdrift_matchThreeSound",
                            endsSound = "slot_galdrift_gessomirEnds";
inline constexpr Art        notDone{"txt_notDone", 760, 300}, thiefComes{"txt_gessomirAppear", 760, 300};
inline constexpr Name       appearSound = "slot_galdrift_bonusGameAppear";

// ---- the tiles

inline constexpr Art        turnThree{"txt_3symbol", 620, 48}, congratulation{"txt_congrate", 620, 110},
                            thiefEnds{"txt_gessomirUnleash", 760, 300}, featureWin{"txt_featureWin", 280, 40};
inline constexpr Caption    featureAmount{.at = {550, 0, 280, 50}, .size = {35}, .side = Side::Centre, .font = "slot_galdrift_numFont"};
inline constexpr ScaledClip vortex = scaledClip("vortex_", 8_fps, {460, 460}, fleeting);
inline constexpr Name       pickMusic = "slot_galdrift_bonusBGmusic", chooseSound = "slot_galdrift_chooseCarefully",
                            turnSound = "slot_galdrift_chooseHeroSound", movedSound = "slot_galdrift_chooseComplete",
                            thiefSound = "slot_galdrift_gessomirSound", vortexSound = "slot_galdrift_vortexAppear",
                            thiefEndsSound = "slot_galdrift_gessomirUnleashSound";

// ---- free games

inline constexpr CountRule intoBar{.percent = 10, .from = 500, .small = 5};

constexpr Caption timesWritten(Area at, int size) { return {.at = at, .size = {size}, .side = Side::Centre, .font = "slot_galdrift_numFont"}; }
inline constexpr Caption timesOnBar = timesWritten({306, 10, 80, 50}, 42);

// A shield with the multiplier. It covers the win field until the multiplier moves to the bar.
inline constexpr Spot       shieldAt{471, 566};  // the shield's middle
inline constexpr ScaledClip shieldBreaks = scaledClip("shieldBreak_", 10_fps, {210, 150});
inline constexpr Caption    timesOnShield = timesWritten({-70, -38, 140, 76}, 64);

// The hero Marrovex is a wild in the middle cell. Whenever the multiplier rises, he lights a star.
inline constexpr Symbol     flyingWild{"W1", {}, "marrovexwild_", 10_fps, stays};
inline constexpr int        flyingColumn = 3, flyingRow = 2;
inline constexpr ScaledClip lamplighter = scaledClip("lamplighter_", 10_fps, {300, 240}),
                            starLights = scaledClip("star_", 10_fps, {200, 200}, soft);
inline constexpr Name       riseSound = "slot_galdrift_IncreaseMultiplier";

// The hero Brandeval drums, and lightning turns cells wild.
inline constexpr ScaledClip drummer = scaledClip("drummer_", 10_fps, {300, 280}),
                            bolt = scaledClip("bolt_", 15_fps, {120, 480}, fleeting);
inline constexpr Art        struckWild{"struckWild", 164, 140};

// The giant Ivrendal breaks through the wall, and fills the middle column.
inline constexpr int        giantColumn = 3;
inline constexpr Art        giantBack{"ivrendalReel_bg", 168, 420};
inline constexpr ScaledClip giantLight = scaledClip("light_", 10_fps, {210, 460}, soft),
                            giant = scaledClip("ivrendal_", 8_fps, {200, 464}),
                            giantSign = scaledClip("ivrendalWild_", 10_fps, {168, 480});
inline constexpr ScaledClip wallCracks = scaledClip("ivrendalBreak_", 15_fps, {640, 560}, fleeting),
                            wallBreaks = scaledClip("ivrendalBreak2_", 15_fps, {640, 560}, fleeting),
                            dustSettles = scaledClip("ivrendalbreak3_", 10_fps, {400, 300}, fleeting);
inline constexpr Name       wallSound = "slot_galdrift_ivrendalDoorClose", breakSound = "slot_galdrift_ivrendalGateOpen";

// ---- elsewhere

inline constexpr Name       lastScatterSound = "slot_galdrift_StopSpin";  // for a fourth scatter, on the last reel
inline constexpr ScaledClip assembleTitle = scaledClip("txtAssemble_", 8_fps, {720, 180});
inline constexpr Name       assembleFallSound = "slot_galdrift_fallDownSound", assembleSound = "slot_galdrift_assembleSound";
inline constexpr Name       totalSound = "slot_galdrift_totalWinBoxAppear", totalVoice = "slot_galdrift_missionAccomplish";

struct Press {
    Role button;
    Name sound;
};
inline constexpr Name  clickSound = "slot_galdrift_click";
inline constexpr Press presses[] = {{Role::betPlus, "slot_galdrift_betPlus"}, {Role::betMinus, "slot_galdrift_betMinus"},
                                    {Role::spin, clickSound}, {Role::automatic, clickSound}};

}  // namespace slots::galdrift
