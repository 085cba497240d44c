// A tournament with two knights, who have different free games and reels. The black knight brings ten free games. The
// white knight brings a number of games that is shown when the player touches him.
#include "records/slots/games/slot_dervanth.h"

#include "records/slots/usual.h"

namespace slots {

// Columns with a scatter land without a sound, since the pack's `scatterSound` is silent.
const ReelSpec slot_dervanth_reel{
    .at = {128, 172}, .pitch = {143, 132}, .cell = {132, 132},
    .scatterSound = "slot_dervanth_hush", .landSound = "slot_dervanth_stopSpin", .lastScatterFrom = 3,
    .slowedBy = {scatter}, .slowSound = "slot_dervanth_scatterLoop", .runIn = longGlide};

// With the outline and the light turned off, the numbered frame clip is what marks a won cell.
const FrameSpec slot_dervanth_winFrame{.line = "frame#_", .outlined = false, .lit = false};

// The picture to touch fills the cell of 132. The prize is 112 wide, so 10 on the left leaves 10
// on the right; 15 from the top puts it slightly below the middle, with 5 left under it. The clip
// for an opened cell has the same key as the scatter's own clip, so a change of that clip shows in
// both places. Even the smallest value, 15, is more than the ten games of `scatterGames`.
const ReelPickSpec dervanth::wildPick{
    .symbol = wild, .hint = {"pick_me", 132, 132}, .opened = "scatter_", .prize = {"freespin#", 112, 112}, .prizeAt = {10, 15},
    .values = {15, 20, 25}, .sound = "slot_dervanth_bonusClick"};

// The nine parts of the bar have no places of their own. Their widths add up to 920, which from x
// 20 ends at 940 and leaves 20 on the right too, so a wider button needs a narrower neighbour.
// `Step::openFree` stands twice: the second one follows `Step::bonus`, because the number of games
// from the wilds is known only after the touch. Three scatters also meet the condition for two, so
// the entry with 3 must stay in front. The free bar is 101 high and leaves to -104, which is just
// out of sight.
extern const SlotSpec slot_dervanthScreen{
    .id = "slot_dervanth",
    .versions = {"5001002"},
    .grid = {.sets = {"normal", dervanth::wildSet, dervanth::scatterSet}},
    .symbols = {{"S1", "icon_scatter", "scatter_", 12_fps, stays}, {"W1", "icon_wild", "sub_", 12_fps, stays},
                blinking("A", "icon_marisel"), blinking("B", "icon_horse"), blinking("C", "icon_shield"),
                blinking("D", "icon_flag"), blinking("E", "icon_a"), blinking("F", "icon_k"), blinking("G", "icon_q"),
                blinking("H", "icon_j"), blinking("I", "icon_num10"), blinking("J", "icon_num9")},
    .payback = {.payoutPercent = 99},
    .lines = {.count = 20, .picture = "line_#", .left = 110, .right = 850,
              .y = {386, 222, 508, 182, 296, 294, 420, 262, 422, 270, 306, 424, 264, 386, 222, 182, 358, 294, 346, 356},
              .box = "no#_", .boxSize = {60, 34}, .boxX = {50, 850}, .boxY = 168, .boxPitch = 41, .boxes = sidedBoxes,
              .frames = {.allAtEntry = false}, .shapes = sidedShapes},
    .reel = slot_dervanth_reel,
    .winFrame = slot_dervanth_winFrame,
    .show = {.period = 0.5},
    .winSounds = {{.fact = Fact::won, .symbols = {scatter}, .least = 3, .sound = "slot_dervanth_scatterTrigger",
                   .also = "slot_dervanth_magiclamp"},
                  {.fact = Fact::won, .symbols = {scatter}, .least = 2, .sound = "slot_dervanth_iconVardel"},
                  {.fact = Fact::won, .symbols = {wild}, .sound = "slot_dervanth_iconDervanth"},
                  {.fact = Fact::stakes, .least = 10, .sound = "slot_dervanth_mediumWin", .below = 20},
                  {.sound = "slot_dervanth_smallWin"}},
    .cues = {commonClick(Event::click), commonClick(Event::lineUp), commonClick(Event::lineDown),
             spinOf(Event::spin, "slot_dervanth_startSpin", "slot_dervanth_spinning", Stop::everything),
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::effects},
             commonCount(Stop::nothing),
             countEnds, {Event::cashCounted, "", Stop::effects}, {Event::freeTotal, "", Stop::effects},
             jackpotFanfare,
             musicOf(Event::freeMusic, "slot_dervanth_bonusLoop"),
             spinOf(Event::freeSpin, "slot_dervanth_startSpin", "slot_dervanth_spinning"),
             {Event::freeOver, "", Stop::music}},
    .free = {.bar = {.picture = {"bgFreeGames", 960, 101},
                     .games = {.at = {55, 20, 120, 60}, .size = {40}, .colour = 0xebebeb, .side = Side::Centre, .font = "chineseFont"},
                     .win = {.at = {740, 20, 175, 60}, .size = {40}, .colour = 0xffea00, .side = Side::Centre, .font = "chineseFont"},
                     .leavesTo = -104},
             .moreAtOnce = false},
    .total = totalOnly("slot_dervanthTxt", "totalWin_bg"),
    .guide = {.page = "slot_dervanth_guide0#", .pages = 4},
    .scene = {{Role::back, {"slot_dervanth_bg", 960, 570}}, {Role::freeBack, {"slot_dervanth_bgfreespin1", 960, 570}},
              {Role::reels}, {Role::frames}, {Role::boxes}, {Role::lines}, {Role::logo, {"title", 480, 36}, {240, 142}},
              {Role::grand}, {Role::major}, {Role::minor},
              {Role::lineMinus, {"btnDown", 60, 60}}, {Role::lineCount, {"bgLines", 90, 60}}, {Role::linePlus, {"btnUp", 60, 60}},
              {Role::betMinus, {"btnDown", 60, 60}}, {Role::bet, {"bgBet", 90, 60}}, {Role::betPlus, {"btnUp", 60, 60}},
              {Role::win, {"bgTotal", 180, 60}}, {Role::automatic, {"btnAuto", 160, 60}}, {Role::spin, {"btnSpin", 160, 60}}},
    .meters = {{Role::grand, {332, 76, 296, 50}},
               {Role::major, {672, 84, 176, 45}},
               {Role::minor, {112, 84, 176, 45}}},
    .bar = {.at = {20, 578},
            .lines = barDigits({8, 15, 74, 38}, 30),
            .bet = barDigits({8, 15, 74, 38}, 30),
            .total = barDigits({55, 1, 115, 30}, 23, Side::Right),
            .win = barDigits({55, 15, 115, 50}, 30, Side::Right, 0xffea00)},
    .stopButton = {"btnStop", 160, 60},
    .payLineY = 150,
    .steps = {Step::awards, Step::wins, Step::openFree, Step::firstPass, Step::collect, Step::payJackpot,
              Step::bonus, Step::openFree, Step::fillTotal},
    .moreAssets = copyWith(assetsOf(dervanth::wildPick, slot_dervanth_reel.cell), [](auto& assets) {
        // The scene has room for one free background, `slot_dervanth_bgfreespin1`. The second one
        // is named nowhere else in this spec, so it has to be added by hand to be loaded. The size
        // repeats that of `scatterBack`, and the key is copied into a string because the list
        // keeps strings of its own.
        assets.push_back({Asset::picture, std::string(dervanth::scatterBack.key), {960, 570}});
    }),
};

}  // namespace slots
