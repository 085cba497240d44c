// A castle lord who counts his wealth in rice. Three lords win free games, each with a multiplier. Two lords and a bale
// win respins, in which three bales cover the middle reel.
#include "records/slots/games/slot_balvessor.h"

#include "records/slots/twentyFiveLines.h"

namespace slots {

// Must stay above slot_balvessorScreen, whose initialiser reads this record and lordWins: globals
// of one source file are initialised in the order of their definitions. The clip and its rate are
// those of symbol W1 below, so change both together.
const WildReelsSpec balvessor::respinWilds = heldMiddleReel("Koku_", 10_fps);

const CellClips balvessor::lordWins{{"Balvessor_", 6_fps, {0, 0, 132, 132}, CellClip::goes},
                                    {"Balvessor2_", 3_fps, {0, 0, 132, 132}}};

// The lambda adjusts what largeCellSlot returns, so a setting that it leaves alone keeps the value
// from there. Without extern, a const at namespace level would be visible in this file only.
extern const SlotSpec slot_balvessorScreen = copyWith(
    largeCellSlot("slot_balvessor", 162, {"slot_balvessor_bg", "slot_balvessor_freegame_bg", "slot_balvessor_logo",
                                          {"btn_minus", "btn_plus", "bgLines", "bgBet", "bgTotal", "btn_Auto", "btn_Spin"}, "btn_Stop",
                                          {Role::frames, Role::lines, Role::logo}}), [](SlotSpec& game) {
    game.versions = {"3001001", "3001001", "3001002", "5001002"};
    game.symbols = withLetters({{"A", "icon_Balvessor", "Balvessor_", 6_fps, stays},
                                {"W1", "icon_Koku", "Koku_", 10_fps, stays}, blinking("B", "icon_Castle"),
                                blinking("C", "icon_Horse"), blinking("D", "icon_Helm"), blinking("E", "icon_Flag")},
                               "FGHIJK");
    // The symbols above contain no S1; the lord A is the scatter. The reel's slowedBy and the
    // sound for a won scatter name "A" directly, so they have to follow if this code changes.
    game.scatterCode = "A";
    game.payback = {.payoutPercent = 111};
    twentyLines(game, 45, {377, 213, 500, 173, 286, 285, 412, 255, 413, 261, 296, 414, 255, 375, 215, 173, 347, 285, 338, 348});
    game.lines.picture = "line_#";
    game.reel.slowedBy = {"A"};
    game.reel.lastScatterFrom = 3;
    game.winSounds = {{.fact = Fact::scatters, .least = 2, .sound = balvessor::triggerSound},
                      {.fact = Fact::won, .symbols = {wild}, .sound = balvessor::wildWinSound},
                      {.fact = Fact::won, .symbols = {"A"}, .sound = named(game, "scatterWin")},
                      mediumWin(game),
                      {.sound = named(game, "smallWin")}};
    replaceCues(game, {musicOf(Event::freeMusic, named(game, "freeGame_bgmusic"))});
    game.free.award = 8;
    game.free.sweeps = true;
    game.free.counter = {.games = captionAt({510, 155}, {"balvessor_freespinTxt", 240, 44}, "balvessor_numTxt", 60, 50),
                         .multiplier = captionAt({482, 155}, {"balvessor_prizeTxt", 220, 44})};
    // The caption above was made without a font or size for its number, so the number is set here.
    // The area's middle is 493 + 30 = 523 across and 125 + 30 = 155 down, level with the title's
    // 155.
    game.free.counter.multiplier.number = {.at = {493, 125, 60, 60}, .size = {45}, .side = Side::Centre, .font = "balvessor_numTxt"};
    game.total = totalIn({"bgResult", 640, 280}, {320, 185}, "balvessor_totalwinTxt");
    // Has to follow the assignment of the whole total, which would overwrite it.
    game.total.veil = 0;
    game.steps = {Step::awards, Step::wins, Step::intro, Step::openFree, Step::firstPass, Step::collect, Step::payJackpot, Step::fillTotal};
    // Nothing above hands respinWilds or lordWins to the game, so their assets are added here.
    AssetList assets{assetsOf(balvessor::respinWilds)};
    addAssets(assets, balvessor::lordWins);
    game.moreAssets = assets.list;
});

}  // namespace slots
