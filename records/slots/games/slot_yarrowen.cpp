// A garden house in the rain. Three water spouts open a stage at the pond, where umbrellas hide free games and their
// multiplier.
#include "records/slots/games/slot_yarrowen.h"

namespace slots {

// The screen below reads this stage for its assets while it is itself being initialised, so the
// definition has to stay above it.
const RevealSpec yarrowen::bonusGame = chainedStage(
    "slot_yarrowenTxt", coversAt({180, 161}, {{140, 290}, {370, 240}, {610, 246}, {826, 296}, {300, 446}, {670, 450}}, 3),
    {{.kind = winsGames, .values = {1, 2, 2, 3, 3, 5}, .from = 5}, {.kind = winsTimes, .values = {1, 1}, .from = 1}});

extern const SlotSpec slot_yarrowenScreen = copyWith(chainedSlot("slot_yarrowen", 10), [](SlotSpec& s) {
    s.versions = {"5001002"};
    s.grid.window = WindowFormat::displayedCodes;
    s.symbols = {{"S1", "icon_scatter", "scatter_", 8_fps, restarts}, {"W1", "icon_wild", "wild_", 8_fps, restarts},
                 {"B1", "icon_bonus", "bonus_", 8_fps, restarts},     {"A", "icon_fish", "fish_", 7_fps, restarts},
                 {"B", "icon_door", "door_", 9_fps, restarts},        {"C", "icon_flower", "flower_", 9_fps, restarts},
                 {"D", "icon_tree", "tree_", 10_fps, restarts},       {"E", "icon_fan", "fan_", 3_fps, restarts},
                 {"F", "icon_slipper", "slipper_", 3_fps, restarts},  {"G", "icon_cup", "cup_", 3_fps, restarts},
                 {"H", "icon_umbrella", "umbrella_", 3_fps, restarts}};
    s.lines = {.count = 15, .picture = "line_#", .left = 123, .right = 846,
               .y = {354, 228, 479, 186, 216, 259, 395, 264, 270, 230, 224, 268, 381, 186, 352},
               .box = "num#_", .boxSize = {46, 38}, .boxX = {78, 844}, .boxY = 168, .boxPitch = 42,
               .boxes = {{4, 2, 12, 10, 1, 11, 13, 3, 5}, {14, 2, 9, 6, 1, 7, 8, 3, 15}}};
    // The pitch is 10 wider than the cell but no higher, so there is a gap between the reels and
    // none between the rows.
    s.reel = {.at = {135, 160}, .pitch = {140, 130}, .cell = {130, 130}, .first = 1, .step = 0.4};

    constexpr Name freeMusic = "slot_yarrowen_free_bgm", start = "slot_yarrowen_startRoll";
    s.winSounds = {{.fact = Fact::stakes, .least = 1, .sound = "slot_yarrowen_win"}};
    // One event can stand in several cues: click has its common sound and the music, freeSpin the
    // music and start. For freeSpin the cue that stops everything comes first in the list, ahead
    // of start.
    s.cues = {commonClick(Event::click), commonClick(Event::lineUp), commonClick(Event::lineDown),
              musicOf(Event::click, yarrowen::music), musicOf(Event::lineUp, yarrowen::music), musicOf(Event::lineDown, yarrowen::music),
              musicOf(Event::spin, yarrowen::music, Stop::everything), {Event::started, start},
              {Event::landed, "", Stop::effects},
              {Event::lineOver, "slot_yarrowen_line"},
              commonCount(Stop::effects), {Event::counted, "", Stop::effects}, jackpotFanfare,
              {Event::intro, "slot_yarrowen_bonus_start"},
              musicOf(Event::bonusOver, freeMusic, Stop::music),
              musicOf(Event::freeSpin, freeMusic, Stop::everything), {Event::freeSpin, start}};

    s.free = {.award = 3, .bar = spinsLeftBar({196, 24, 84, 50}, {690, 24, 190, 50}, 0xffea00)};
    // The multiplier has to be set after free as a whole, since that assignment would overwrite
    // it. spinsLeftBar is given only two areas, neither of them for the multiplier.
    s.free.bar.multiplier = barDigits({460, 24, 70, 50}, 34, Side::Centre, 0xffea00);
    s.free.bar.times = "#";
    s.free.bar.comesIn = 0;
    s.free.bar.leavesTo = -11;
    s.steps = introBeforeBonus;
    s.guide = {.page = "slot_yarrowen_guide#", .pages = 4};

    const Art minus = chainedButton("btn_minus", 61, 73), plus = chainedButton("btn_add", 61, 73);
    // grand, major and minor have neither picture nor place here; the entries of meters with the
    // same roles supply both.
    s.scene = {{Role::back, {"slot_yarrowen_bg", 960, 570}}, {Role::freeBack, {"slot_yarrowen_free_bg", 960, 570}},
               {Role::grand}, {Role::major}, {Role::minor}, {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes},
               {Role::lineMinus, minus, {2, 566}}, {Role::lineCount, {"box_lines", 92, 73}, {65, 565}}, {Role::linePlus, plus, {159, 566}},
               {Role::betMinus, minus, {226, 566}}, {Role::bet, {"box_linebet", 92, 73}, {289, 565}}, {Role::betPlus, plus, {383, 566}},
               {Role::win, {"box_score", 184, 73}, {450, 565}},
               {Role::automatic, chainedButton("btn_auto", 154, 66), {640, 568}},
               {Role::spin, chainedButton("btn_spin", 154, 66), {802, 568}}};
    // The number's area and its plate are placed separately: the grand number begins at x 346, 9
    // inside its plate at 337. If one moves, the other has to move by the same amount.
    s.meters = {{.role = Role::grand, .at = {346, 103, 266, 50}, .plate = {"box_random", 286, 84},
                 .plateAt = {337, 76}, .fontSize = 30},
                {.role = Role::major, .at = {759, 102, 158, 45}, .plate = {"box_major", 178, 80}, .plateAt = {749, 76},
                 .fontSize = 26},
                {.role = Role::minor, .at = {42, 102, 158, 45}, .plate = {"box_minor", 178, 80}, .plateAt = {33, 76},
                 .fontSize = 26}};
    // These areas are counted from the corner of each box, which is why lines and bet can share
    // one although their boxes stand at x 65 and 289. total and win lie in the same score box,
    // total above win.
    s.bar = {.lines = barDigits({3, 25, 85, 42}, 30), .bet = barDigits({3, 25, 85, 42}, 30),
             .total = barDigits({63, 7, 108, 30}, 24, Side::Right), .win = barDigits({63, 29, 108, 42}, 30, Side::Right, 0xffea00)};
    s.stopButton = chainedButton("btn_stop", 154, 66);

    AssetList more{assetsOf(yarrowen::bonusGame)};
    more.add(yarrowen::ready);
    s.moreAssets = more.list;
});

}  // namespace slots
