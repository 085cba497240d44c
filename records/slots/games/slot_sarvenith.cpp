// A kingdom below a dragon's volcano. Three volcanoes win free games, in which every win is doubled.
#include "records/slots/games/slot_sarvenith.h"

#include "records/slots/twentyFiveLines.h"

namespace slots {

// Stands above the screen because the screen's initialiser walks through this list. The names in
// `after` are full sound names and must agree with those the win sounds get, or a chorus has
// nothing to follow. The first chorus leaves `repeatsAll` false, so only its last sound, the
// rumble, repeats; the other two go through all three of theirs.
const std::vector<sarvenith::Chorus> sarvenith::choruses{
    {.after = {"slot_sarvenith_scatterTrigger", "slot_sarvenith_scatterWin"}, .name = "volcanoEnd",
     .sounds = {"slot_sarvenith_volcanoLighting", "slot_sarvenith_volcanoRumble"}},
    {.after = {"slot_sarvenith_wildWin"}, .name = "dragonFlap",
     .sounds = {"slot_sarvenith_dragonFlap", "slot_sarvenith_dragonRoar", "slot_sarvenith_dragonBlow"},
     .repeatsAll = true},
    {.after = {"slot_sarvenith_knight"}, .name = "knightGrunt",
     .sounds = {"slot_sarvenith_knightGrunt", "slot_sarvenith_knightSwing", "slot_sarvenith_knightHit"},
     .repeatsAll = true}};

extern const SlotSpec slot_sarvenithScreen = copyWith(
    largeCellSlot("slot_sarvenith", 159, {"slot_sarvenith_bg", "slot_sarvenith_freeGame_bg", "logo",
                                          {"btn_Down", "btn_Up", "bgLines", "bgBet", "bgTotal", "btn_Auto", "btn_Spin"}, "btn_Stop"}), [](SlotSpec& game) {
    game.versions = {"3001002", "3001002", "3001003", "5001001"};
    // The letters and the pictures after them are paired by position: F shows icon-A, G icon-K,
    // and so on to K, which shows icon-9. A symbol's code therefore says nothing about the card on
    // it: code A is the knight.
    game.symbols = withLetters({{"S1", "icon-volcano", "volcano_", 10_fps, stays},
                                {"W1", "icon-dragon", "dragon_", 10_fps, stays},
                                {"A", "icon-knight", "knight_", 10_fps, stays}, blinking("B", "icon-lady"),
                                blinking("C", "icon-castle"), blinking("D", "icon-treasure"),
                                blinking("E", "icon-scroll")},
                               "FGHIJK", {"icon-A", "icon-K", "icon-Q", "icon-J", "icon-10", "icon-9"});
    game.payback = {.payoutPercent = 139, .added = 5};
    // Runs from the special case to the general one. Three scatters also meet the condition for
    // two, so the entry for three stands first, and the entry without a condition comes last.
    game.winSounds = {{.fact = Fact::scatters, .least = 3, .sound = named(game, "scatterTrigger"),
                       .also = named(game, "scatterWin")},
                      {.fact = Fact::scatters, .least = 2, .sound = named(game, "scatterWin")},
                      {.fact = Fact::won, .symbols = {wild}, .sound = named(game, "wildWin")},
                      {.fact = Fact::won, .symbols = {"A"}, .sound = named(game, "knight")},
                      mediumWin(game),
                      {.sound = named(game, "smallWin")}};
    // The multiplier's caption below is a picture without a font for digits, so it cannot follow
    // this number. Another factor needs another picture.
    game.free.multiplier = 2;
    game.free.counter = {.games = captionAt({480, 145}, {"remainingTxt", 260, 64}, "sarvenith_freespinNumLow"),
                         .multiplier = captionAt({480, 145}, {"prizesDoubledTxt", 340, 64})};
    game.total = totalIn({"totalWin_bg", 640, 260}, {320, 158}, "sarvenith_freespinNum1");
    // The choruses are a type of this game alone, so their eight sounds are entered for loading
    // here. Appending keeps the assets that are already in the list.
    for (const sarvenith::Chorus& chorus : sarvenith::choruses)
        for (const Name sound : chorus.sounds) game.moreAssets.push_back({Asset::sound, std::string(sound)});
});

}  // namespace slots
