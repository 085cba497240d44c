// An island of winds. In free games whirlwinds move from the middle reel to other reels.
#include "records/slots/games/slot_islavent.h"

namespace slots {

// Stands above the screen because fiftyLineSlot reads it while the screen is being initialised.
const FiftySpec islavent::features = copyWith(fiftyWilds("slot_islavent"), [](FiftySpec& wilds) {
    wilds.paidSound = wilds.freeSound = "slot_islavent_wildAppear";
    wilds.pause = 1.5;
    wilds.barAfter = 1;
    // The whirlwinds start at x 500. Flights to columns 4 and 5 go right, to 530 and 710, and
    // those to columns 1 and 2 go left, to 290 and 415, with the clip mirrored. Column 3 has no
    // flight, as it is the middle reel they leave.
    wilds.twisters = {.clip = {"walk_", Media::Game, 5_fps, {160, 320}}, .home = {500, 203},
                      .flights = {{.column = 5, .seconds = 2, .x = 710}, {.column = 4, .seconds = 1, .x = 530},
                                  {.column = 1, .seconds = 1, .x = 290, .mirrored = true},
                                  {.column = 2, .seconds = 2, .x = 415, .mirrored = true}}, .overAll = true};
});

extern const SlotSpec slot_islaventScreen = copyWith(fiftyLineSlot("slot_islavent", islavent::features), [](SlotSpec& game) {
    game.versions = {"5001009"};
    // Called before the settings below, so where both touch the same field, the later value
    // stands.
    asTwisterGame(game);
    game.symbols = fiftySymbols(glimpsed);
    game.payback = {.payoutPercent = 85};
    game.reel.at = {128, 166};
    game.controls.spinInPause = false;
    soundWildWins(game, "wildwin", "wildwin");
    replaceCues(game, {spinOf(Event::spin, "slot_islavent_startSpin", "slot_islavent_spinning", Stop::everything),
                       musicOf(Event::freeMusic, "slot_islavent_freegameMusic", Stop::effects)});
    setScene(game, {.freeBack = "slot_islavent_freegamebg", .logo = {480, 70}, .lines = "linesBox", .bet = "betBox",
                    .win = "betwinBox", .logoWidth = 330});
    // This list has no grand meter, only minor on the left and major on the right.
    game.meters = {meterOn(Role::minor, {108, 150}, {118, 107}), meterOn(Role::major, {666, 150}, {676, 107})};
});

}  // namespace slots
