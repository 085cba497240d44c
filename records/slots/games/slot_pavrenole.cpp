// The garden of a marble palace. A peacock's tail covers whole reels.
#include "records/slots/games/slot_pavrenole.h"

namespace slots {

// Starts from what fiftyWilds gives and changes only the sounds, the pause and the caption of the
// multiplier. It must stay above the screen: objects of one file are initialised in the order of
// their definitions, and the screen reads this one while it is built.
const FiftySpec pavrenole::features = copyWith(fiftyWilds("slot_pavrenole"), [](FiftySpec& wilds) {
    wilds.paidSound = wilds.freeSound = "slot_pavrenole_wildAppear";
    wilds.pause = 1.5;
    wilds.end.multiplier.at = {150, 155, 200, 100};
    wilds.end.multiplier.size = {60};
    wilds.end.multiplier.font = "slot_pavrenoleWinTXT";
});

// A const at namespace scope is private to its file unless it is declared extern, so without that
// word other files could not link to the screen.
extern const SlotSpec slot_pavrenoleScreen = copyWith(fiftyLineSlot("slot_pavrenole", pavrenole::features), [](SlotSpec& game) {
    game.versions = {"5001003"};
    game.symbols = fiftySymbols(glimpsed);
    game.payback = {.payoutPercent = 84};
    game.reel.at.y = 170;
    // One height for each of the fifty lines, matched by position, so a value left out would shift
    // those of all later lines.
    game.lines.y = {357, 229, 484, 165, 279, 284, 374, 180, 416, 227, 388, 416, 197, 356, 245, 214, 291, 284, 356, 283, 229, 229, 229, 284, 285,
                    165, 278, 281, 181, 227, 198, 280, 280, 281, 356, 229, 356, 212, 281, 229, 412, 229, 415, 229, 416, 281, 356, 289, 279, 283};
    game.lines.boxX = {63, 840};
    game.lines.boxY = 162;
    game.payLineY = 135;
    game.show.firstBeats = 2;
    game.controls.spinInPause = false;
    game.guide.backward = {"btn_previous", 223, 64};
    game.guide.back = {"btn_return", 158, 67};
    game.guide.forward = {"btn_forward", 223, 64};
    game.guide.foot = 4;
    writeFreeBar(game, "chineseFont", 40, {86, 35, 120, 50}, {723, 35, 205, 50}, 0xffea00);
    setScene(game, {.freeBack = "slot_pavrenole_freegameBg", .logo = {480, 83}, .logoWidth = 400});
    game.meters = {meterOn(Role::minor, {88, 156}, {95, 117}), meterOn(Role::major, {683, 156}, {691, 117})};
});

}  // namespace slots
