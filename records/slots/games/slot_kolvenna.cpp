// A winter market with painted dolls. The dolls stand on each other's heads to fill a reel.
#include "records/slots/games/slot_kolvenna.h"

namespace slots {

const FiftySpec kolvenna::features = copyWith(fiftyWilds("slot_kolvenna"), [](FiftySpec& wilds) {
    wilds.pause = 1.5;
});

extern const SlotSpec slot_kolvennaScreen = copyWith(fiftyLineSlot("slot_kolvenna", kolvenna::features), [](SlotSpec& game) {
    game.versions = {"5001002"};
    game.symbols = fiftySymbols(runsOn);
    game.payback = {.payoutPercent = 84};
    game.winFrame.inPlainFree = true;
    game.controls.spinInPause = false;
    game.doubleUp.panel = colourOnly();
    writeFreeBar(game, "slot_kolvenna_winTxt", 30, {92, 35, 120, 55}, {723, 35, 205, 55});
    setScene(game, {.freeBack = "slot_kolvenna_freegameBg", .logo = {470, 88}, .logoWidth = 280});
    game.bar.win.size = {25};
    game.meters = {meterOn(Role::grand, {15, 159}, {14, 114}), meterOn(Role::minor, {615, 159}, {615, 119}), meterOn(Role::major, {788, 159}, {791, 119})};
});

}  // namespace slots
