// A frontier town at high noon.
#include "records/slots/nineLines.h"

namespace slots {

extern const SlotSpec slot_fravoskelScreen = copyWith(nineOnClips("slot_fravoskel"), [](SlotSpec& s) {
    s.versions = {"3001003", "3001003", "3001004", "5001001"};
    // The list is written out in full because each symbol has its own picture. S1 is the scatter
    // and W1 the wild.
    s.symbols = {framed("S1", "icon_gun"), framed("W1", "icon_badge"), framed("A", "icon_barrel"), framed("B", "icon_boom"),
                 framed("C", "icon_no7"), framed("D", "icon_sos"), framed("E", "icon_hat"), framed("F", "icon_wheel"),
                 framed("G", "icon_smoke"), framed("H", "icon_hoof"), framed("I", "icon_cash"), framed("J", "icon_horse")};
    s.payback = {.payoutPercent = 97};
    s.free.award = 10;
    s.free.multiplier = 2;
    // With a single page there is nothing to turn, so the page name has no # for a number and the
    // three buttons are left empty.
    s.guide = {.page = "slot_fravoskel_gameGuide", .pages = 1, .back = {}, .backward = {}, .forward = {}};
    // The logo is centred on the stage: 290 on the left, 380 wide, and 290 on the right.
    s.scene = withTallBar({{Role::back, {"fravoskelBg", 960, 570}}, {Role::freeBack, {"slot_fravoskel_freeSpinBG", 960, 570}},
                           {Role::reels}, {Role::frames}, {Role::logo, {"fravoskelLogo", 380, 84}, {290, 67}}, {Role::lines},
                           {Role::boxes}},
                          "lineBetImg", "betImg", "totalBetImg");
});

}  // namespace slots
