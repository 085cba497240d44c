// The winds go for a walk on their island: in free games whirlwinds stroll out from the middle reel.
#include "records/slots/games/slot_islavent.h"

namespace slots {

const FiftySpec slot_islaventWilds = like(fiftyWilds("slot_islavent"), [](FiftySpec& wilds) {
    wilds.paidSound = wilds.freeSound = "slot_islavent_wildAppear";
    wilds.pause = 1.5;
    wilds.barAfter = 1;
    wilds.twisters = {.clip = {"walk_", Media::Game, 5, {160, 320}}, .home = {500, 203},
                      .flights = {{5, 2, 710}, {4, 1, 530}, {1, 1, 290, true}, {2, 2, 415, true}}, .overAll = true};
});

extern const SlotSpec slot_islaventScreen = like(fiftyLineSlot("slot_islavent", slot_islaventWilds), [](SlotSpec& game) {
    game.versions = {"5001009"};
    asTwisterGame(game);
    game.symbols = fiftySymbols(glimpsed);
    game.payback = {85, 0};
    game.reel.at = {128, 166};
    game.controls.spinInPause = false;
    soundWildWins(game, "wildwin", "wildwin");
    replaceCues(game, {spinOf(Event::spin, "slot_islavent_startSpin", "slot_islavent_spinning", Stop::everything),
                       musicOf(Event::freeMusic, "slot_islavent_freegameMusic", Stop::effects)});
    setScene(game, {"slot_islavent_freegamebg", {480, 70}, "linesBox", "betBox", "betwinBox", 330});
    game.meters = {meterOn(Role::minor, {108, 150}, {118, 107}), meterOn(Role::major, {666, 150}, {676, 107})};
});

}  // namespace slots
