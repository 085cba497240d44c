// A photographer's toyshop.
#include "records/slots/nineLines.h"

namespace slots {

extern const SlotSpec slot_palvorinScreen = copyWith(nineOnStrips("slot_palvorin"), [](SlotSpec& s) {
    s.versions = {"3001002", "3001002", "3001003", "5001002"};
    s.symbols = {{"S1", "icon_scatter", "scatter_", 5_fps, stays}, {"W1", "icon_wild", "wild_", 3_fps, stays},
                 blinking("A", "icon_condom"), blinking("B", "icon_toy2"), blinking("C", "icon_toy"),
                 blinking("D", "icon_photo"), blinking("E", "icon_A"), blinking("F", "icon_K"),
                 blinking("G", "icon_Q"), blinking("H", "icon_J"), blinking("J", "icon_10"),
                 blinking("I", "icon_9")};
    s.payback = {.payoutPercent = 110, .added = 10};
    // This game has no text for the time after the last toss. Then the amounts `next` and `before` are both shown as 0.
    std::get<TossPanelSpec>(s.doubleUp.panel).next.key = {};
    s.lines.left = 142;
    s.lines.right = 818;
    s.lines.y = {348, 262, 435, 176, 222, 218, 339, 218, 390};
    s.lines.boxSize = {70, 40};
    // Boxes and lines meet without a gap. The left boxes end at 73 + 70 = 143, just past the
    // lines' left end at 142, and the right ones begin at 816, just before the lines' right end at
    // 818.
    s.lines.boxX = {73, 816};
    s.lines.boxY = 160;
    s.reel.at = {155, 174};
    // Leaves a gap of 12 between reels and none between the cells of one reel.
    s.reel.pitch = {132, 120};
    s.reel.cell = {120, 120};
    // The entry without a condition fits any win, so it stands last, after those for won free
    // games, wilds and at least two scatters.
    s.winSounds = {{.fact = Fact::games, .sound = "slot_palvorin_scatterTrigger"},
                   {.fact = Fact::won, .symbols = {wild}, .sound = "slot_palvorin_wildWin"},
                   {.fact = Fact::scatters, .least = 2, .sound = "slot_palvorin_scatterWin"},
                   {.sound = "slot_palvorin_winsound"}};
    // Adds to the template's cues and does not replace them. The spinning sound repeats forever,
    // so something has to stop it however the spin ends: landed does so after a normal spin, and
    // drawFailed after one that brings no result.
    s.cues.insert(s.cues.end(), {{Event::spin, "slot_palvorin_spinning", Stop::effects, forever},
                                 {Event::freeSpin, "slot_palvorin_spinning", Stop::effects, forever},
                                 {Event::landed, "", Stop::effects},
                                 {Event::drawFailed, "", Stop::effects},
                                 musicOf(Event::freeMusic, "slot_palvorin_gambleBgmusic"),
                                 {Event::freeOver, "", Stop::music}});
    s.free.award = 12;
    s.free.multiplier = 2;
    s.free.keepsLogo = false;
    // The figures are centred in an area from x 380 to 580. Its middle, 480, is also the middle of
    // the picture, which begins at 320 and is 320 wide.
    s.free.counter = {.games = {{"txt_freeSpinRemaining", 320, 230}, {320, 55},
                                {.at = {380, 40, 200, 140}, .size = {80}, .side = Side::Centre, .font = "slot_palvorin_freenumTxt"}}};
    s.guide = {.page = "slot_palvorin_gameGuide#", .pages = 3, .back = {"btn_return", 150, 71}, .backward = {"btn_previous", 143, 71},
               .forward = {"btn_forward", 143, 71}, .backInMiddle = true, .margin = 256};
    // The lower row is laid out by hand: betMinus ends at 153 + 51 = 204, where the bet box
    // begins, and that ends at 307, where betPlus begins. Gaps of 10 separate this group, the win
    // box and the two large buttons.
    s.scene = {{Role::back, {"slot_palvorin_bg", 960, 570}}, {Role::freeBack, {"slot_palvorin_freeBg", 960, 570}}, {Role::reels},
               {Role::frames}, {Role::logo, {"slot_palvorin_logo", 560, 104}, {200, 72}}, {Role::boxes}, {Role::lines},
               {Role::lineCount, {"line_table", 123, 78}, {20, 553}}, {Role::betMinus, {"btn_minus", 51, 78}, {153, 553}},
               {Role::bet, {"linebet_table", 103, 78}, {204, 553}}, {Role::betPlus, {"btn_plus", 51, 78}, {307, 553}},
               {Role::win, {"bet_win_table", 190, 78}, {368, 553}}, {Role::automatic, {"btn_auto", 182, 78}, {568, 553}},
               {Role::spin, {"btn_spin", 182, 78}, {760, 553}}};
    // The second area begins at -2 and is 107 wide. It reaches 2 beyond each side of the bet box,
    // which is 103 wide, so the figures stay centred on it.
    s.bar = barOfNine({17, 29, 90, 40}, {-2, 29, 107, 40}, {59, 5, 120, 35}, {59, 27, 120, 50}, 28);
    s.gambleButton = {"btn_gamble", 182, 78, ""};
    // Has the same size as the spin button, 182 by 78, and no position of its own.
    s.stopButton = {"btn_stop", 182, 78};
});

}  // namespace slots
