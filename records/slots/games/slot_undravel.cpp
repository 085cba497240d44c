// A teahouse on a canal. The long sleeves of the singer Undravel cover whole reels.
#include "records/slots/games/slot_undravel.h"

namespace slots {

// Adapts the shared pattern for fifty-line games to this slot by changing copies of it. The wild
// features are made first, because fiftyLineSlot receives them when the screen is built below.
// Inside the second lambda the helpers and the direct assignments work on the same game object, so
// a later step sees what an earlier one has set.
const FiftySpec undravel::features = copyWith(fiftyWilds("slot_undravel"), [](FiftySpec& wilds) {
    wilds.paidSound = wilds.freeSound = "slot_undravel_wildAppear";
});

extern const SlotSpec slot_undravelScreen = copyWith(fiftyLineSlot("slot_undravel", undravel::features), [](SlotSpec& game) {
    game.versions = {"5001009"};
    game.symbols = fiftySymbols(glimpsed, {"icon_man", "icon_woman", "icon_yum", "icon_lady", "icon_qiang", "icon_oldman", "icon_book"});
    game.payback = {.payoutPercent = 84};
    game.reel.at = {125, 160};
    game.reel.pitch.x = 142.5;
    // One height for each of the fifty lines, in the order of their numbers.
    game.lines.y = {351, 223, 478, 159, 273, 278, 368, 174, 410, 221, 382, 410, 192, 350, 239, 208, 285, 278, 350, 277, 223, 223, 223, 278, 279,
                    159, 272, 275, 175, 221, 192, 274, 274, 275, 350, 223, 350, 206, 275, 223, 406, 223, 409, 223, 410, 275, 350, 283, 273, 277};
    game.lines.boxX = {63, 840};
    game.lines.boxY = 155;
    game.payLineY = 135;
    soundWildWins(game, "wildWin", "freeSpinwildAppear", forever, forever);
    replaceCues(game, {musicOf(Event::freeMusic, "slot_undravel_freeSpinbgMusic", Stop::effects)});
    game.doubleUp.panel = colourOrSuit();
    game.guide.backward = {"btn_previous", 223, 64};
    game.guide.back = {"btn_return", 158, 67};
    game.guide.forward = {"btn_forward", 223, 64};
    game.guide.foot = 4;
    setScene(game, {.freeBack = "slot_undravel_bg2", .logo = {480, 78}, .lines = "betlinesBox", .bet = "betBox",
                    .win = "betWin_box", .logoWidth = 280});
    // The search compares the role of each element and needs the scene to be in place, so it
    // follows setScene. The result is used without a check: the scene must contain an automatic
    // element.
    std::ranges::find(game.scene, Role::automatic, &Element::role)->art.key = "btn_autoplay";
    game.meters = {meterOn(Role::minor, {30, 142}, {95, 101}), meterOn(Role::major, {625, 142}, {691, 101})};
});

}  // namespace slots
