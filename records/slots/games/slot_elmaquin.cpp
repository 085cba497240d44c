// A lamp-maker's market. Three lamps open her stall, where other lamps contain money and free games.
#include "records/slots/games/slot_elmaquin.h"

#include "records/slots/usual.h"

namespace slots {

// Five columns of 120 with gaps of 10 reach from 160 to 800. The lines and their boxes below are
// placed around these edges, so they must move with the reels.
const ReelSpec slot_elmaquin_reel{
    .at = {160, 186}, .pitch = {130, 120}, .cell = {120, 120}, .landSound = "slot_elmaquin_stopSpin",
    .slowedBy = {scatter}, .runIn = longGlide};

// Only the outline is turned off here; the other settings of the frame keep their defaults.
const FrameSpec slot_elmaquin_winFrame{.line = "frame#_", .outlined = false};

// Three lamps stand over the gaps between the four lower ones, and both rows have their middle at
// x 480. The function changes the finished covers by reference, so all seven get the same place
// and scale for the prize. The comma keeps both assignments inside the loop, which has no braces.
// Each kind of prize has its own list, and the same number can stand in both: a 5 may mean games
// or money.
const RevealSpec elmaquin::bonusGame = usualStage(
    "slot_elmaquinTxt", 3,
    copyWith(coversAt({160, 143}, {{280, 228}, {480, 228}, {680, 228}, {180, 432}, {380, 432}, {580, 432}, {780, 432}}, 4),
             [](auto& lamps) {
                 // The prize stands on the lamp's smoke.
                 for (Cover& lamp : lamps) lamp.prizeAt = {0, -58}, lamp.prizeScale = 0.8;
             }),
    {{winsGames, {3, 4, 5, 8}}, {winsMoney, {2, 3, 5, 10}}});

// The nine parts of the bar have no places of their own. Their widths add up to 900, which from x
// 30 ends at 930 and leaves 30 on the right too. The stop button has the size of the spin button,
// so it can take its place without moving the row. Each of the 20 lines has its own entry in `.y`,
// so the count and that list must change together. Three scatters also meet the condition for two,
// so the entry with 3 stays in front.
extern const SlotSpec slot_elmaquinScreen{
    .id = "slot_elmaquin",
    .versions = {"3001002", "3001002", "3001002", "5001002"},
    .symbols = {{"S1", "icon_magiclamp", "magiclamp_", 12_fps, stays},
                {"W1", "icon_elmaquin", "elmaquin_", 12_fps, stays}, blinking("A", "icon_princess"),
                blinking("B", "icon_genie"), blinking("C", "icon_monkey"), blinking("D", "icon_castle"),
                blinking("E", "icon_carpet"), blinking("F", "icon_sword"), blinking("G", "icon_money"),
                blinking("H", "icon_ring"), blinking("I", "icon_pot"), blinking("J", "icon_fruit")},
    .payback = {.payoutPercent = 100},
    .lines = {.count = 20, .picture = "line_#", .left = 144, .right = 815,
              .y = {378, 226, 492, 188, 298, 292, 412, 262, 414, 268, 302, 414, 264, 380, 226, 188, 378, 296, 340, 366},
              .box = "no#_", .boxSize = {60, 32}, .boxX = {84, 816}, .boxY = 176, .boxPitch = 38, .boxes = sidedBoxes,
              .frames = {.allAtEntry = false}, .shapes = sidedShapes},
    .reel = slot_elmaquin_reel,
    .winFrame = slot_elmaquin_winFrame,
    .winSounds = {{.fact = Fact::won, .symbols = {scatter}, .least = 3, .sound = "slot_elmaquin_scatterTrigger",
                   .also = "slot_elmaquin_magiclamp"},
                  {.fact = Fact::won, .symbols = {scatter}, .least = 2, .sound = "slot_elmaquin_magiclamp"},
                  {.fact = Fact::won, .symbols = {wild}, .sound = "slot_elmaquin_elmaquin"},
                  {.fact = Fact::stakes, .least = 10, .sound = "slot_elmaquin_mediumWin", .below = 20},
                  {.sound = "slot_elmaquin_smallWin"}},
    .cues = {commonClick(Event::click), commonClick(Event::lineUp), commonClick(Event::lineDown),
             spinOf(Event::spin, "slot_elmaquin_startSpin", "slot_elmaquin_spinning", Stop::everything),
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::effects},
             commonCount(Stop::nothing),
             countEnds, {Event::cashCounted, "", Stop::effects}, {Event::freeTotal, "", Stop::effects},
             jackpotFanfare,
             {Event::bonus, "", Stop::everything},
             musicOf(Event::freeMusic, "slot_elmaquin_bonusLoop"),
             spinOf(Event::freeSpin, "slot_elmaquin_startSpin", "slot_elmaquin_spinning")},
    .free = {.bar = copyWith(freeBar("slot_elmaquinTxt"), [](FreeBar& bar) {  // the bar covers the meters
        // Only the height changes; the width and the key stay as `freeBar` sets them.
        bar.picture.height = 116;
        // One assignment sets both numbers, so the games and the win stay on the same level in the
        // higher bar.
        bar.games.at.y = bar.win.at.y = 28;
    }), .moreAtOnce = false},
    .total = totalOnly("slot_elmaquinTxt", "totalWin_bg"),
    .guide = {.page = "slot_elmaquin_guide0#", .pages = 4},
    .scene = {{Role::back, {"bg_fg", 960, 570}}, {Role::freeBack, {"bg_main", 960, 570}}, {Role::reels}, {Role::frames},
              {Role::boxes}, {Role::lines}, {Role::logo, {"gamelogo", 400, 58}, {280, 134}},
              {Role::grand}, {Role::major}, {Role::minor},
              {Role::lineMinus, {"btn_minus", 56, 74, "_active"}}, {Role::lineCount, {"bar_lines", 102, 74}},
              {Role::linePlus, {"btn_add", 56, 74, "_active"}}, {Role::betMinus, {"btn_minus", 56, 74, "_active"}},
              {Role::bet, {"bar_linebet", 102, 74}}, {Role::betPlus, {"btn_add", 56, 74, "_active"}},
              {Role::win, {"bar_score", 190, 74}}, {Role::automatic, {"btn_auto", 141, 76, "_active"}},
              {Role::spin, {"btn_spin", 141, 76, "_active"}}},
    .meters = {{Role::grand, {332, 111, 296, 50}, {"box_randomjackpot", 316, 96}, {322, 68}},
               {Role::major, {728, 130, 176, 45}, {"box_major", 196, 96}, {718, 84}},
               {Role::minor, {50, 130, 176, 45}, {"box_minor", 200, 96}, {36, 84}}},
    .bar = {.at = {30, 560},
            .lines = barDigits({13, 20, 76, 50}, 30),
            .bet = barDigits({9, 20, 84, 50}, 30),
            .total = barDigits({62, 4, 115, 30}, 23, Side::Right),
            .win = barDigits({62, 24, 115, 50}, 30, Side::Right, 0xffea00)},
    .stopButton = {"btn_stop", 141, 76, "_active"},
    .payLineY = 166,
    .moreAssets = copyWith(AssetList{assetsOf(elmaquin::bonusGame)}, [](AssetList& more) {
        // No other field of this spec names this sound, so it must be added here to be loaded with
        // the game. `AssetList` is used for its `add`, and `.list` then takes out the plain list
        // that `.moreAssets` holds.
        more.add(Asset::sound, elmaquin::suspenseSound);
    }).list,
};

}  // namespace slots
