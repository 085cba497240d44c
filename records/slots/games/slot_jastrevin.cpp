// Animals of the Arctic, with a white bear that rises over whole reels.
#include "records/slots/games/slot_jastrevin.h"

namespace slots {

// The screen below takes this record while it is being built, so it must be defined first: objects
// of one source are initialised in the order of their definitions.
const FiftySpec jastrevin::features = copyWith(fiftyWilds("slot_jastrevin"), [](FiftySpec& wilds) {
    wilds.freeSound = "slot_jastrevin_freeWild";
});

// The changes are made to what `fiftyLineSlot` supplies, so a field that is not touched here keeps
// its value from there.
extern const SlotSpec slot_jastrevinScreen = copyWith(fiftyLineSlot("slot_jastrevin", jastrevin::features), [](SlotSpec& game) {
    game.versions = {"5001003"};
    game.symbols = fiftySymbols(glimpsed, {"iconScatter", "icon_bear", "icon_sealion", "icon_whale", "icon_wolf", "icon_penguin", "icon_owl"});
    game.payback = {.payoutPercent = 91, .added = 5};
    soundWildWins(game, "wildWin", "freeWild", forever);
    replaceCues(game, {musicOf(Event::freeMusic, "slot_jastrevin_freeGameBgMusic", Stop::effects)});
    writeFreeBar(game, "jastrevinFont", 40, {92, 35, 120, 55}, {723, 35, 175, 55});
    setScene(game, {.freeBack = "slot_jastrevin_freeGame_bg", .logo = {470, 88}, .logoWidth = 280});
    // The assignment replaces the list of meters as a whole, so all three jackpots must be named
    // here.
    game.meters = {meterOn(Role::grand, {15, 159}, {14, 114}, "jackpot-random"), meterOn(Role::minor, {615, 159}, {615, 119}), meterOn(Role::major, {788, 159}, {791, 119})};
});

}  // namespace slots
