// A glasshouse full of butterflies. A chrysalis on the first reel and the gardener on the last bring free games, and
// butterflies bring further ones. In this game, reels never turn longer because of symbols on the others.
#include "records/slots/games/slot_wendrasil.h"

#include "records/slots/selector.h"

namespace slots {

// Turns a copy of the selectorSlot pattern into this game, one field after another. What isn't
// assigned keeps the value of the pattern, so settings that don't apply here have to be cleared.
// Order counts where a line reads the game itself, as mediumWin and the last assignment do.
extern const SlotSpec slot_wendrasilScreen = copyWith(selectorSlot("slot_wendrasil"), [](SlotSpec& game) {
    game.versions = {"3001003", "3001003", "3001004", "5001001"};
    game.symbols = withLetters({{"S1", "S1", "S1_", 10_fps, runsOn}, {"W1", "W1", "W1_", 10_fps, runsOn},
                                {"A", "A", "A_", 10_fps, runsOn}, blinking("B", "B"), blinking("C", "C"),
                                blinking("D", "D"), blinking("E", "E")}, "FGHIJK");
    game.payback = {.payoutPercent = 113};
    game.free.award = 0;
    game.reel.at = {130, 159};
    // Both are emptied because the copy starts with whatever selectorSlot has put there.
    game.reel.slowedBy = {};
    game.reel.slowSound = {};
    game.lines.picture = "line#";
    // Twenty heights, one for each line; the number of lines itself comes from the pattern and has
    // to agree.
    game.lines.y = {373, 208, 495, 168, 280, 278, 405, 250, 410, 255, 290, 410, 250, 370, 210, 168, 343, 279, 331, 343};
    game.lines.boxSize.width = 65;
    game.lines.boxX = {45, 850};
    game.lines.boxY = 155;
    game.lines.boxPitch = 41;
    game.show.others = "freegame";
    // The entries run from special results to the one without a condition, which fits any win and
    // so stands last.
    game.winSounds = {{.fact = Fact::games, .sound = wendrasil::triggerSound},
                      {.fact = Fact::scatters, .least = 2, .sound = "slot_wendrasil_scatterWin"},
                      {.fact = Fact::won, .symbols = {wild}, .sound = "slot_wendrasil_wildWin"},
                      mediumWin(game), {.sound = "slot_wendrasil_smallWin"}};
    // Paid and free spins share their sounds, but only a paid spin stops everything else first, so
    // the music of the free games plays on. The key of the spinning sound has the prefix of
    // another slot.
    replaceCues(game, {spinOf(Event::spin, "slot_wendrasil_startSpin", "slot_delvarosk_spinning", Stop::everything),
                       spinOf(Event::freeSpin, "slot_wendrasil_startSpin", "slot_delvarosk_spinning")});
    // The default height of 65 suits the bar; the guide passes 56. The suffix has a hyphen here,
    // where other games use an underscore.
    const auto button = [](Name key, int width, int height = 65) { return Art{key, width, height, "-active"}; };
    game.guide = {.page = "slot_wendrasil_guide#_bg", .pages = 3, .back = button("btn_Return", 200, 56),
                  .backward = button("btn_Previous", 220, 56), .forward = button("btn_Forward", 220, 56), .backInMiddle = true, .margin = 60};
    game.scene = {{Role::back, {"slot_wendrasil_bg", 960, 570}}, {Role::freeBack, {"slot_wendrasil_freegames_bg", 960, 570}},
                  {Role::reels}, {Role::frames}, {Role::picture, wendrasil::leaves, {115, 142}}, {Role::boxes}, {Role::lines},
                  {Role::grand}, {Role::major}, {Role::minor}, {Role::logo, {"logo", 340, 42}, {310, 136}},
                  {Role::lineCount, {"bgLines", 92, 65}, {75, 575}}, {Role::lineMinus, button("btn_Down", 64), {15, 575}},
                  {Role::linePlus, button("btn_Up", 64), {165, 575}}, {Role::bet, {"bgBet", 92, 65}, {290, 575}},
                  {Role::betMinus, button("btn_Down", 64), {230, 575}}, {Role::betPlus, button("btn_Up", 64), {380, 575}},
                  {Role::win, {"bgTotal", 182, 65}, {440, 575}}, {Role::automatic, button("btn_Auto", 164), {625, 575}},
                  {Role::spin, button("btn_Spin", 164), {790, 575}}};
    game.stopButton = button("btn_Stop", 164);
    // These places are absolute, and each must move with its picture: the lines readout starts at
    // 83, 8 to the right of its box at 75, and the bet readout at 298, 8 beyond 290.
    placeReadouts(game, {.lines = {83, 595, 75, 40}, .bet = {298, 595, 75, 40}, .total = {475, 576, 135, 35},
                         .win = {475, 593, 135, 50}});
    game.meters = metersAt({332, 98, 296, 50}, {653, 110, 176, 45}, {131, 110, 176, 45});
    game.free.counter.retreatsTo.y = 166;
    // The mark is as large as one cell, so this must follow any change to reel.cell.
    game.moreAssets = {{Asset::picture, std::string(extraMark.key), game.reel.cell}};
});

}  // namespace slots
