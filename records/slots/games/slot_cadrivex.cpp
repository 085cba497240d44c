// Drums at a waterhole on the savannah.
#include "records/slots/usual.h"

namespace slots {

// Cells of 130 at a distance of 140 leave 10 between columns, while the rows touch, as 130 down is
// just the height of a cell. The top edge at 160 is also boxY of the lines below, so reels and
// line boxes start at the same height and should be moved together.
const ReelSpec slot_cadrivex_reel{
    .at = {134, 160}, .pitch = {140, 130}, .cell = {130, 130},
    .scatterSound = "slot_cadrivex_scatter#", .landSound = "slot_cadrivex_StopSpin", .slowedBy = {scatter}};

// Only the clip of the lines is set; the other members keep the defaults of FrameSpec. Being const
// without extern, this record and its two neighbours are visible in this file only.
const FrameSpec slot_cadrivex_winFrame{.line = "f#_"};

// Doubling up is spread over several fields of the screen: this record goes into doubleUp, its
// button is gambleButton, and the cues for doubleUpOpened and doubleUpLost handle the sound. A
// change to one of them should take the others into account.
const DoubleUpSpec slot_cadrivex_gamble{
    .panel = colourOrSuit(), .background = {"slot_cadrivex_gambleBg", 960, 570},
    .count = {.percent = 5, .from = 200, .small = 50}};

extern const SlotSpec slot_cadrivexScreen{
    .id = "slot_cadrivex",
    .versions = {"5001002"},
    .symbols = {{"S1", "icon_scatter", "scat_", 9_fps, stays}, {"W1", "icon_wild", "wild_", 7_fps, stays},
                {"A", "icon_ele", "elep_", 9_fps}, {"B", "icon_xiniu", "xin_", 8_fps},
                {"C", "icon_crane", "crane_", 8_fps}, {"D", "icon_zebra", "zeb_", 9_fps},
                {"E", "icon_cow", "cow_", 7_fps}, {"F", "icon_a", "a_", 9_fps}, {"G", "icon_k", "k_", 9_fps},
                {"H", "icon_q", "q_", 9_fps}, {"I", "icon_j", "j_", 9_fps}, {"J", "icon_10", "10_", 9_fps},
                {"K", "icon_9", "9_", 9_fps}},
    .payback = {.payoutPercent = 115},
    .lines = {.count = 15, .picture = "lines_#", .left = 125, .right = 833,
              .y = {352, 220, 484, 176, 223, 231, 396, 206, 209, 218, 221, 264, 374, 176, 305},
              .box = "no_#_", .boxSize = {39, 40}, .boxX = {86, 833}, .boxY = 160, .boxPitch = 44,
              .boxes = {{4, 2, 12, 10, 1, 11, 13, 3, 5}, {14, 2, 9, 6, 1, 7, 8, 3, 15}}},
    .reel = slot_cadrivex_reel,
    .winFrame = slot_cadrivex_winFrame,
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_cadrivex_scatterTrigger"},
                  {.fact = Fact::won, .symbols = {wild}, .sound = "slot_cadrivex_wildWin"},
                  {.fact = Fact::scatters, .least = 2, .sound = "slot_cadrivex_scatterWin"},
                  {.fact = Fact::won, .symbols = {"A", "B", "C", "D", "E"}, .least = 3,
                   .sound = "slot_cadrivex_animalWin"},
                  {.sound = "slot_cadrivex_lineWin"}},
    .cues = {{.event = Event::click, .sound = "slot_cadrivex_click", .from = Media::Default},
             {.event = Event::lineUp, .sound = "slot_cadrivex_click", .times = 2, .from = Media::Default},
             {.event = Event::lineDown, .sound = "slot_cadrivex_click", .from = Media::Default},
             {.event = Event::lineDown, .sound = "slot_cadrivex_lineSound_#", .from = Media::Default},
             {Event::spin, "slot_cadrivex_StartSpin", Stop::everything},
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::music},
             {Event::count, "slot_cadrivex_moneyloop", Stop::effects, forever},
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             {Event::intro, "slot_cadrivex_bonusTxtAppear"},
             {Event::freeSpin, "slot_cadrivex_StartSpin", Stop::effects},
             {Event::freeTotal, "slot_cadrivex_scatterWin"},
             {Event::freeOver, "", Stop::music},
             {Event::doubleUpOpened, "", Stop::everything},
             {Event::doubleUpLost, "", Stop::music}},
    .free = {.award = 15, .multiplier = 3,
             .bar = copyWith(freeBarWithMultiplier("cadrivex_fgTxt"), [](FreeBar& bar) { bar.times = "x3", bar.comesFrom = -101, bar.leavesTo = -67; }),
             .intro = "fg_", .introRate = 6, .introSize = {700, 320}, .introAt = {480, 355}, .introAgainFrom = 15},
    .total = totalWin("cadrivex_fgTxt"),
    .doubleUp = slot_cadrivex_gamble,
    .guide = {.page = "slot_cadrivex_guide0#", .pages = 4, .music = "slot_cadrivex_guidebgMusic"},
    .scene = {{Role::back, {"slot_cadrivex_bg", 960, 570}}, {Role::freeBack, {"slot_cadrivex_freegame_bg", 960, 570}},
              {Role::reels}, {Role::lines}, {Role::boxes}, {Role::frames}, {Role::grand}, {Role::major}, {Role::minor},
              {Role::lineMinus, {"btn_minus", 51, 76}}, {Role::lineCount, {"bar_lines", 103, 76}},
              {Role::linePlus, {"btn_plus", 50, 76}}, {Role::betMinus, {"btn_minus", 51, 76}},
              {Role::bet, {"bar_linebet", 103, 76}}, {Role::betPlus, {"btn_plus", 50, 76}},
              {Role::win, {"bar_score", 190, 76}}, {Role::automatic, {"btn_auto", 143, 76}},
              {Role::spin, {"btn_spin", 182, 76}}},
    .meters = {{Role::grand, {330, 68, 300, 50}},
               {Role::major, {134, 72, 170, 45}},
               {Role::minor, {654, 72, 170, 45}}},
    .bar = {.at = {18, 560}},
    .gambleButton = {"btn_gamble", 143, 76},
    .stopButton = {"btn_stop", 182, 76},
    .payLineY = 130,
};

}  // namespace slots
