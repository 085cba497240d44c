// A pirate captain lands in a moonlit cove to bury her gold.
#include "records/slots/nineLines.h"

namespace slots {

// The changes are made to what `nineOnClips` supplies, so a field that is not touched here keeps
// its value from there.
extern const SlotSpec slot_jorrelin2Screen = copyWith(nineOnClips("slot_jorrelin2"), [](SlotSpec& s) {
    s.versions = {"3001003", "3001003", "3001004", "5001001"};
    s.symbols = {framed("S1", "icon_treasure"), {"W1", "icon_jorrelin", "jorrelin_", 4_fps, flashes},
                 framed("A", "icon_knife"), framed("B", "icon_map"), framed("C", "icon_achor"),
                 framed("D", "icon_wheel"), framed("E", "icon_A"), framed("F", "icon_K"), framed("G", "icon_Q"),
                 framed("H", "icon_J"), framed("I", "icon_10"), framed("J", "icon_9")};
    s.payback = {.payoutPercent = 93};
    // Pitch and cell height are equal, so the rows touch without a gap.
    s.reel.pitch.y = s.reel.cell.height = 123;
    // Three rows of 123 make 369, so both heights must follow a change of the cell height.
    s.reel.spin.size.height = s.reel.back.height = 369;
    s.show.period = 0.5;
    s.free.award = 12;
    s.free.multiplier = 2;
    // The list has no roles for buttons or readouts. `withTallBar` receives it together with three
    // picture names.
    s.scene = withTallBar({{Role::back, {"slot_jorrelin2_bg", 960, 570}}, {Role::freeBack, {"slot_jorrelin2_freeGameBG", 960, 570}},
                           {Role::picture, {"black", 760, 378}, {100, 163}}, {Role::reels}, {Role::frames},
                           {Role::logo, {"jorrelin2_logo", 380, 106}, {303, 45}}, {Role::lines}, {Role::boxes}},
                          "lineBetImg", "betImg", "totalBetImg");
    s.bar.total.at.y = 3;
});

}  // namespace slots
