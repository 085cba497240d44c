// A forest at night, and the girl who protects it.
#include "records/slots/games/slot_velmoriad.h"

#include "records/slots/usual.h"

namespace slots {

// Describes the whole game as constant data, with no behaviour of its own. The specs for reels,
// win frame and double-up are built first and copied into the screen, so they have to stand above
// it. The screen ties sounds to events through its cues and to results through winSounds. The
// reels name no landing sound; stopSound from the header is added to the assets by hand instead,
// because no other field here mentions it.
const ReelSpec slot_velmoriad_reel{
    .at = {110, 150}, .pitch = {150, 134}, .cell = {140, 134},
    .scatterSound = "slot_velmoriad_scatter#", .slowedBy = {scatter}};

// Only the picture is named, so hues and rate keep the defaults of FrameSpec.
const FrameSpec slot_velmoriad_winFrame{.line = "frame#_"};

// The background has the same 960 by 570 as those in the scene, so it covers the whole picture.
// The screen has matching cues: opening the double-up stops everything that sounds, and losing
// stops the music.
const DoubleUpSpec slot_velmoriad_gamble{
    .panel = colourOrSuit(), .background = {"slot_velmoriad_gambleBg", 960, 570},
    .count = {.percent = 5, .from = 200, .small = 50}};

extern const SlotSpec slot_velmoriadScreen{
    .id = "slot_velmoriad",
    .versions = {"3001001", "3001001", "3001002", "5001001"},
    .symbols = {{"S1", "icon_scatter", "scatter_", 10_fps, stays},
                {"W1", "icon_velmoriad", "velmoriad_", 10_fps, stays}, {"A", "icon_owl", "owl_", 9_fps},
                {"B", "icon_fox", "fox_", 10_fps}, {"C", "icon_butterfly", "butterfly_", 8_fps},
                {"D", "icon_bluef", "bluef_", 10_fps}, {"E", "icon_redf", "redf_", 10_fps},
                {"F", "icon_A", "A_", 8_fps, restarts}, {"G", "icon_K", "K_", 8_fps, restarts},
                {"H", "icon_Q", "Q_", 8_fps, restarts}, {"I", "icon_J", "J_", 8_fps, restarts},
                {"J", "icon_10", "10_", 8_fps, restarts}, {"K", "icon_9", "9_", 8_fps, restarts}},
    .payback = {.payoutPercent = 123},
    .lines = {.count = 15, .picture = "line_#", .left = 100, .right = 860,
              .y = {347, 215, 479, 170, 202, 217, 370, 216, 260, 208, 213, 259, 367, 172, 340},
              .box = "no#_", .boxSize = {40, 40}, .boxX = {53, 870}, .boxY = 154, .boxPitch = 44,
              .boxes = {{4, 2, 12, 10, 1, 11, 13, 3, 5}, {14, 2, 9, 6, 1, 7, 8, 3, 15}}},
    .reel = slot_velmoriad_reel,
    .winFrame = slot_velmoriad_winFrame,
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_velmoriad_scatterTrigger"},
                  {.fact = Fact::won, .symbols = {wild}, .sound = "slot_velmoriad_wildWin", .times = 2},
                  {.fact = Fact::scatters, .least = 2, .sound = "slot_velmoriad_scatterWin"},
                  {.fact = Fact::won, .symbols = {"A"}, .least = 3, .sound = "slot_velmoriad_owl"},
                  {.fact = Fact::won, .symbols = {"B"}, .least = 2, .sound = "slot_velmoriad_fox"},
                  {.fact = Fact::won, .symbols = {"C"}, .least = 2, .sound = "slot_velmoriad_butterfly"},
                  {.fact = Fact::won, .symbols = {"D"}, .least = 3, .sound = "slot_velmoriad_blueFlower"},
                  {.fact = Fact::won, .symbols = {"E"}, .least = 3, .sound = "slot_velmoriad_redFlower"},
                  {.sound = "slot_velmoriad_winLine"}},
    .cues = {{Event::click, "slot_velmoriad_click"},
             {.event = Event::lineUp, .sound = "slot_velmoriad_click", .times = 2},
             {Event::lineDown, "slot_velmoriad_click"},
             {Event::lineDown, "slot_velmoriad_lineSound_#"},
             {Event::spin, "slot_velmoriad_StartSpin", Stop::everything},
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::music},
             {Event::count, "slot_velmoriad_moneyloop", Stop::effects, forever},
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             {Event::intro, "slot_velmoriad_bonusTxtAppear"},
             musicOf(Event::freeMusic, "slot_velmoriad_freegame_bgMusic"),
             {Event::freeSpin, "slot_velmoriad_StartSpin", Stop::effects},
             {Event::freeTotal, "slot_velmoriad_freegame_resultBoxAppear", Stop::music},
             {Event::freeOver, "", Stop::music},
             {Event::doubleUpOpened, "", Stop::everything},
             {Event::doubleUpLost, "", Stop::music}},
    .free = {.award = 15, .multiplier = 2,
             .bar = freeBarWithMultiplier("slot_velmoriadTxt"),
             .intro = "bonusAnimation_", .introRate = 6, .introSize = {700, 320}, .introAt = {480, 350},
             .introAgainFrom = 15},
    .total = totalWin("slot_velmoriadTxt"),
    .doubleUp = slot_velmoriad_gamble,
    .guide = {.page = "slot_velmoriad_guide0#", .pages = 4, .music = "slot_velmoriad_guidebgMusic"},
    .scene = {{Role::back, {"slot_velmoriad_bg", 960, 570}}, {Role::freeBack, {"slot_velmoriad_freegame_bg", 960, 570}},
              {Role::reels}, {Role::lines}, {Role::boxes}, {Role::frames}, {Role::grand}, {Role::major}, {Role::minor},
              {Role::lineMinus, {"btn_minus", 51, 76}}, {Role::lineCount, {"lines", 103, 76}},
              {Role::linePlus, {"btn_plus", 50, 76}}, {Role::betMinus, {"btn_minus", 51, 76}},
              {Role::bet, {"linebet", 103, 76}}, {Role::betPlus, {"btn_plus", 50, 76}}, {Role::win, {"score", 190, 76}},
              {Role::automatic, {"btn_auto", 143, 76}}, {Role::spin, {"btn_spin", 182, 76}}},
    .meters = {{Role::grand, {330, 68, 300, 50}},
               {Role::major, {110, 72, 166, 45}},
               {Role::minor, {684, 72, 166, 45}}},
    .bar = {.at = {18, 560}},
    .gambleButton = {"btn_gamble", 143, 76},
    .stopButton = {"btn_stop", 182, 76},
    .moreAssets = copyWith(AssetList{}, [](AssetList& more) { more.add(Asset::sound, velmoriad::stopSound); }).list,
};

}  // namespace slots
