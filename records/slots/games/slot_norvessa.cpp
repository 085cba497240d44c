// A lane of sweet shops among cherry blossoms. A cat in a kimono dances over whole reels.
#include "records/slots/games/slot_norvessa.h"

namespace slots {

// Stands above the screen, which takes these features while it is being initialised. Clearing
// `paidSound` and changing `pause` leaves the rest as fiftyWilds made it.
const FiftySpec norvessa::features = copyWith(fiftyWilds("slot_norvessa"), [](FiftySpec& wilds) {
    wilds.paidSound = {};
    wilds.pause = 1.5;
});

extern const SlotSpec slot_norvessaScreen = copyWith(fiftyLineSlot("slot_norvessa", norvessa::features), [](SlotSpec& game) {
    game.versions = {"5001009", "5001009", "5001011", "5001009"};
    game.symbols = fiftySymbols(runsOn, {"toy_0001", "icon_wild", "woman_0001", "house_0001", "tori_0001", "cat_0001", "food_0001"});
    game.payback = {.payoutPercent = 92, .added = 5};
    // Has to follow the assignment of the symbols, which would otherwise undo it. front() also
    // needs a list that is not empty.
    game.symbols.front().showing = runsOn;
    game.reel.at.x = 127;
    game.controls.spinInPause = false;
    // The cues for guideClosed and doubleUpLost have an empty sound: they are there for what they
    // stop, effects in the one case and everything in the other.
    replaceCues(game, {musicOf(Event::freeMusic, "slot_norvessa_freegameMusic", Stop::effects),
                       {Event::guideClosed, "", Stop::effects},
                       {.event = Event::doubleUpOpened, .sound = "slot_norvessa_gambleBgmusic", .music = true},
                       {Event::takenCount, "slot_norvessa_moneyloop", Stop::effects},
                       {Event::doubleUpLost, "", Stop::everything}});
    setScene(game, {.freeBack = "slot_norvessa_freeGameBg", .logo = {470, 88}, .bet = "lineBetBox", .logoWidth = 280});
    game.meters = {meterOn(Role::grand, {15, 159}, {14, 114}), meterOn(Role::minor, {615, 159}, {615, 119}), meterOn(Role::major, {788, 159}, {791, 119})};
});

}  // namespace slots
