// Tessalin teaches the sword. Her picture covers whole reels, and in free games she leaps to other reels.
#include "records/slots/games/slot_rasventh.h"

namespace slots {

// Has to stay above slot_rasventhScreen: objects of one source file are initialised from top to
// bottom, and the screen is built from these settings.
const FiftySpec rasventh::features = copyWith(fiftyWilds("slot_rasventh"), [](FiftySpec& wilds) {
    wilds.paid = tallWild("tessalinStand1_", 6_fps, "tessalinStand_", 7_fps);
    wilds.free = tallWild("freeGameTessalin1_", 9_fps, "freeGameTessalin_", 8_fps);
    wilds.freeSound = "slot_rasventh_freeWild";
    wilds.scatter = {{"gold_frame", 132, 132}, "scatter1_", 5_fps};
});

// A const object is private to its source file unless it is declared extern, so without that word
// other sources could not link to the screen.
extern const SlotSpec slot_rasventhScreen = copyWith(fiftyLineSlot("slot_rasventh", rasventh::features), [](SlotSpec& game) {
    game.versions = {"5001002"};
    game.symbols = fiftySymbols(blinks);
    game.payback = {.payoutPercent = 91, .added = 5};
    // Needs the symbols assigned first: front() of an empty list is undefined, and a later
    // assignment would discard this clip.
    game.symbols.front().clip = "scatter_";
    soundWildWins(game, "winFeature", "freeWild", forever);
    replaceCues(game, {musicOf(Event::freeMusic, "slot_rasventh_gambleBgmusic", Stop::effects)});
    writeFreeBar(game, "rasventhFont", 40, {92, 35, 120, 55}, {723, 35, 175, 55});
    setScene(game, {.freeBack = "slot_rasventh_freeGameBg", .logo = {470, 84}, .lines = "linebetBox", .logoWidth = 310});
    // The numbers have to lie inside the pieces of the bar: lines spans 79 to 146 within the first
    // piece, 45 to 179, and bet spans 273 to 348 within the third, 256 to 364.
    placeBar(game, {{45, 574, 134, 66}, {189, 574, 68, 66}, {256, 574, 108, 66}, {364, 574, 68, 66}, {439, 574, 193, 66}, {638, 574, 142, 66}, {788, 574, 134, 66}},
             {.lines = {79, 598, 67, 40}, .bet = {273, 598, 75, 40}, .total = {495, 577, 120, 30},
              .win = {495, 594, 120, 50}});
    game.meters = {meterOn(Role::minor, {30, 152}, {95, 111}), meterOn(Role::major, {625, 152}, {691, 111})};
});

}  // namespace slots
