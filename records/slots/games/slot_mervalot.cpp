// An alchemist's tower. Burning stars bring free games, on reels with more salamanders.
#include "records/slots/selector.h"

namespace slots {

// Starts from a shared layout and changes the result; whatever is not assigned here keeps the
// value from that layout.
extern const SlotSpec slot_mervalotScreen = copyWith(hiddenLogoSlot("slot_mervalot"), [](SlotSpec& game) {
    game.versions = {"5001002"};
    // Seven symbols are written out and the six letters add the rest, 13 in all.
    game.symbols = withLetters({{"S1", "S1", "S1_", 10_fps, stays}, {"W1", "W1", "W1_", 10_fps, stays},
                                blinking("A", "A"), blinking("B", "B"), blinking("C", "C"), blinking("D", "D"),
                                blinking("E", "E")}, "FGHIJK");
    game.payback = {.payoutPercent = 117};
    game.free.award = 12;
    game.lines.left = 113;
    game.lines.y = {381, 212, 505, 170, 292, 286, 418, 255, 420, 261, 296, 418, 255, 378, 213, 169, 353, 287, 338, 352};
    // Replaces the whole last entry, so no condition of the old one survives. The list must not be
    // empty.
    game.winSounds.back() = {.sound = "slot_mervalot_winLine", .also = "slot_mervalot_smallWin"};
    replaceCues(game, {musicOf(Event::freeMusic, "slot_mervalot_freeGameMusic_bg")});
    // This replaces the complete scene, so even the reels and meters have to be listed again.
    game.scene = {{Role::back, {"slot_mervalot_bg", 960, 570}}, {Role::freeBack, {"slot_mervalot_freeGame", 960, 570}},
                  {Role::reels}, {Role::boxes}, {Role::lines}, {Role::frames}, {Role::grand}, {Role::major}, {Role::minor},
                  {Role::logo, {"slot_mervalot_logo", 380, 39}, {290, 142}},
                  {Role::lineMinus, {"btn_minus", 60, 60}, {6, 575}}, {Role::lineCount, {"bgLines", 90, 60}, {67, 576}},
                  {Role::linePlus, {"btn_plus", 60, 60}, {158, 575}}, {Role::betMinus, {"btn_minus", 60, 60}, {226, 575}},
                  {Role::bet, {"bgBet", 90, 60}, {287, 576}}, {Role::betPlus, {"btn_plus", 60, 60}, {378, 575}},
                  {Role::win, {"betWinBox", 184, 60}, {441, 576}}, {Role::automatic, {"btn_auto", 160, 60}, {626, 576}},
                  {Role::spin, {"btn_spin", 160, 60}, {793, 576}}};
    game.stopButton = {"btn_stop", 160, 60};
    // These areas lie on the plates placed above and must move with them.
    placeReadouts(game, {.lines = {71, 598, 85, 38}, .bet = {288, 598, 90, 38}, .total = {475, 575, 140, 35},
                         .win = {475, 593, 140, 50}});
    game.meters = metersAt({330, 96, 300, 50}, {655, 110, 166, 45}, {138, 110, 166, 45});
    // Only the height changes; x stays as it was.
    game.free.counter.retreatsTo.y = 165;
});

}  // namespace slots
