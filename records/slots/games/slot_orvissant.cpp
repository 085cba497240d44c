// A New Year's dinner in the street. Dancing lions bring free games, and may bring further ones during free games.
#include "records/slots/selector.h"

namespace slots {

extern const SlotSpec slot_orvissantScreen = copyWith(selectorSlot("slot_orvissant"), [](SlotSpec& game) {
    game.versions = {"3001003", "3001003", "3001004", "5001001"};
    game.grid.sets = {"normal"};
    // The six letter codes pair with the six pictures by position, not by name: code F gets
    // icon_A, G gets icon_K, and K gets icon_9. Reordering either list changes which picture a
    // code shows.
    game.symbols = withLetters({{"S1", "icon_lion", "lion_", 10_fps, restarts},
                                {"W1", "icon_godMoney", "godMoney_", 10_fps, restarts}, blinking("A", "icon_dengLong"),
                                blinking("B", "icon_money"), blinking("C", "icon_noodle"),
                                blinking("D", "icon_boom"), blinking("E", "icon_fu")},
                               "FGHIJK", {"icon_A", "icon_K", "icon_Q", "icon_j", "icon_10", "icon_9"});
    game.payback = {.payoutPercent = 138, .added = 5};
    game.free.multiplier = 2;
    game.reel.at = {129, 170};
    // The 20 heights lie between 170 and 175, close to the top of the reels at 170.
    game.lines.y = {174, 170, 173, 173, 173, 173, 174, 174, 174, 174, 174, 175, 174, 174, 174, 174, 174, 174, 174, 174};
    game.lines.right = 848;
    game.lines.boxSize.width = 65;
    // The left column of boxes covers x 45 to 110 with its width of 65. The right one begins at
    // 848, exactly where the lines end.
    game.lines.boxX = {45, 848};
    game.lines.boxY = 160;
    game.guide.page = "slot_orvissantTreasure_gameGuide#";
    game.guide.pages = 2;
    // The controls stand side by side, so a new width moves the neighbours too: lineMinus ends at
    // 6 + 62 = 68, where lineCount begins, and that ends at 68 + 108 = 176, where linePlus begins.
    // Roles without art, such as the reels and the lines, only take their place in the order here.
    game.scene = {{Role::back, {"slot_orvissantTreasure_bg", 960, 570}}, {Role::freeBack, {"slot_orvissantTreasure_freeGameBG", 960, 570}},
                  {Role::reels}, {Role::frames}, {Role::boxes}, {Role::lines}, {Role::grand}, {Role::major}, {Role::minor},
                  {Role::logo, {"orvissantTreasure_logo", 340, 40}, {310, 143}},
                  {Role::lineMinus, {"btn_minus", 62, 62}, {6, 578}}, {Role::lineCount, {"lineBet", 108, 62}, {68, 578}},
                  {Role::linePlus, {"btn_plus", 62, 62}, {176, 578}}, {Role::betMinus, {"bet-down", 62, 62, "3"}, {241, 578}},
                  {Role::bet, {"betBox", 108, 62}, {304, 578}}, {Role::betPlus, {"bet-up", 62, 62, "3"}, {413, 578}},
                  {Role::win, {"betWinBox", 200, 62}, {478, 578}}, {Role::automatic, {"btn_auto", 140, 62}, {681, 578}},
                  {Role::spin, {"btn_spin", 128, 62}, {824, 578}}};
    // The stop button has no position of its own here. Its size matches the spin button's 128 by
    // 62.
    game.stopButton = {"btn_stop", 128, 62};
    // These areas are screen coordinates, not offsets within a box: the figures for the lines
    // cover x 80 to 165, inside the lineCount box from 68 to 176.
    placeReadouts(game, {.lines = {80, 601, 85, 38}, .bet = {313, 601, 90, 38}, .total = {520, 579, 140, 33},
                         .win = {520, 595, 140, 50}});
    game.meters = {{Role::grand, {330, 98, 300, 50}, {"jackpot", 324, 96}, {318, 60}},
                   {Role::major, {687, 95, 166, 45}, {"major", 204, 82}, {668, 67}},
                   {Role::minor, {105, 95, 166, 45}, {"minor", 204, 82}, {85, 67}}};
    game.free.counter.retreatsTo.y = 167;
    // The mark gets the size of a reel cell as it is at this moment, so a change to `reel.cell`
    // must stand above this line.
    game.moreAssets = {{Asset::picture, std::string(extraMark.key), game.reel.cell}};
});

}  // namespace slots
