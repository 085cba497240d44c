// A haunted house with a polite butler.
#include "records/slots/nineLines.h"

namespace slots {

// Starts from the shared nine-line game and sets only what differs, so a change in nineOnClips
// also reaches this game wherever no line below overrides it.
extern const SlotSpec slot_harrowelScreen = copyWith(nineOnClips("slot_harrowel"), [](SlotSpec& s) {
    s.versions = {"3001002", "3001002", "3001003", "5001002"};
    s.symbols = {flashing("S1", "S1", "S1_"), flashing("W1", "W1", "W1_"), flashing("A", "A", "A_"), flashing("B", "B", "B_"),
                 flashing("C", "C", "C_"), flashing("D", "D", "D_"), flashing("E", "E", "E_"), framed("F", "F"), framed("G", "G"),
                 framed("H", "H"), framed("I", "I"), framed("J", "J"), framed("K", "K")};
    s.payback = {.payoutPercent = 129};
    s.lines.picture = "line#";
    s.lines.left = 87.5;
    s.lines.right = 868;
    s.lines.y = {330, 245, 425, 160, 195, 200, 325, 215, 380};
    s.lines.box = "box#_";
    s.lines.boxSize = {62, 40};
    // The left boxes end at 30 + 62 = 92 and the lines start at 87.5, so each line begins under
    // its box and no gap shows. On the right they overlap by 3.
    s.lines.boxX = {30, 865};
    s.lines.boxY = 140;
    s.lines.boxPitch = 45;
    s.lines.frames.allAtEntry = true;
    s.reel.at = {100, 140};
    s.reel.pitch.y = 132;
    s.reel.cell = {140, 132};
    // Clears the reel back that the shared game may have set.
    s.reel.back = {};
    // The height is three rows of 132, so it must change along with the cell height and pitch.y.
    s.reel.spin.size = {140, 396};
    replaceCues(s, {countEnds});
    s.free.award = 8;
    s.free.multiplier = 3;
    s.counts.win = {.percent = 10, .from = 500, .small = 5};
    s.scene = withTallBar({{Role::back, {"harrowel_bg", 960, 570}}, {Role::freeBack, {"harrowel_freeSpin_bg", 960, 570}},
                           {Role::reels}, {Role::frames}, {Role::logo, {"logo", 560, 82}, {200, 50}}, {Role::lines}, {Role::boxes}},
                          "txt_line", "txt_lineBet", "txt_totalBet");
    s.payLineY = 120;
});

}  // namespace slots
