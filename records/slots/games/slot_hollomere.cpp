// A bees' kingdom in an old oak. Sounds aren't cut off, but always play to their end.
#include "records/slots/selector.h"

namespace slots {

extern const SlotSpec slot_hollomereScreen = copyWith(selectorSlot("slot_hollomere"), [](SlotSpec& game) {
    game.versions = {"3001003", "3001003", "3001004", "5001001"};
    game.grid.sets = {"normal"};
    // Seven symbols are written out and the string names six more by letter, which makes 13.
    game.symbols = withLetters({{"S1", "S1", "S1_", 10_fps, restarts}, {"W1", "W1", "W1_", 10_fps, restarts},
                                blinking("A", "A"), blinking("B", "B"), blinking("C", "C"), blinking("D", "D"),
                                blinking("E", "E")}, "FGHIJK");
    game.payback = {.payoutPercent = 126};
    game.free.award = 8;
    game.free.multiplier = 3;
    game.reel.at = {127.5, 155};
    game.reel.pitch.x = 145;
    game.lines.picture = "line#";
    // One height for each of the 20 lines, in the order of their numbers.
    game.lines.y = {363, 207, 480, 168, 265, 265, 400, 245, 410, 225, 285, 385, 245, 322, 205, 168, 333, 275, 323, 333};
    game.lines.box = "box#_";
    game.lines.boxY = 155;
    game.lines.boxPitch = 39;
    // The slow sound is read from the shared game at this moment, so a change to it must come
    // earlier. Landing has two cues: one stops the loops, the other stops just the slow sound, and
    // other sounds can finish. The cues for freeTotal and totalCounted name neither a sound nor a
    // stop.
    replaceCues(game, {{Event::landed, "", Stop::loops}, {Event::landed, game.reel.slowSound, Stop::itself}, {Event::freeTotal},
                       {Event::totalCounted}, musicOf(Event::freeOver, named(game, "freeSpin_bgMusic"), Stop::itself)});
    // The plates for lines and bet end at 550 + 35 = 585, exactly where their minus and plus
    // buttons begin, so these must move together.
    game.scene = {{Role::back, {"hollomere_bg", 960, 570}}, {Role::freeBack, {"hollomere_freeSpin_bg", 960, 570}},
                  {Role::reels}, {Role::frames}, {Role::grand}, {Role::major}, {Role::minor}, {Role::logo, {"logo", 360, 36}, {300, 142}},
                  {Role::boxes}, {Role::lines},
                  {Role::lineCount, {"txt_line", 170, 35}, {10, 550}}, {Role::lineMinus, {"btn_minus", 85, 45}, {10, 585}},
                  {Role::linePlus, {"btn_plus", 85, 45}, {95, 585}}, {Role::bet, {"txt_lineBet", 180, 35}, {190, 550}},
                  {Role::betMinus, {"btn_minus", 85, 45}, {192.5, 585}}, {Role::betPlus, {"btn_plus", 85, 45}, {282.5, 585}},
                  {Role::win, {"txt_totalBet", 206, 80}, {380, 550}}, {Role::automatic, {"btn_auto", 150, 80}, {590, 550}},
                  {Role::spin, {"btn_spin", 200, 80}, {750, 550}}};
    game.stopButton = {"btn_stop", 200, 80};
    // These places are measured on the screen, not from a plate. Total and win both lie on the win
    // plate, which covers 380 to 586 across and 550 to 630 down.
    placeReadouts(game, {.lines = {90, 548, 85, 40}, .bet = {275, 548, 90, 38}, .total = {435, 557, 140, 33},
                         .win = {435, 582, 140, 50}, .selectedSize = 30, .totalSize = 25, .winSize = 35});
    // Each plate reaches beyond its figures equally on both sides, by 12 for grand and 10 for the
    // others, so figures and plate must be moved as a pair.
    game.meters = {{Role::grand, {330, 105, 300, 50}, {"jackpotBg", 324, 92}, {318, 70}},
                   {Role::major, {704, 110, 166, 45}, {"majorBg", 186, 82}, {694, 80}},
                   {Role::minor, {90, 110, 166, 45}, {"minorBg", 186, 82}, {80, 80}}};
    game.free.counter.retreatsTo.y = 173;
    // The mark takes the size of a cell, so a change to reel.cell belongs above this line.
    game.moreAssets = {{Asset::picture, std::string(extraMark.key), game.reel.cell}};
});

}  // namespace slots
