// An old billiard room with five fixed lines. Three golden balls lead to a table where the player sinks three balls.
#include "records/slots/games/slot_cassiven.h"

#include "records/slots/usual.h"

namespace slots {

// The cells touch from top to bottom and have gaps of 14 from side to side. Five columns reach
// from 122 to 838, so the lines below, from 106 to 854, stick out by 16 on both sides.
const ReelSpec slot_cassiven_reel{
    .at = {122, 160}, .pitch = {146, 132}, .cell = {132, 132}, .landSound = "slot_cassiven_stopSpin", .first = 0, .step = 0.3};

// The six balls form a triangle of one, two and three, level around y 330. The list of prizes is
// longer than the number of balls and has the 5 twice, so it is not a set of different values.
const RevealSpec cassiven::bonusGame = usualStage(
    "slot_cassivenTxt", 3, coversAt({124, 119}, {{440, 330}, {570, 258}, {570, 402}, {700, 190}, {700, 330}, {700, 470}}, 6),
    {{winsMoney, {2, 3, 5, 5, 8, 10, 25}}});

extern const SlotSpec slot_cassivenScreen{
    .id = "slot_cassiven",
    .versions = {"3001002", "3001002", "3001003", "5001002"},
    .grid = {.window = WindowFormat::codes, .sets = {"normal"}},
    .symbols = {{"S1", "S1", "S1_", 10_fps}, {"W1", "W1", "W1_", 10_fps}, {"A", "A", "A_", 10_fps},
                {"B", "B", "B_", 10_fps}, {"C", "C", "C_", 10_fps}, {"D", "D", "D_", 10_fps}, {"E", "E", "E_", 10_fps},
                {"F", "F", "F_"}, {"G", "G", "G_"}, {"H", "H", "H_"}, {"I", "I", "I_"}},
    .payback = {.payoutPercent = 65},
    .lines = {.count = 5, .picture = "line#", .left = 106, .right = 854,
              .box = "ball#_", .boxSize = {48, 48}, .boxX = {60, 852}, .boxY = 174, .boxPitch = 80,
              .boxes = {{4, 2, 1, 3, 5}, {4, 2, 1, 3, 5}}, .frames = {.played = 1}},
    .reel = slot_cassiven_reel,
    .winFrame = {.line = "frame#_"},
    .show = {.firstBeats = 1, .beats = 1},
    .winSounds = {{.fact = Fact::stakes, .least = 20, .sound = "slot_cassiven_bigWin"},
                  {.sound = "slot_cassiven_smallWin"}},
    .cues = {commonClick(Event::click),
             {.event = Event::spin, .sound = "slot_cassiven_startSpin", .stop = Stop::everything, .then = "slot_cassiven_spinning"},
             {Event::landed, "", Stop::loops},
             {Event::drawFailed, "", Stop::loops},
             commonCount(Stop::nothing),
             {Event::counted, "", Stop::effects}},
    .guide = {.page = "slot_cassiven_guide0#", .pages = 3},
    .scene = withBar({{Role::back, {"cassiven_bg", 960, 570}}, {Role::picture, {"cassivenStick", 840, 26}, {60, 98}},
                      {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes}, {Role::logo, {"logo", 560, 88}, {200, 74}}},
                     {.minus = "minus", .plus = "plus", .lines = "txt_line", .bet = "txt_lineBet", .win = "txt_win",
                      .automatic = "btn_auto", .spin = "btn_spin", .fixedLines = true}),
    .bar = {.at = {69, 562}},
    .stopButton = {"btn_stop", 182, 76},
    .payLineY = 128,
    .counts = {.collect = Collect::beforeBonus},
    .cash = false,
    .moreAssets = assetsOf(cassiven::bonusGame),
};

}  // namespace slots
