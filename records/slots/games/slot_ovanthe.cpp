// Songbirds of painted porcelain. In free games a winding key multiplies the wins of its lines.
#include "records/slots/games/slot_ovanthe.h"

#include "records/slots/MultiplierBadge.h"
#include "records/slots/twentyFiveLines.h"

namespace slots {

extern const SlotSpec slot_ovantheScreen = copyWith(
    largeCellSlot("slot_ovanthe", 166, {"slot_ovanthe_bg", "slot_ovanthe_freeGame_bg", "logo",
                                        {"btn_Down", "btn_Up", "lineFrame", "betFrame", "scoreFrame", "btn_Auto", "btn_Spin"}, "btn_Stop"}), [](SlotSpec& game) {
    game.versions = {"5001009"};
    // W2 must remain in this table under the code that `windingKey` holds, because the win sounds
    // below look for the symbol by that constant.
    game.symbols = withLetters({{"S1", "S1", "S1_", 10_fps, stays}, {"W1", "W1", "W1_", 10_fps, stays},
                                {"W2", "W2", "W2_", 10_fps, stays}, blinking("A", "A"), blinking("B", "B"),
                                blinking("C", "C"), blinking("D", "D"), blinking("E", "E")},
                               "FGHIJK", {"F", "G", "H", "I", "J", "K"});
    game.payback = {.payoutPercent = 113};
    game.reel.at.x = 132;
    // A pitch 10 wider than the cell leaves a gap of 10 between reels. The heights are equal, so
    // the cells of a reel touch.
    game.reel.pitch = {141, 131};
    game.reel.cell = {131, 131};
    // The list holds 20 heights, one for each line. `left` and `right` are set after this call so
    // that they hold whatever the call itself changes.
    twentyLines(game, 42, {376, 215, 499, 174, 281, 286, 411, 254, 414, 224, 296, 411, 255, 337, 205, 174, 345, 284, 337, 346});
    game.lines.left = 112;
    game.lines.right = 847;
    // A win with the key in a free game fits both the second and the third entry, so the narrower
    // one comes first. In a paid game only the third remains for it. The last entry has no
    // condition and must stay at the end.
    game.winSounds = {{.fact = Fact::scatters, .least = 3, .sound = named(game, "scatterWin")},
                      {.fact = Fact::won, .symbols = {ovanthe::windingKey}, .sound = "slot_multiplierWin",
                       .heard = Heard::inFree},
                      {.fact = Fact::won, .symbols = {wild, ovanthe::windingKey}, .sound = named(game, "wildWin")},
                      mediumWin(game),
                      {.sound = named(game, "smallWin")}};
    letSoundsEnd(game);
    game.free.counter = {.games = captionAt({510, 155}, {"ovanthe_freespin", 240, 44}, "ovanthe_freespinNumLow", 90)};
    game.total = totalIn({"totalWin_bg", 640, 260}, {320, 158}, "ovanthe_freespinNum");
    game.guide.pages = 2;
    // Only the names of the three button pictures change, while their other settings stay as the
    // template gave them.
    game.guide.back.key = "btn_Return";
    game.guide.backward.key = "btn_Previous";
    game.guide.forward.key = "btn_Forward";
    // The badge is not part of the symbols or the scene, so it has to be added to the assets by
    // hand.
    game.moreAssets = copyWith(AssetList{}, [](AssetList& assets) { assets.add(multiplierBadge); }).list;
});

}  // namespace slots
