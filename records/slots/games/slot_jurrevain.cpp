// Pilots of mail planes. Red biplanes bring free games, on reels with more pilots. The game has one jackpot.
#include "records/slots/selector.h"

namespace slots {

extern const SlotSpec slot_jurrevainScreen = copyWith(hiddenLogoSlot("slot_jurrevain"), [](SlotSpec& game) {
    game.versions = {"5001009", "3001001", "5001011", "5001009"};
    // Only the pictured symbols are written out here. `withLetters` receives the codes E to J for
    // the rest.
    game.symbols = withLetters({{"S1", "icon_planeMC", "planeMC_", 10_fps, stays},
                                {"W1", "icon_pilot", "pilot_", 10_fps, stays}, blinking("A", "icon_plane1"),
                                blinking("B", "icon_woman"), blinking("C", "icon_map"), blinking("D", "icon_badge")},
                               "EFGHIJ");
    game.payback = {.payoutPercent = 88};
    game.reel.at.y = 170;
    game.lines.left = 113;
    // One height for each of 20 lines, in the order of the lines.
    game.lines.y = {170, 167, 170, 170, 170, 170, 170, 172, 172, 168, 170, 170, 170, 170, 170, 171, 171, 170, 170, 172};
    replaceCues(game, {commonCount(Stop::effects), musicOf(Event::freeMusic, "slot_jurrevain_freeBgmusic")});
    // The whole scene is replaced, so each part that the game shows must be listed. Of the
    // jackpots only `Role::grand` appears, which agrees with the single meter below.
    game.scene = {{Role::back, {"slot_jurrevain_bg", 960, 570}}, {Role::freeBack, {"slot_jurrevain_freeGame_bg", 960, 570}},
                  {Role::reels}, {Role::boxes}, {Role::lines}, {Role::frames}, {Role::grand},
                  {Role::logo, {"slot_jurrevain_logo", 360, 36}, {300, 145}},
                  {Role::lineMinus, {"btn_minus", 65, 65}, {7, 575}}, {Role::lineCount, {"lineBox", 106, 62}, {71, 576}},
                  {Role::linePlus, {"btn_plus", 65, 65}, {177, 575}}, {Role::betMinus, {"btn_minus", 65, 65}, {253, 575}},
                  {Role::bet, {"betBox", 106, 62}, {317, 576}}, {Role::betPlus, {"btn_plus", 65, 65}, {422, 575}},
                  {Role::win, {"betWinBox", 186, 62}, {495, 576}}, {Role::automatic, {"btn_auto", 136, 62}, {685, 576}},
                  {Role::spin, {"btn_spin", 129, 62}, {826, 576}}};
    game.stopButton = {"btn_stop", 129, 62};
    // The areas lie within the boxes of the scene: the lines area runs from 82 to 167 in a box
    // from 71 to 177, and the bet area from 325 to 415 in a box from 317 to 423. Move a box and
    // its readout together.
    placeReadouts(game, {.lines = {82, 601, 85, 38}, .bet = {325, 601, 90, 38}, .total = {553, 579, 110, 33},
                         .win = {553, 594, 110, 50}});
    game.meters = {{Role::grand, {330, 102, 300, 50}, {"random-jackpot", 324, 90}, {318, 70}}};
    // The same 170 as the y of the reels set above.
    game.free.counter.retreatsTo.y = 170;
});

}  // namespace slots
