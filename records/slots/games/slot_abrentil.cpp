// Pirates in a copper submarine. When free games are won, the player touches the submarines on the reels to win further
// free games.
#include "records/slots/games/slot_abrentil.h"

#include "records/slots/bottomBar.h"
#include "records/slots/usual.h"

namespace slots {

// `opened` is the clip that the wild has in the symbols below, so both must change together. The
// prize is centred in the cell: 12 + 108 / 2 = 66, half of 132. It has to be defined before the
// record, which reads it while being initialised.
const ReelPickSpec abrentil::reelPick{
    .symbol = wild, .hint = {"pickMe", 132, 132}, .opened = "sub_", .prize = {"freespin_#", 108, 88}, .prizeAt = {12, 42},
    .values = {1, 2, 3, 5}, .sound = "slot_abrentil_getcard", .after = 1.5};

extern const SlotSpec slot_abrentilScreen = copyWith(bottomBarSlot("slot_abrentil"), [](SlotSpec& game) {
    game.versions = {"5001002"};
    game.symbols = withLetters({{"S1", "iconScatter", "scatter_", 10_fps, stays},
                                {"W1", "iconSub", "sub_", 10_fps, stays}, blinking("A", "iconShip"),
                                blinking("B", "iconParrot"), blinking("C", "iconCannon"), blinking("D", "iconBox")},
                               "EFGHIJ", {"iconA", "iconK", "iconQ", "iconJ", "icon10", "icon9"});
    game.payback = {.payoutPercent = 100};
    // Replaces just the heights, one for each of the twenty lines in order of their numbers; the
    // rest of the model's lines stays.
    game.lines.y = {371, 209, 496, 167, 280, 280, 407, 250, 407, 256, 289, 408, 251, 370, 209, 167, 341, 278, 332, 343};
    soundWildWins(game, "wildWin", "freeSpinwildAppear", 1, forever);
    game.total.onlyWithBonus = true;
    game.total.stays = 1;
    furnish(game, {.freeBack = "bg2", .logo = {"title", 360, 44}, .logoTop = 126, .barTop = 574});
    // Comes last because it reads the size of a cell, which must be final.
    game.moreAssets = assetsOf(abrentil::reelPick, game.reel.cell);
});

}  // namespace slots
