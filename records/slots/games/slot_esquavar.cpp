// Overgrown steps in the rain forest, watched by a jaguar.
#include "records/slots/games/slot_esquavar.h"

namespace slots {

// The extern declaration in the header must come first, because a qualified name can be defined
// only after it has been declared. This object stands above the screen since the screen's
// initialiser reads it.
const FiftySpec esquavar::features = copyWith(fiftyWilds("slot_esquavar"), [](FiftySpec& wilds) {
    wilds.end.multiplier.at = {170, 190, 200, 100};
    wilds.end.multiplier.size = {60};
});

extern const SlotSpec slot_esquavarScreen = copyWith(fiftyLineSlot("slot_esquavar", esquavar::features), [](SlotSpec& game) {
    game.versions = {"5001002"};
    game.symbols = fiftySymbols(glimpsed);
    game.payback = {.payoutPercent = 84};
    game.reel.at = {125, 167};
    // One height for each of the fifty lines, in the order of their numbers, so an inserted or
    // dropped value shifts all later lines.
    game.lines.y = {356, 228, 483, 165, 278, 283, 373, 180, 415, 226, 388, 415, 197, 357, 244, 213, 290, 283, 355, 282, 228, 228, 228, 283, 284,
                    165, 278, 280, 181, 227, 197, 280, 280, 281, 356, 228, 356, 212, 280, 228, 412, 228, 414, 229, 416, 281, 355, 289, 278, 283};
    game.lines.boxX = {63, 840};
    game.lines.boxY = 161;
    game.payLineY = 135;
    game.doubleUp.panel = higherCard();
    writeFreeBar(game, "chineseFont", 40, {86, 30, 120, 50}, {723, 30, 175, 50}, 0xffea00);
    setScene(game, {.freeBack = "slot_esquavar_freeGame_bg", .logo = {480, 99}});
    // The captions lie within the first, third and fifth of these seven areas. The number of
    // lines, for example, spans 90 to 157 inside 55 to 189. Move an area and its caption together.
    placeBar(game, {{55, 563, 134, 74}, {206, 575, 50, 62}, {256, 563, 98, 74}, {354, 575, 50, 62}, {413, 563, 192, 74}, {613, 563, 142, 74}, {763, 563, 134, 74}},
             {.lines = {90, 598, 67, 40}, .bet = {267, 598, 75, 40}, .total = {473, 576, 120, 30},
              .win = {473, 593, 120, 50}});
    game.meters = {meterOn(Role::grand, {15, 161}, {40, 113}, "jackpot-random"), meterOn(Role::minor, {595, 163}, {605, 116}),
                   meterOn(Role::major, {782, 163}, {793, 116})};
});

}  // namespace slots
